import type { LineItem } from 'kad-contracts/orders';
import type { Product } from '../../../shop/catalogue/product';
import { buildReviewList, entriesFromProducts, SUB_HEADER } from './reviewEntries';

const available = { active: true, ranged: true, isStockAvailable: true };
const products = [
  { id: 'backed', alternativeProduct: { productId: 'x' }, alternativeProductInfo: available },
  { id: 'refused', alternativeProduct: { dontReplace: true } },
  {
    id: 'backup sold out',
    alternativeProduct: { productId: 'x' },
    alternativeProductInfo: { ...available, isStockAvailable: false },
  },
  { id: 'open' },
  { id: 'medicine', hideBackUps: true },
] as Product[];

test.each([
  [
    ['backed', 'refused', 'backup sold out', 'open'],
    ['backup sold out', 'open', SUB_HEADER, 'refused', 'backed'],
  ],
  [['open', 'delisted', 'medicine'], ['open']],
  [['backed'], [SUB_HEADER, 'backed']],
])('the lines %j are listed as %j', (ids, rows) => {
  const lines = ids.map((productId) => ({ productId }) as LineItem);
  const list = buildReviewList(entriesFromProducts(lines, products));
  expect(list.map((row) => (row === SUB_HEADER ? row : row.id))).toEqual(rows);
});
