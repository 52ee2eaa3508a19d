/*
 * Gives the certificate pictures by name; the two stamps share size and colour and differ only in
 * text.
 */
import { grey, orange } from "./family/colours.ts";
import { stamp } from "./family/labels.ts";
import { cross, tick } from "./family/marks.ts";
import { drawn } from "./family/scenes.ts";

export default {
  certificate: drawn("certificate/certificate"),
  withdrawn: stamp("已撤回", 45, grey),
  notObtain: stamp("未获得", 45, grey),
  ic_cert_get: tick(14, orange),
  delete: cross(16, grey),
};
