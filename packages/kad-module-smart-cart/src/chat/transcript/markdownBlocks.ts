/** The service sometimes escapes its line breaks twice. */
export const normalizeMarkdownText = (text: string) => text.replaceAll('\\n', '\n');

/** Cuts at the blank lines that end a block, so that a growing text is parsed anew only from its last one. */
export function markdownBlocks(text: string): string[] {
  const blocks: string[] = [];
  let isInFence = false;
  // An indented line after a blank one continues a list item.
  for (const part of text.split(/(?<=\n\n)(?=\S)/)) {
    blocks.push(isInFence ? blocks.pop() + part : part);
    if ((part.match(/^(?:```|~~~)/gm)?.length ?? 0) % 2 === 1) isInFence = !isInFence;
  }
  return blocks;
}

/** For a text that is still being typed: words are bold from their first letter on, and no asterisks show meanwhile. */
export function closeOpenStrong(text: string): string {
  // A single asterisk after a word may close an italic one, and stays.
  const settled = text.replace(/\s+\**$|\*\*$|^\*$/, '');
  return settled.split('**').length % 2 === 0 ? `${settled.replace(/\*$/, '')}**` : settled;
}
