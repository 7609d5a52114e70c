import { assortment } from './assortment';
import { withCheckDigitOfBarcode } from './barcode';
import { deals } from './deals';
import type { Product } from './product';

export const products: Product[] = [];

let department = '';
let category = '';
for (const line of assortment.trim().split('\n')) {
  if (line.startsWith('# ')) [department = '', category = ''] = line.slice(2).split(' / ');
  else products.push(productFrom(line, products.length + 1));
}

function productFrom(line: string, number: number): Product {
  const [imageId = '', name = '', brand = '', price, more = ''] = line.split('|');
  const has = (word: string) => more.split(' ').includes(word);
  const before = Number(/was (\d+)/.exec(more)?.[1] ?? 0);
  const dealId = deals.get(/deal (\w+)/.exec(more)?.[1] ?? '')?.id;
  const serial = String(number).padStart(4, '0');
  return {
    id: `65b0c0de000000000000${serial}`,
    name: `${brand} ${name}`,
    brand,
    description: `${name} from ${brand}. Packed with care and checked before it leaves the shop.`,
    imageId,
    price: before || Number(price),
    promotionPrice: before ? Number(price) : undefined,
    department,
    category,
    barcode: withCheckDigitOfBarcode(`60091880${serial}`),
    articleNumber: `10${serial}`,
    serviceOptionId: has('hyper') ? 'one-day-delivery' : 'sixty-min-delivery',
    weights: has('kg')
      ? [
          { minimumValue: 450, maximumValue: 550 },
          { minimumValue: 900, maximumValue: 1100 },
        ]
      : undefined,
    dealIds: dealId ? [dealId] : [],
    isOutOfStock: has('gone'),
    hasAlcohol: has('alcohol'),
    isVitalityProduct: has('vital'),
    sold: (number * 7919) % 997,
  };
}

export const productWithId = (id: string) => products.find((product) => product.id === id);
