/*
 * Holds the long texts, pictures, links and box contents of a few products, and merges them into a
 * product on request. `withParticulars` finds an entry by the product's exact name and lays its
 * result over the particulars that came from the table, so the headphones keep `hideBackUps` from
 * `nobackup` and gain `boxContent`. A product without an entry comes back as a copy with the same
 * particulars.
 */
import type { Product } from '../product';

/**
 * Must equal brand, title and size as the table joins them; a different spelling finds no entry
 * and raises no error.
 */
export const SHOWPIECE = 'Early Ibis Honey & Almond Granola 750 g';
export const VIDEO_PATH = '/videos/granola';
export const LEAFLET_PATH = '/documents/granola.pdf';

/** Each row: what, per 100 g, per serving. */
export const granolaNutrition = [
  ['Energy', '1 840 kJ', '828 kJ'],
  ['Protein', '11.2 g', '5.0 g'],
  ['Carbohydrate', '56 g', '25 g'],
  ['of which sugars', '14.8 g', '6.7 g'],
  ['Total fat', '16.9 g', '7.6 g'],
  ['Dietary fibre', '8.4 g', '3.8 g'],
  ['Sodium', '42 mg', '19 mg'],
];

/**
 * The 11% of almonds is repeated in the long description below, so change both together.
 */
export const granolaIngredients =
  'Wholegrain oats (62%), fynbos honey (14%), almonds (11%), sunflower seeds, sunflower oil, desiccated coconut, cinnamon, sea salt.';

/**
 * Cells go into the markup as they stand, so their text has to be valid HTML already.
 */
const row = (tag: string, cells: string[]) => `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;

/**
 * The last column is 45% of the one before it: 1 840 kJ gives 828 kJ, and 14.8 g gives 6.66, shown
 * as 6.7 g.
 */
const nutritionTable = `<table>${row('th', ['Typical values', 'Per 100 g', 'Per 45 g'])}${granolaNutrition
  .map((cells) => row('td', cells))
  .join('')}</table>`;

/**
 * The values are functions because an entry may need the product itself: the granola puts the
 * product's own `imageId` in front of its two extra pictures.
 */
const particulars = new Map<string, (product: Product) => Product['particulars']>([
  [
    SHOWPIECE,
    ({ imageId }) => ({
      imageIds: [imageId, 'granola-served', 'granola-facts'],
      media: {
        relatedVideos: { url: VIDEO_PATH },
        relatedDocuments: { url: LEAFLET_PATH, fileName: 'Honey & Almond Granola.pdf' },
      },
      longDescription: [
        '<p>Whole oats, flaked almonds and sunflower seeds, tumbled in <b>raw fynbos honey</b> and baked slowly in small trays until they form golden clusters.</p>',
        '<p>We buy the oats from three farms in the Overberg and the honey from one beekeeper down the road. Nothing else sweetens it.</p>',
        '<ul><li>High in fibre</li><li>11% almonds</li><li>No palm oil and no preservatives</li><li>About 16 servings in a pouch that closes again</li></ul>',
        '<p><b>How to serve it:</b> with cold milk, layered with yoghurt and berries, or baked over apples as a quick crumble.</p>',
      ].join(''),
      attributes: [
        { name: 'Ingredients', value: granolaIngredients },
        { name: 'Allergens', value: 'Oats (gluten), almonds' },
        { name: 'Nutritional Information', value: nutritionTable },
        { name: 'Country of Origin', value: 'South Africa' },
      ],
    }),
  ],
  ['Homely Wireless Headphones', () => ({ boxContent: 'Headphones, USB-C charging cable, audio cable, carry pouch' })],
  ['Homely Dome Tent for Four', () => ({ boxContent: 'Inner tent, flysheet, 3 poles, 14 pegs, carry bag' })],
  ['Homely LED Television 43 Inch', () => ({ boxContent: 'Television, 2 feet, remote control, power cable' })],
]);

/** Adds what does not fit into a table's row. */
export const withParticulars = (product: Product): Product => ({
  ...product,
  particulars: { ...product.particulars, ...particulars.get(product.name)?.(product) },
});
