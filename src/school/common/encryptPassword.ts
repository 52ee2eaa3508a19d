import { onDemand } from "../../core/onDemand";

const cipher = onDemand(() => import("./passwordCipher"));

/** A password as it travels. */
export const encryptPassword = async (password: string): Promise<string> =>
  (await cipher()).encrypt(password);
