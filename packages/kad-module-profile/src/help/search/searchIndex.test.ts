/*
 * Checks reading the index and searching it in one go: the entries are parsed once from a small
 * markdown document, and each row searches their titles.
 */
import { readSearchIndex, searchTitles } from './searchIndex';

const fence = (info: string, text: string) => `\`\`\`${info}\n${text}\n\`\`\`\n`;
const entry = (name: string, title: string) => `- name: ${name}.md\n  title: ${title}\n  content: By scooter`;

/**
 * Only details-fees and details-late survive: the others are a template, a fence named "indexes"
 * and an entry without a title.
 */
const entries = readSearchIndex(
  [
    fence('index', entry('details-fees', 'Delivery fees (per delivery)')),
    fence('index', entry('template', 'Delivery {Title}')),
    fence('indexes', entry('details-other', 'Delivery times')),
    fence('index', '- name: details-broken.md\n  content: Delivery'),
    fence('index', entry('details-late', 'Why is my delivery late?')),
  ].join('\n'),
);

// The term 's (' has exactly the three characters required, and its bracket is matched literally.
test.each([
  ['de', []],
  ['DELIV', ['details-fees: |Deliv|ery fees (per delivery)', 'details-late: Why is my |deliv|ery late?']],
  ['s (', ['details-fees: Delivery fee|s (|per delivery)']],
  ['late ', []],
  ['scooter', []],
])('"%s" finds %j', (term, found) => {
  expect(searchTitles(entries, term).map(({ path, parts }) => `${path}: ${parts.join('|')}`)).toEqual(found);
});
