/*
 * Runs sample paths through the link table and checks the screen and parameters they lead to.
 */
import { deepLinksConfig } from './links';

/**
 * Takes the first match, so the order of the table is tested too.
 */
function destinationOf(path: string) {
  const link = `https://shop.example/${path}`;
  const entry = deepLinksConfig.find(({ patterns }) => patterns.some((pattern) => pattern.test(link)));
  return entry && [entry.screenId, entry.parseParams?.(link)];
}

const PAYMENT = 'my-profile/my-kudo-savings-plus/payment';

// In the fifth row the later `promoCode` wins, each `+` becomes a space and is trimmed, and `%70`
// decodes to `p`.
test.each([
  ['My-Profile/My-Kudo-Savings', ['Home', { isActive: false }]],
  ['my-profile/my-kudo-savings-plus/', ['Home', { isActive: true }]],
  [`${PAYMENT}s`, ['Home', { isActive: true }]],
  ['my-profile/my-kudo-savings#top', undefined],
  [`${PAYMENT}?promoCode=first&promoCode=+half%70rice+#top`, ['Payment', { promoCode: 'HALFPRICE' }]],
  [`${PAYMENT}?promocode=HALFPRICE`, ['Payment', {}]],
  [`${PAYMENT}?promoCode=%20`, ['Payment', {}]],
  [`${PAYMENT}/#promoCode=HALFPRICE`, ['Payment', {}]],
])('%s opens %j', (path, destination) => {
  expect(destinationOf(path)).toEqual(destination);
});
