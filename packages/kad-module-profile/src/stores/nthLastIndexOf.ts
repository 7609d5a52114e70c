/** Where `searched` occurs for the n-th time, counted from the end; -1 without a text. */
export function nthLastIndexOf(text: string | null | undefined, searched: string, n: number): number {
  if (!text) return -1;
  if (!Number.isInteger(n) || n <= 1) return text.lastIndexOf(searched);
  return text.lastIndexOf(searched, nthLastIndexOf(text, searched, n - 1) - 1);
}
