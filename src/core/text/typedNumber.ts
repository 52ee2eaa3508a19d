/**
 * Reads what is typed into a field for a number, pasted or filled in: "+86 138 0000 0001", "１２３ 456". `text` is what
 * would stand in the field, `before` what stood there.
 */
export type ReadTyped = (text: string, before: string, maxLength: number) => string;

/** Keyboards for Chinese write wide characters, and contacts hold invisible marks. */
const GAPS = /[\s().\-\u200b-\u206f]/g;
const narrow = (text: string) =>
  text.replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0));
const compact = (text: string) => narrow(text).replace(GAPS, "");

export const digitsIn = (text: string): string => narrow(text).replace(/\D/g, "");

/**
 * A full field takes no more keys. `show` gets the bare number, and what was typed; a text that is too long may stay
 * whole, so that it is refused.
 */
const reader =
  (
    bare: (text: string) => string,
    show: (number: string, text: string, maxLength: number) => string,
  ): ReadTyped =>
  (text, before, maxLength) => {
    const number = bare(text);
    const isKey = text.length === before.length + 1;
    return isKey && number.length > maxLength ? before : show(number, text, maxLength);
  };

/** Anything but a mobile number of the country stays as it is: a foreign one, too, could be cut until it looks right. */
export const readMobile = reader(
  (text) => compact(text).replace(/^(\+|00)?86/, ""),
  (number, text) =>
    // Nobody parts a Chinese number after its first digit, as an American one is.
    /^1[3-9]\d{9}$/.test(number) && narrow(text).includes(number.slice(0, 3)) ? number : text,
);

export const readCode = reader(digitsIn, (digits, _, maxLength) => digits.slice(0, maxLength));

export const readIdNumber = reader(compact, (number) => number);
