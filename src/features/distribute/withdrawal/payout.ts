import type { Id } from "../../../core/beans";

/** The groups of distributors that have rules of their own. */
export const DistributorGroup = {
  /** Adds invoices to every withdrawal. */
  INVOICED: 1,
  /** Has a verified name, and pays tax on large amounts. */
  TAXED: 3,
} as const;

const TAX_FREE = 800_00;
const TAX_RATE = 0.2;

/** What arrives of an amount, and what is kept as tax. All in fen. */
export function payoutOf(amount: number, groupId: Id): { received: number; tax: number } {
  const isTaxed = groupId === DistributorGroup.TAXED && amount > TAX_FREE;
  const tax = isTaxed ? Math.round(amount * TAX_RATE) : 0;
  return { received: amount - tax, tax };
}
