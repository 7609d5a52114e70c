const MARKED_SPAN = /(\*\*[^*\n]+\*\*|(?<!\*)\*[^*\n]+\*(?!\*))/;

/** Cuts a text into plain pieces and the bold ones, which stand between single or double asterisks. */
export function splitAtBoldMarkers(text: string): { text: string; isBold: boolean }[] {
  return text
    .split(MARKED_SPAN)
    .filter(Boolean)
    .map((piece) => {
      const isBold = piece.startsWith('*') && piece.endsWith('*');
      return { text: isBold ? piece.replace(/^\*{1,2}|\*{1,2}$/g, '') : piece, isBold };
    });
}
