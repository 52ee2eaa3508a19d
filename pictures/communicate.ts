/*
 * Gives two line icons by name, a grey and a blue one.
 */
import { blue, grey } from "./family/colours.ts";
import { line } from "./family/icons.ts";

export default {
  ic_del: line("Delete", 18, grey),
  ic_file: line("Paperclip", 16, blue),
};
