/*
 * Checks the Markdown view by rendering it, and the helpers that cut a text and close its bold
 * words by calling them directly.
 */
import { render, screen } from '@testing-library/react-native';
import { settings } from 'kad-platform/settings';
import { closeOpenStrong, markdownBlocks } from './markdownBlocks';
import { NimbiMarkdownText } from './NimbiMarkdownText';

test("an answer keeps its line breaks, and loads pictures only from the retailer's hosts", async () => {
  const pictures = `![ours](${settings.services.assistant}/a.png) ![theirs](https://elsewhere.example/?talk=secret)`;
  // The first break is a backslash with an `n`, the second a real line break; both must come out
  // the same.
  await render(<NimbiMarkdownText text={`One\\ntwo\nthree\n\n${pictures}`} />);
  // The default normalizer collapses whitespace, so without this one the check would say nothing
  // about line breaks.
  await screen.findByText('One\ntwo\nthree', { normalizer: (text) => text });
  expect(screen.queryByLabelText('ours')).not.toBeNull();
  expect(screen.queryByLabelText('theirs')).toBeNull();
});

// Each case lists the expected blocks and is joined to make the input, so a lost or added
// character fails too.
test.each([[['One\n\n\n', 'Two']], [['- One\n\n  more\n\n', '- Two']], [['```\na\n\nb\n```\n\n', 'After']]])(
  'a text is cut into %j',
  (blocks) => expect(markdownBlocks(blocks.join(''))).toEqual(blocks),
);

test('no asterisk of a bold word shows at any step of the typing', () => {
  const text = 'I added **Fresh Milk** to it';
  for (let length = 1; length <= text.length; length++) {
    expect(closeOpenStrong(text.slice(0, length)).replace(/\*\*\w(.*\w)?\*\*/, '')).not.toContain('*');
  }
});
