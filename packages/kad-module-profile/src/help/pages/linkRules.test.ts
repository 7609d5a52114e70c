import { kindOfLink } from './linkRules';

test.each([
  ['https://recipes.example/a-b', 'Recipes', 'external'],
  ['faq//details-fees', 'fees.html', 'external'],
  ['', 'www.brindle.example/careers', 'external'],
  ['faq//delivery', 'Delivery', 'category'],
  ['legal//details-returns', 'Returns', 'category'],
  ['my-legal//returns', 'Returns', 'route'],
  ['module-profile-TalkToUs', 'Talk to us', 'route'],
  ['mailto:help@brindle.example', 'Write to us', 'route'],
])('a link to "%s" that reads "%s" is of the kind %s', (target, text, kind) => {
  expect(kindOfLink(target, text)).toBe(kind);
});
