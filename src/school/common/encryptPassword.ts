import { onDemand } from "../../core/onDemand";

const cipher = onDemand(() => import("./passwordCipher"));

/** Enciphers a password for its way to the school. */
export const encryptPassword = async (password: string): Promise<string> =>
  (await cipher()).encrypt(password);
