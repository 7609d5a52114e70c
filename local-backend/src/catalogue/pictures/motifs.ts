import { readFileSync } from 'node:fs';
import { packageFile } from '../../core/files';
import { ownMotifs } from './ownMotifs';
import { placed } from './svg';

const GRID = 32;

let emoji: Map<string, { body: string }> | undefined;

/** Fluent Emoji by Microsoft, MIT licence. The set is large, so it is read for the first picture. */
function emojiNamed(name: string): string | undefined {
  if (!emoji) {
    const file = packageFile('@iconify-json/fluent-emoji-flat/icons.json');
    const set: { icons: Record<string, { body: string }> } = JSON.parse(readFileSync(file, 'utf8'));
    emoji = new Map(Object.entries(set.icons));
  }
  return emoji.get(name)?.body;
}

/** A small drawing, centred on the point. */
export function motif(name: string, x: number, y: number, size: number, degrees = 0): string {
  const drawing = ownMotifs.get(name) ?? emojiNamed(name);
  if (!drawing) throw new Error(`No motif is called "${name}"`);
  return placed(x, y, size / GRID, `<g transform="translate(-16 -16)">${drawing}</g>`, degrees);
}
