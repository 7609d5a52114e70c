/*
 * Defines the destinations as an id, a name to show and a test on a product. Product lists use the
 * tests to filter and to count. Each test stands alone, so one product may belong to several
 * destinations.
 */
import { categoryId, type Product } from '../product';

/** A shop within the shop; lists are narrowed to one by its id, as a macro filter. */
export interface Destination {
  id: string;
  displayName: string;
  holds(product: Product): boolean;
}

/**
 * One matching name is enough. Names are turned into ids by the same function that makes the ids
 * of the display categories.
 */
const onShelves =
  (...names: string[]) =>
  ({ categoryIds }: Product) =>
    names.some((name) => categoryIds.includes(categoryId(name)));

/**
 * Has a name of its own because the banner check in the product list uses it too.
 */
export const pharmacy: Destination = { id: 'curavo', displayName: 'Curavo', holds: onShelves('Health & Baby') };

export const destinations: Destination[] = [
  {
    id: 'braai',
    displayName: 'Braai',
    holds: onShelves('Meat', 'Chicken', 'Braai & Outdoors', 'Table Sauces', 'Salad', 'Soft Drinks', 'Chips'),
  },
  {
    id: 'breakfast',
    displayName: 'Breakfast',
    holds: onShelves('Spreads & Breakfast', 'Milk & Eggs', 'Bread', 'Coffee & Tea', 'Juice'),
  },
  { id: 'wellness', displayName: 'Wellness', holds: ({ isVitalityProduct }) => isVitalityProduct },
  { id: 'baking', displayName: 'Baking', holds: onShelves('Baking', 'Eggs', 'Cakes') },
  { id: 'liquor', displayName: 'Liquor', holds: ({ hasAlcohol }) => hasAlcohol },
  { id: 'baby', displayName: 'Baby', holds: onShelves('Baby') },
  { id: 'pets', displayName: 'Pets', holds: onShelves('Pets') },
  pharmacy,
];
