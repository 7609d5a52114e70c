// Turns the artwork files of the design system into views: node tools/artwork/svgFiles.mjs, then format the result.
import fs from 'node:fs';

const source = new URL('../../packages/kad-ui-library/src/', import.meta.url);
const files = {
  confetti: 'confetti',
  customerCard: 'customer-card',
  arrowRight: 'arrow-right',
  manageCard: 'manage-card',
  slipsAndSavings: 'slips-and-savings',
  kudoSavings3DCard: 'card',
};

function toView([key, file]) {
  const svg = fs.readFileSync(new URL(`assets/images/svg/${file}.svg`, source), 'utf8');
  const [, root, shapes] = svg.match(/<svg xmlns="[^"]*" (.*?) fill="none">(.*)<\/svg>/s);
  const content = shapes
    .replace(/<(\w)/g, (_, letter) => `<${letter.toUpperCase()}`)
    .replace(/-(\w)(?=[\w-]*=)/g, (_, letter) => letter.toUpperCase());
  return `${key}: (root: RootProps) => (<Drawing ${root} {...root}>${content}</Drawing>),`;
}

fs.writeFileSync(
  new URL('icons/svgFiles.tsx', source),
  `// No screen uses this yet.

import { Path, Rect } from 'react-native-svg';
import { Drawing, type RootProps } from './drawing';

/** The artwork files as views. Written by tools/artwork/svgFiles.mjs. */
export const svgFiles = {
${Object.entries(files).map(toView).join('\n')}
};
`,
);
