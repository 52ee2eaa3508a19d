import { createDecipheriv } from "node:crypto";

/** Both must equal the app's, whose defaults stand in settings.json. */
const KEY = process.env.LOGIN_CIPHER_KEY || "demo-school-login-password-key32";
const IV = process.env.LOGIN_CIPHER_IV || "demo-school-iv16";

/** The password in an enciphered text, or null for anything else. */
export function decipherPassword(cipherText: string): string | null {
  try {
    const decipher = createDecipheriv("aes-256-cbc", KEY, IV);
    return decipher.update(cipherText, "base64", "utf8") + decipher.final("utf8");
  } catch {
    return null;
  }
}
