/** Both ends of a mobile or identity number: "138****0001". */
export const masked = (number: string): string =>
  `${number.slice(0, 3)}****${number.slice(Math.max(3, number.length - 4))}`;
