import { cbc } from "@noble/ciphers/aes.js";
import { bytesToUtf8, utf8ToBytes } from "@noble/ciphers/utils.js";
import { settings } from "../../core/platform/settings";

/** The cipher under which passwords travel: AES-256-CBC as Base64 text. It is heavy, so import it when it is needed. */

const cipher = () => cbc(utf8ToBytes(settings.loginCipherKey), utf8ToBytes(settings.loginCipherIv));

export function encrypt(text: string): string {
  return btoa(String.fromCharCode(...cipher().encrypt(utf8ToBytes(text))));
}

export function decrypt(cipherText: string): string {
  const bytes = Uint8Array.from(atob(cipherText), (character) => character.charCodeAt(0));
  return bytesToUtf8(cipher().decrypt(bytes));
}
