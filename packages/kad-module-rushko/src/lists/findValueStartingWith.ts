/** A list's invited numbers name its owner by such a beginning. */
export function findValueStartingWith(texts: string[] | undefined, prefix: string): string | null {
  return texts?.find((text) => text.startsWith(prefix)) ?? null;
}
