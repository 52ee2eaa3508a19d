/**
 * Stands in for a server in the demos: a promise that brings a ready result after the given
 * milliseconds, and menu sections to bring.
 */
export const later = <Result>(ms: number, result: Result): Promise<Result> =>
  new Promise((resolve) => setTimeout(() => resolve(result), ms));

export const SECTIONS = [
  { title: "Main dishes", data: ["Pizza", "Burger", "Risotto"] },
  { title: "Sides", data: ["French Fries", "Onion Rings", "Fried Shrimps"] },
  { title: "Drinks", data: ["Water", "Coke", "Beer"] },
  { title: "Desserts", data: ["Cheese Cake", "Ice Cream"] },
];
