/** What stands first between double stars: the slot in a warning of the cart service. */
export function extractBoldText(text?: string | null): string | null {
  return text?.match(/\*\*(.*?)\*\*/)?.[1] ?? null;
}
