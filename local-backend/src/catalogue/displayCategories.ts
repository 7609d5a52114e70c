import { categoryId } from './productItem';
import { products } from './products';

/** Departments with their categories, in the order of the assortment; each shows its first product's picture. */
export const displayCategoryTree = [...new Set(products.map(({ department }) => department))].map((department) => {
  const own = products.filter((product) => product.department === department);
  return {
    id: categoryId(department),
    name: department,
    imageId: own[0]?.imageId,
    level: 1,
    displayCategories: [...new Set(own.map(({ category }) => category))].map((category) => ({
      id: categoryId(category),
      name: category,
      imageId: own.find((product) => product.category === category)?.imageId,
      level: 2,
      displayCategories: [],
    })),
  };
});
