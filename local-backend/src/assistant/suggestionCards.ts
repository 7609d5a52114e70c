/*
 * Builds the fixed deck of suggestion cards, with the styles and icons that they are shown in. A
 * row pairs a label with a product name, the label names a style, and the style names an icon; the
 * key types tie these three together at compile time. The products are looked up once, when the
 * module loads, so cards is complete before a request reads it.
 */
import type { NimbiCardStyle } from 'kad-contracts/suggestions';
import { productNamed } from '../catalogue/products';

const line = (d: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="#fff" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"><path d="${d}"/></svg>`;

/**
 * The keys are the values that iconRef accepts, so a style cannot name an icon that is not here.
 */
export const cardIcons = {
  clock: line('M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7.5V12l3 2'),
  repeat: line('M4 11V9a3 3 0 0 1 3-3h12l-3-3M20 13v2a3 3 0 0 1-3 3H5l3 3'),
  percent: line('M19 5 5 19M7 5a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM17 15a2 2 0 1 0 0 4 2 2 0 0 0 0-4z'),
  sparkle: line('M12 2q1.5 8.5 10 10-8.5 1.5-10 10-1.5-8.5-10-10 8.5-1.5 10-10z'),
  tag: line('M3 3h8l10 10-8 8L3 11zM8 8h.01'),
  rising: line('m2 18 7-7 4 4 9-9M16 6h6v6'),
};

/**
 * The colours go into the gradient in the order given, and any number of them is accepted.
 */
const style = (labelText: string, iconRef: keyof typeof cardIcons, ...colors: string[]): NimbiCardStyle => ({
  labelText,
  iconRef,
  gradient: { colors, angle: 90 },
  textColor: '#FFFFFF',
});

/**
 * These keys are the labels that rows may use: removing one stops its rows from compiling. Each
 * key is repeated by hand as the labelText, so the two have to be changed together.
 */
export const cardStyles = {
  'TOP-UP TIME': style('TOP-UP TIME', 'clock', '#004158', '#00789F'),
  REGULARS: style('REGULARS', 'repeat', '#175656', '#148181'),
  'PRICE DROP': style('PRICE DROP', 'percent', '#A3101F', '#D81B30'),
  'SOMETHING NEW': style('SOMETHING NEW', 'sparkle', '#4B2A91', '#8A4BC9'),
  'OFFER FOR YOU': style('OFFER FOR YOU', 'tag', '#A62000', '#D63A00'),
  POPULAR: style('POPULAR', 'rising', '#24593A', '#2C8049'),
};

/** The first three are sold by the unit and without variants; each special case of a card comes later. */
const rows: [label: keyof typeof cardStyles, name: string][] = [
  ['TOP-UP TIME', 'Highveld Mill Seed Loaf 800 g'],
  ['REGULARS', 'Little Acre Royal Apples 1.5 kg'],
  ['POPULAR', 'Tafel & Thyme Baked Beans 410 g'],
  ['PRICE DROP', 'Casa Lenzi Pepperoni Pizza 420 g'],
  ['REGULARS', 'Little Acre Bananas Per Kg'],
  ['OFFER FOR YOU', 'Vygie Valley Strawberries 250 g'],
  ['SOMETHING NEW', 'Crinkle Creek Sweet Chilli Chips 125 g'],
  ['SOMETHING NEW', 'Tafel & Thyme Avocado Oil 250 ml'],
  ['TOP-UP TIME', 'Mooi Meadow Full Cream Fresh Milk 2 L'],
  ['POPULAR', 'Highveld Mill Butter Croissants 4 Pack'],
  ['REGULARS', 'Highveld Mill Rolled Oats 1 kg'],
  ['PRICE DROP', 'Little Acre Garden Salad 250 g'],
  ['OFFER FOR YOU', 'Kettle & Clove Rooibos Tea 80 Bags'],
  ['TOP-UP TIME', 'Homely Dish Soap 750 ml'],
  ['SOMETHING NEW', 'Karoo Springs Iced Tea Peach 1.5 L'],
  ['REGULARS', 'Little Acre Vine Tomatoes 1 kg'],
  ['POPULAR', 'Oak & Ember Streaky Bacon 200 g'],
  ['PRICE DROP', 'Homely Washing Liquid 2 L'],
  ['OFFER FOR YOU', 'Kettle & Clove Milk Chocolate 150 g'],
  ['TOP-UP TIME', 'Clear Day Fresh Mint Toothpaste 100 ml'],
  ['REGULARS', 'Highveld Mill Long Grain Rice 2 kg'],
  ['SOMETHING NEW', 'Spice Dhow Sweet Chilli Sauce 375 ml'],
  ['POPULAR', 'Karoo Springs Orange Juice 1 L'],
  ['TOP-UP TIME', 'Homely Refuse Bags 20 Pack'],
];

/**
 * The id comes from the position: the first row is card-1 and the last of the 24 is card-24. A row
 * inserted in between renumbers all after it, and customers' stored orders and swipes refer to
 * cards by these ids.
 */
export const cards = rows.map(([label, name], index) => ({
  cardId: `card-${index + 1}`,
  label,
  product: productNamed(name),
}));

export type Card = (typeof cards)[number];
