import { packGroup } from '../catalogue/pictures/pack';
import { stage } from '../catalogue/pictures/poster';
import { box, picture } from '../catalogue/pictures/svg';
import { everydayProducts, productNamed } from '../catalogue/products';
import { drawnOnce } from '../core/drawnOnce';
import { DAY_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { seededCustomer } from '../customer/customer';
import { numberOf, type StoredList } from './lists';
import type { ListPhoto } from './photos';

const BRAAI_PHOTO_ID = 'list-braai-day';
const WITHDRAWN_PRODUCT_ID = '65b0c0de00000000000fffff';

const idsOf = (...names: string[]) => names.map((name) => productNamed(name).id);
const firstOfTheShelves = (count: number) => everydayProducts.slice(0, count).map(({ id }) => id);

/** Its middle is what a tall tile shows. */
function braaiPicture() {
  const packs = box(150, 40, 300, 300);
  const shown = ['Oak & Ember Charcoal 4 kg', 'Oak & Ember Boerewors Per Kg', 'Karoo Springs Cola 2 L'].map(
    productNamed,
  );
  return picture(
    600,
    600,
    stage({ colour: 'red' }, { width: 600, height: 600, packs, horizon: 320 }) + packGroup(shown, packs),
  );
}

export function seedLists(shop: Shop): { lists: StoredList[]; photos: ListPhoto[] } {
  const rows: [owner: number, name: string, productIds: string[]][] = [
    [7, 'Month End', firstOfTheShelves(120)],
    [
      7,
      'Pantry Staples',
      [...firstOfTheShelves(49), ...idsOf('Vygie Valley Pineapple Rings 440 g'), WITHDRAWN_PRODUCT_ID],
    ],
    [7, 'Birthday Ideas', []],
    [7, 'Coffee', idsOf('Kettle & Clove Espresso Beans 1 kg')],
    [
      7,
      'Braai Day',
      idsOf(
        'Oak & Ember Boerewors Per Kg',
        'Oak & Ember Charcoal 4 kg',
        'Little Acre Sweetcorn 4 Pack',
        'Little Acre Coconut Each',
        'Karoo Springs Cola 2 L',
      ),
    ],
    [
      1,
      'Weekly Basics',
      idsOf(
        'Highveld Mill Seed Loaf 800 g',
        'Mooi Meadow Lactose Free Milk 1 L',
        'Little Acre Royal Apples 1.5 kg',
        'Little Acre Brown Onions 2 kg',
        'Highveld Mill Long Grain Rice 2 kg',
        'Tafel & Thyme Baked Beans 410 g',
      ),
    ],
  ];

  const lists = rows.map(([number, Name, productIds], index): StoredList => {
    const owner = seededCustomer(shop, number);
    const isShared = Name === 'Braai Day';
    return {
      id: `6600000000000000000000b${index + 1}`,
      Name,
      ImageId: isShared ? BRAAI_PHOTO_ID : undefined,
      Owner: owner.identifier,
      CollaboratorIds: isShared ? [seededCustomer(shop, 1).identifier] : [],
      InvitedPhoneNumbers: [`owner${numberOf(owner)}`, ...(isShared ? ['27765550105'] : [])],
      Products: productIds.map((productId) => ({ productId, userId: owner.identifier })),
      createdOn: new Date(shop.now() - (rows.length - index) * 7 * DAY_MS).toISOString(),
    };
  });
  const uploadId = shop.uploads.save(Buffer.from(drawnOnce('braai day', braaiPicture)));
  return { lists, photos: [{ imageId: BRAAI_PHOTO_ID, uploadId, type: 'image/svg+xml' }] };
}
