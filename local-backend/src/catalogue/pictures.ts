/*
 * Answers the two catalogue file routes with an SVG made from the Fluent Emoji drawings. The id in
 * the path is split into names, each looked up in one icon map that stays in memory once read, and
 * the bodies are wrapped in a single picture. If a name is unknown the request is refused with
 * 404.
 */
import { readFileSync } from 'node:fs';
import { packageFile } from '../core/files';
import { content, type HttpReply, refuse } from '../core/reply';
import { get } from '../core/route';

interface IconSet {
  icons: Record<string, { body: string }>;
}

let icons: Map<string, { body: string }> | undefined;

/** Fluent Emoji by Microsoft, MIT licence. The set is large, so it is read for the first picture. */
function drawing(name: string): string | undefined {
  if (!icons) {
    const set: IconSet = JSON.parse(readFileSync(packageFile('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8'));
    icons = new Map(Object.entries(set.icons));
  }
  return icons.get(name)?.body;
}

const BACKGROUNDS = ['#e3f4f1', '#fdeee0', '#e8f0fb', '#fbe9ec', '#eef6dd'];

/** A product's picture is one drawing; a banner's id names several, joined by "+". */
function picture(id: string): string | undefined {
  const bodies = id.split('+').map(drawing);
  // One unknown name spoils the whole id, so a banner is not served with a gap.
  if (bodies.includes(undefined)) return undefined;
  if (bodies.length === 1) {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 36 36"><!-- Fluent Emoji, Microsoft, MIT licence -->${bodies[0]}</svg>`;
  }
  // The length of the id picks the colour, so the same banner keeps its background: 12 characters
  // give 12 % 5 = 2, the third colour.
  const background = BACKGROUNDS[id.length % BACKGROUNDS.length];
  const drawings = bodies.map((body, index) => `<g transform="translate(${6 + index * 38} 9)">${body}</g>`).join('');
  // Each 32-unit drawing takes a step of 38, so two stand at 6 and 44, and a width of 82 leaves 6
  // at the right as well.
  const width = 6 + bodies.length * 38;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 50"><!-- Fluent Emoji, Microsoft, MIT licence --><rect width="${width}" height="50" fill="${background}"/>${drawings}</svg>`;
}

export const pictureRoute = get(['/catalogue/files/:id', '/catalogue/v2/files/:id'], {
  access: 'open',
}).answers<HttpReply>(({ params }) => {
  const svg = picture(params.id) ?? refuse(404, 'No such picture');
  return content('image/svg+xml', svg, { 'cache-control': 'public, max-age=86400' });
});
