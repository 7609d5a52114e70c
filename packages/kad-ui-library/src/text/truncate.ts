// No screen uses this yet.

export function truncate(text: string, maximumLength: number): string {
  return text.length > maximumLength ? `${text.slice(0, maximumLength)}...` : text;
}
