const extensions = new Map([
  ['application/pdf', 'pdf'],
  ['image/jpeg', 'jpg'],
  ['image/png', 'png'],
]);

/** Without its parameters: "text/html; charset=utf-8" is "text/html". */
export const plainMimeType = (type = '') => type.split(';')[0]?.trim().toLowerCase() ?? '';

/** The last part of a path, with slashes or backslashes. */
export const lastSegment = (path: string) => path.split(/[\\/]/).pop()?.trim() ?? '';

/** A name that every phone can save, with an extension. */
export function fileNameFor(wanted = '', mimeType = ''): string {
  const segment = lastSegment(wanted);
  const own = segment.match(/\.([a-z0-9]+)$/i);
  const stem = (own ? segment.slice(0, own.index) : segment)
    // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what must go
    .replace(/[\u0000-\u001f\u007f\\/:*?"<>|]+/g, '-')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/\.+$/, '');
  if (!stem) throw new Error('A valid fileName is required');
  return `${stem}.${own?.[1]?.toLowerCase() ?? extensions.get(mimeType) ?? 'bin'}`;
}
