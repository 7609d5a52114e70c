/**
 * Always two decimals: 12345 cents give R123.45, 5 give R0.05.
 */
export const formatRands = (cents: number) => `R${(cents / 100).toFixed(2)}`;
