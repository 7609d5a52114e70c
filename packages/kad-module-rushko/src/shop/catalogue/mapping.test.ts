import { handleProductResponseMapping } from './mapping';
import { aDeal, anItem, grams } from './testProducts';

const personal = { memberType: { code: 'particular_members' }, offerType: { code: 'for_you' } } as const;
const deals = [
  aDeal('amount', { id: 'here' }),
  aDeal('amount', { id: 'elsewhere', storeIds: ['another store'] }),
  aDeal('other', { id: 'offer', productOfferImageId: 'picture', ...personal }),
];

test.each([
  ['the first of its deals', ['here', 'offer'], undefined, 'here'],
  ["no deal of another store's", ['elsewhere', 'here'], undefined, undefined],
  ["a personal offer that is the customer's", ['offer', 'here'], ['offer'], 'offer'],
  ["the next of the customer's offers in place of an expired one", ['offer', 'here'], ['here'], 'here'],
  ['nothing in place of the only offer, when that has expired', ['offer'], [], undefined],
])('a product shows %s', (_case, bonusBuyIds, offerIds, shown) => {
  const product = handleProductResponseMapping(anItem({ bonusBuyIds }), [], deals, offerIds);
  expect(product.bonusBuy?.id).toBe(shown);
  expect(!!product.productOfferImage).toBe(shown === 'offer');
});

test('variants get their own prices and deals, and the response stays as it came', () => {
  const variant = Object.freeze(anItem({ id: 'large', priceWithoutDecimal: 5999, bonusBuyIds: ['here'] }));
  const product = handleProductResponseMapping(Object.freeze(anItem({ displayVariants: [variant] })), [], deals);
  expect(product.bonusBuy).toBeUndefined();
  expect(product.displayVariants).toMatchObject([{ price: 59.99, bonusBuy: { id: 'here' } }]);
});

test('placeholders of the catalogue count as absent', () => {
  const item = anItem({
    displayName: '',
    variableWeightOptions: [grams(0, 0)],
    weightOptions: [' ', '500g'],
    priceFactor: undefined,
  });
  expect(handleProductResponseMapping(item)).toMatchObject({
    displayName: null,
    variableWeightOptions: null,
    weightOptions: ['500g'],
    price: 19.99,
    imageProductCardURL: '',
  });
});
