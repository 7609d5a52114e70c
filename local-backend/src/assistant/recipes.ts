/*
 * Links the cookbook to the catalogue: it gives dishes their ids, turns ingredients into products,
 * and builds the recipe for the app and the picture that the recipe points to. The picture's
 * address holds the dish's id, which `dishWithId` resolves when the app asks for it.
 */
import type { Recipe, RecipeIngredient } from 'kad-contracts/assistant';
import { motif } from '../catalogue/pictures/motifs';
import { packGroup } from '../catalogue/pictures/pack';
import { stage } from '../catalogue/pictures/poster';
import { box, picture } from '../catalogue/pictures/svg';
import { categoryId } from '../catalogue/product';
import { catalogueItems, type Shopper } from '../catalogue/productItem';
import { productTitled } from '../catalogue/products';
import { cookbook, type Dish, type Ingredient } from './cookbook';

export const dishId = ({ title }: Dish) => categoryId(title);

/**
 * Without an id no dish matches, so callers may pass an exchange's missing `dishId`.
 */
export const dishWithId = (id?: string) => cookbook.find((dish) => dishId(dish) === id);

export const productOf = ([, title]: Ingredient) => productTitled(title);

/** Of a weighed product, the smallest weight that is enough. */
function weightFor(ingredient: Ingredient) {
  const [, amount, unit] = /^([\d.]+) (k?g)$/.exec(ingredient[0]) ?? [];
  // `1 kg` gives 1000, and the first range reaching that far is taken, which relies on ascending
  // weights. `2 tbsp` does not match and gives NaN, which no range satisfies, so no weight is
  // chosen.
  const grams = Number(amount) * (unit === 'kg' ? 1000 : 1);
  return productOf(ingredient).weights?.find(({ maximumValue }) => maximumValue >= grams);
}

/** `origin` is where the caller finds this server, for the picture. */
export function recipeOf(shopper: Shopper, dish: Dish, origin: string) {
  const { items, bonusBuys } = catalogueItems(shopper, [...dish.fresh, ...dish.pantry].map(productOf));
  // Matched by product id and not by position, so the order of `items` does not matter.
  const line = (ingredient: Ingredient): RecipeIngredient => ({
    ...items.find(({ id }) => id === productOf(ingredient).id),
    selectedWeightRange: weightFor(ingredient),
    measurement: ingredient[0],
    ingredientName: ingredient[1],
    pantry_item: dish.pantry.includes(ingredient),
  });
  const recipe: Recipe = {
    title: dish.title,
    imageUrl: `${origin}/assistant/pictures/${dishId(dish)}`,
    recipeIngredients: [...dish.fresh, ...dish.pantry].map(line),
    method: dish.method,
    serveWith: dish.serveWith,
    tip: dish.tip,
    prepTime: `${dish.minutes} min`,
    servingSize: dish.servings,
  };
  return { recipe, bonusBuys };
}

/** The dish between its packs. What matters stands in the middle: the app crops it to several shapes. */
export function dishPicture({ look: [name, colour], fresh, pantry }: Dish): string {
  const scene = { width: 720, height: 440, packs: box(90, 80, 540, 280), horizon: 310 };
  // Two packs a side: the left group spans 70 to 260 and the right one 460 to 650, which leaves
  // equal room around the motif at 360.
  const packs = (ingredients: Ingredient[], x: number) =>
    packGroup(ingredients.slice(0, 2).map(productOf), box(x, 140, 190, 190));
  return picture(
    scene.width,
    scene.height,
    stage({ colour, isPale: true }, scene) + packs(fresh, 70) + packs(pantry, 460) + motif(name, 360, 235, 250),
  );
}
