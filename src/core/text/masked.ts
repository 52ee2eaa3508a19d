/** Both ends of a mobile or identity number: "138****0001". Of a short one, four digits stay hidden, too. */
export const masked = (number: string): string =>
  `${number.slice(0, 3)}****${number.slice(Math.max(7, number.length - 4))}`;
