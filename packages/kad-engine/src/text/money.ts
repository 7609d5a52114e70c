/** "R1234.50": every amount that a customer reads. The amount is in rands; records keep cents. */
export function getFormattedAmount(rands: number): string {
  return `R${rands.toFixed(2)}`;
}
