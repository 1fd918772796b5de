/** Only whole rupiah count. What doesn't begin with a number gives NaN. */
export const readAmount = (amount: string) => Number.parseInt(amount, 10);

/** One entry that can't be read leaves the others their sum. */
export const totalOf = (amounts: string[]) => amounts.reduce((sum, amount) => sum + (readAmount(amount) || 0), 0);
