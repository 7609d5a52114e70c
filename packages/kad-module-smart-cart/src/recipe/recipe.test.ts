/*
 * Checks the pure parts of the recipe code: reading a card from a payload, naming the PDF, and
 * computing prices and revenue. The recipe cases share one set of ingredients, while names and
 * prices are tested from tables of input and expected result.
 */
import { getNimbiChatAnalyticsProductPrice, totalsOf } from './addAllEvent';
import { extractRecipeCardPayload } from './extractRecipe';
import { sanitizeNimbiRecipePdfFileName } from './fileName';

const product = (id: string, changes = {}) => ({ id, name: id, imageId: 'pack', priceWithoutDecimal: 100, ...changes });
/**
 * Flour and milk can be bought, one as a pantry item. Water fails on its price, salt on a blank
 * image id and eggs on stock, yet all three keep their lines. The 7 gives neither line nor
 * product, hence the count of 5.
 */
const recipeIngredients = [
  product('flour', { quantity: '2 cups', pantryItem: true }),
  product('milk', { ingredientMeasurement: '1 l' }),
  product('water', { priceWithoutDecimal: 0 }),
  product('salt', { imageId: ' ' }),
  product('eggs', { isStockAvailable: false }),
  7,
];
const recipe = { title: ' Pancakes ', recipeIngredients, prepTime: null, servings: 4, steps: [' Mix. ', ''] };

test('a recipe lists every ingredient, and offers those that can be bought', () => {
  expect(extractRecipeCardPayload({ chat_id: 'chat', recipes: [recipe] })).toEqual({
    title: 'Pancakes',
    chatId: 'chat',
    imageUrl: '',
    summary: [
      { value: '4', label: 'servings' },
      { value: '5', label: 'ingredients' },
    ],
    ingredients: ['2 cups flour', '1 l milk', 'water', 'salt', 'eggs'],
    method: ['Mix.'],
    products: [
      { title: 'Fresh Ingredients', items: [recipeIngredients[1]] },
      { title: 'Pantry Items', items: [recipeIngredients[0]] },
    ],
  });
});

test('a payload that is itself the recipe has no products, and a blank title is no recipe', () => {
  expect(extractRecipeCardPayload(recipe)).toMatchObject({ title: 'Pancakes', products: undefined });
  expect(extractRecipeCardPayload({ title: ' ', recipeName: 'Soup' })).toBeUndefined();
});

// Length is counted in code points, so the 101 tomatoes lose one whole emoji and not half of one.
// Dots at the end go before the extension is added, which leaves nothing of ' ... ' but the
// fallback.
test.each([
  [undefined, 'nimbi-recipe.pdf'],
  [' ... ', 'nimbi-recipe.pdf'],
  ['Mac & Cheese: Deluxe?', 'Mac & Cheese- Deluxe-.pdf'],
  ['../../Soup...', '..-..-Soup.pdf'],
  ['Stew.PDF', 'Stew.PDF'],
  ['Beef  \u0000stew\t', 'Beef stew.pdf'],
  ['🍅'.repeat(101), `${'🍅'.repeat(100)}.pdf`],
])('the title %j is shared as %j', (title, name) => {
  expect(sanitizeNimbiRecipePdfFileName(title)).toBe(name);
});

test.each([
  [{ price: 0, priceWithoutDecimal: 500 }, undefined, 0],
  [{ price: '9', priceWithoutDecimal: 500 }, 0, 5],
  [{ priceRand: '12', priceCents: '5' }, undefined, 12.05],
  [{ price: 89.99 }, 750, 67.49],
  [{ price: 16.99 }, 1000, 16.99],
])('%j up to %j g is reported at %d', (priced, maximumValue, price) => {
  expect(getNimbiChatAnalyticsProductPrice(priced, { maximumValue })).toBe(price);
});

test('revenue is cut to cents, and loses none to floating point', () => {
  const line = (price: number, productQuantityAdded: number) => ({ price, productQuantityAdded });
  // The sum is 10.005 + 9.999 = 20.004, cut to 20. Cutting each line first would give 10 + 9.99 =
  // 19.99.
  expect(totalsOf([line(10.005, 1), line(3.333, 3)])).toMatchObject({ product_quantity_added: 4, revenue: 20 });
  expect(totalsOf([line(16.99, 1)]).revenue).toBe(16.99);
});
