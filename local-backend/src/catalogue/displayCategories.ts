/*
 * Groups the shelved products into a tree when the module loads: each level hands the products
 * that share a name down to the next one.
 */
import type { DisplayCategory } from 'kad-contracts/catalogue';
import { categoryId, type Product } from './product';
import { shelvedProducts } from './products';

const LEVELS = ['department', 'category', 'kind'] as const;

/** In the order of the shelves. */
function categoriesOf(list: Product[], depth: number): DisplayCategory[] {
  const level = LEVELS[depth];
  // Past the last level the index finds nothing, which ends the recursion.
  if (!level) return [];
  return [...new Set(list.flatMap((product) => product[level] ?? []))].map((name) => ({
    id: categoryId(name),
    name,
    imageId: `shelf-${categoryId(name)}`,
    level: depth + 1,
    displayCategories: categoriesOf(
      list.filter((product) => product[level] === name),
      depth + 1,
    ),
  }));
}

export const displayCategoryTree = categoriesOf(shelvedProducts, 0);
