/** "GA" for "green apple tart", "RN" for "Ruth (next door)". */
export function getInitials(name?: string | null): string {
  const words = name?.trim().split(/\s+/) ?? [];
  return words
    .slice(0, 2)
    .map((word) => /[\p{L}\d]/u.exec(word)?.[0].toUpperCase() ?? '')
    .join('');
}

export function toKebabCase(text?: string | null): string {
  return text?.trim().replace(/\s+/g, '-').toLowerCase() ?? '';
}

/** A word goes on to the next blank: "Ready-made Meals". */
export function toTitleCase(text: string): string {
  return text.replace(/\w\S*/g, (word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase());
}
