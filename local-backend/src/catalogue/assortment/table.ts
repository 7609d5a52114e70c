import type { WeightRange } from 'kad-contracts/catalogue';
import { withCheckDigitOfBarcode } from '../barcode';
import { dealIdNamed } from '../deals';
import { lookFrom } from '../pictures/look';
import { categoryId, type Product } from '../product';

interface Shelf {
  path: string[];
  traits: string[];
  blurb: string;
}

const SIZE = / ([\d.]+ (?:k?g|ml|L|cm|Inch|Pack|Pieces|Bags|Rolls|Tablets|Capsules)|Per Kg|Each)$/;

const DIETS = new Map([
  ['vegan', ['Vegan', 'Vegetarian']],
  ['vegetarian', ['Vegetarian']],
  ['gluten-free', ['Gluten Free']],
  ['halaal', ['Halaal']],
]);

const WEIGHTS: WeightRange[] = [
  { minimumValue: 450, maximumValue: 550 },
  { minimumValue: 900, maximumValue: 1100 },
  { minimumValue: 1400, maximumValue: 1600 },
];

/**
 * Reads a table of products:
 *
 *     # Department / Category / Kind | traits of the whole shelf
 *     > What the shop says about these products.
 *     number | brand | title and size | price in cents | shape motif colour | traits
 *
 * Id, barcode and article number are made from the number, so it never changes.
 *
 * Traits: `was N` on promotion from N cents, `deal NAME`, `weights N` sold in N weight ranges, `family NAME`,
 * `hyper` or `digital` delivery, `bulk`, `gone`, `low` stock, `unranged`, `limit N`, `jhb N` its price in Johannesburg,
 * `notjhb`, `alcohol`, `adults`, `licence`, `sponsored`, `nobackup`, `counter`, `claimable`, `vital` and the diets.
 */
export function readTable(table: string): Product[] {
  const products: Product[] = [];
  let shelf: Shelf = { path: [], traits: [], blurb: '' };
  for (const line of table.split('\n').filter(Boolean)) {
    if (line.startsWith('# ')) {
      const [path = '', traits] = line.slice(2).split(' | ');
      shelf = { path: path.split(' / '), traits: traits?.split(', ') ?? [], blurb: '' };
    } else if (line.startsWith('> ')) shelf.blurb = line.slice(2);
    else products.push(productFrom(line.trim().split(' | '), shelf));
  }
  return products;
}

function productFrom([number = '', brand = '', label = '', price, look = '', own]: string[], shelf: Shelf): Product {
  const traits = [...shelf.traits, ...(own?.split(', ') ?? [])];
  const has = (trait: string) => traits.includes(trait);
  const textOf = (trait: string) => traits.find((each) => each.startsWith(`${trait} `))?.slice(trait.length + 1);
  const numberOf = (trait: string) => Number(textOf(trait)) || undefined;

  const serial = number.padStart(4, '0');
  const [department = '', category = '', kind] = shelf.path;
  const deal = textOf('deal');
  const title = label.replace(SIZE, '');
  return {
    id: `65b0c0de000000000000${serial}`,
    name: `${brand} ${label}`,
    brand,
    title,
    size: SIZE.exec(label)?.[1],
    description: shelf.blurb,
    imageId: `pack-${serial}`,
    look: lookFrom(look),
    price: numberOf('was') ?? Number(price),
    promotionPrice: numberOf('was') && Number(price),
    johannesburg: { price: numberOf('jhb'), isRanged: !has('notjhb') },
    department,
    category,
    kind,
    categoryIds: shelf.path.map(categoryId),
    family: textOf('family'),
    barcode: withCheckDigitOfBarcode(`60091880${serial}`),
    articleNumber: `10${serial}`,
    serviceOptionId: has('digital') ? 'digital' : has('hyper') ? 'one-day-delivery' : 'sixty-min-delivery',
    limit: numberOf('limit'),
    weights: numberOf('weights') ? WEIGHTS.slice(0, numberOf('weights')) : undefined,
    dealIds: deal ? [dealIdNamed(deal)] : [],
    dietary: [...new Set(traits.flatMap((trait) => DIETS.get(trait) ?? []))],
    stockOnHand: has('gone') ? 0 : has('low') ? 3 : 240,
    isRanged: !has('unranged'),
    isBehindCounter: has('counter'),
    isBulk: has('bulk'),
    hasAlcohol: has('alcohol'),
    needsTvLicence: has('licence'),
    isVitalityProduct: has('vital'),
    sold: (Number(number) * 7919) % 997,
    particulars: {
      ...(has('adults') && { requiresOver18: true }),
      ...(has('claimable') && { isMedicalAidClaimable: true }),
      ...(has('nobackup') && { hideBackUps: true }),
      ...(has('sponsored') && { isSponsored: true, sponsoredAdId: `ad-${serial}` }),
    },
  };
}
