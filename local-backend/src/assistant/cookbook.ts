/*
 * Holds the assistant's recipes as plain data, together with the shape that each must have.
 * `recipes.ts` turns a dish into the app's recipe and its picture, looking up every ingredient in
 * the catalogue by title, and `recipePdf.ts` prints the same fields on a page. Nothing here is
 * computed, so the wording and order of the entries show directly in what the shopper sees.
 */
import type { ColourName } from '../catalogue/pictures/colours';

/** How much, and the title of a product of the catalogue. One pack is enough: the app adds one of each. */
export type Ingredient = [measurement: string, product: string];

/**
 * Quantities, minutes and method belong together: nothing scales or checks them, so a change to
 * one may need a change to the others.
 */
export interface Dish {
  /**
   * Also the source of the dish's id, so two titles must not give the same one. After a change of
   * title, exchanges kept under the old id find no dish: the history shows them without a recipe,
   * and the download answers 404.
   */
  title: string;
  /**
   * The motif is drawn last and in the middle of the picture, over the packs; the colour sets the
   * stage behind them.
   */
  look: [motif: string, colour: ColourName];
  /**
   * The whole time in minutes, a plain number: both the app's recipe and the PDF add the unit, so
   * 45 becomes `45 min`.
   */
  minutes: number;
  /**
   * How many the given measurements feed. It is only displayed, so a new number here does not
   * change the amounts.
   */
  servings: number;
  /**
   * Comes before the pantry in the recipe and in the PDF. The first two entries also supply the
   * packs at the left of the picture: mince and onions for the Bolognese. Put the most telling
   * products first.
   */
  fresh: Ingredient[];
  /**
   * Marked as `pantry_item` for the app. The first two entries supply the packs at the right of
   * the picture: spaghetti and chopped tomatoes for the Bolognese.
   */
  pantry: Ingredient[];
  /**
   * One step per entry, in cooking order. The PDF numbers them by position from 1, so the steps
   * carry no numbers of their own.
   */
  method: string[];
  /**
   * Plain words rather than products: they are not looked up in the catalogue. Without them the
   * PDF leaves out the section, heading included.
   */
  serveWith?: string[];
  /**
   * One piece of advice, printed under a heading of its own. Without it, that heading is left out
   * too.
   */
  tip?: string;
}

/**
 * The order counts in two places: the first dish is the one in the seeded chat history, and
 * `/local/recipes` lists them as they stand here. A lookup by id takes the first match.
 */
export const cookbook: Dish[] = [
  {
    title: 'Spaghetti Bolognese',
    look: ['spaghetti', 'red'],
    minutes: 45,
    servings: 6,
    fresh: [
      ['1000 g', 'Lean Beef Mince'],
      ['2', 'Brown Onions'],
      ['2', 'Carrots'],
      ['3 cloves', 'Garlic'],
      ['100 g', 'Mature Cheddar'],
    ],
    pantry: [
      ['500 g', 'Spaghetti'],
      ['1 tin', 'Chopped Tomatoes'],
      ['1 jar', 'Tomato & Basil Sauce'],
      ['2 tbsp', 'Olive Oil'],
      ['2 tsp', 'Mixed Herbs'],
    ],
    method: [
      'Brown 1000 g of mince in the oil, in two batches, and set it aside.',
      'Soften the chopped onions, carrots and garlic in the same pot.',
      'Add the mince, tomatoes, sauce and herbs, and simmer for 30 minutes.',
      'Boil the spaghetti, toss it with the sauce and grate the cheese over it.',
    ],
    serveWith: ['A green salad', 'A warm baguette'],
    tip: 'Keep a cup of the pasta water: a splash of it makes the sauce cling.',
  },
  {
    title: 'Coconut Chicken Curry',
    look: ['curry-rice', 'orange'],
    minutes: 50,
    servings: 4,
    fresh: [
      ['1 kg', 'Chicken Drumsticks'],
      ['1', 'Brown Onions'],
      ['1 thumb', 'Fresh Ginger'],
    ],
    pantry: [
      ['1 tin', 'Coconut Milk'],
      ['4 tbsp', 'Desiccated Coconut'],
      ['2 tbsp', 'Durban Masala'],
      ['300 g', 'Basmati Rice'],
    ],
    method: [
      'Fry the onion and grated ginger with the masala until fragrant.',
      'Brown the chicken in the spices, pour in the coconut milk and simmer for 35 minutes.',
      'Boil the rice, and scatter toasted coconut over the curry.',
    ],
    serveWith: ['Rotis', 'Fruit chutney'],
    tip: 'It tastes even better the next day.',
  },
  {
    title: 'Boerewors Rolls',
    look: ['hot-dog', 'brown'],
    minutes: 25,
    servings: 4,
    fresh: [
      ['1 kg', 'Boerewors'],
      ['1', 'Baguette'],
      ['4', 'Vine Tomatoes'],
      ['1', 'Brown Onions'],
    ],
    pantry: [
      ['1 tin', 'Chakalaka Mild'],
      ['4 tsp', 'Wholegrain Mustard'],
    ],
    method: [
      'Cook the onion and tomatoes down to a relish and stir in the chakalaka.',
      'Grill the boerewors over medium coals, turning it once.',
      'Cut the baguette in four, and fill each piece with mustard, sausage and relish.',
    ],
    tip: 'Never prick the sausage, or it dries out.',
  },
  {
    title: 'Macaroni Cheese',
    look: ['shallow-pan-of-food', 'yellow'],
    minutes: 35,
    servings: 4,
    fresh: [
      ['300 g', 'Mature Cheddar'],
      ['750 ml', 'Full Cream Fresh Milk'],
      ['60 g', 'Salted Butter'],
    ],
    pantry: [
      ['400 g', 'Macaroni'],
      ['4 tbsp', 'Cake Flour'],
      ['1 tsp', 'Wholegrain Mustard'],
    ],
    method: [
      'Boil the macaroni until it is almost done.',
      'Melt the butter, stir in the flour, then the milk, the mustard and most of the cheese.',
      'Mix, top with the rest of the cheese and bake at 200 °C for 20 minutes.',
    ],
    serveWith: ['Sliced tomatoes'],
  },
  {
    title: 'Lemon Hake and Chips',
    look: ['french-fries', 'sky'],
    minutes: 30,
    servings: 4,
    fresh: [
      ['600 g', 'Hake Fillets'],
      ['1', 'Lemons'],
      ['750 g', 'Oven Chips'],
      ['2 cups', 'Garden Peas'],
    ],
    pantry: [
      ['2 tbsp', 'Olive Oil'],
      ['1 tsp', 'Sea Salt'],
    ],
    method: [
      'Bake the chips at 220 °C for 25 minutes.',
      'Rub the hake with oil, salt and lemon zest, and bake it with them for the last 12 minutes.',
      'Boil the peas, and squeeze the lemon over the fish.',
    ],
  },
  {
    title: 'Vegetable Noodle Stir-Fry',
    look: ['steaming-bowl', 'green'],
    minutes: 20,
    servings: 2,
    fresh: [
      ['200 g', 'Broccoli'],
      ['2', 'Mixed Peppers'],
      ['200 g', 'Sugar Snap Peas'],
    ],
    pantry: [
      ['250 g', 'Egg Noodles'],
      ['3 tbsp', 'Soy Sauce'],
      ['2 tbsp', 'Sweet Chilli Sauce'],
    ],
    method: [
      'Boil the noodles for 4 minutes and rinse them.',
      'Fry the sliced vegetables in a very hot pan until they are just tender.',
      'Toss everything with the two sauces.',
    ],
    tip: 'Cut everything before the pan goes on: there is no time afterwards.',
  },
  {
    title: 'Cheese Burgers',
    look: ['hamburger', 'gold'],
    minutes: 20,
    servings: 4,
    fresh: [
      ['4', 'Beef Burger Patties'],
      ['4', 'Bagels'],
      ['4 slices', 'Gouda'],
      ['1 handful', 'Garden Salad'],
    ],
    pantry: [['4 tbsp', 'Tomato Relish']],
    method: [
      'Fry the patties for 4 minutes a side, and melt the cheese on them.',
      'Halve and toast the bagels.',
      'Stack them with relish, salad and a patty each.',
    ],
    serveWith: ['Oven chips'],
  },
  {
    title: 'Red Lentil Soup',
    look: ['pot-of-food', 'orange'],
    minutes: 35,
    servings: 4,
    fresh: [
      ['3', 'Carrots'],
      ['1', 'Brown Onions'],
      ['1', 'Lemons'],
    ],
    pantry: [
      ['300 g', 'Red Lentils'],
      ['2', 'Vegetable Stock Cubes'],
      ['1 tsp', 'Ground Turmeric'],
    ],
    method: [
      'Soften the chopped onion and carrots with the turmeric.',
      'Add the lentils, the stock cubes and a litre and a half of water, and simmer for 25 minutes.',
      'Blend, and sharpen with lemon juice.',
    ],
    serveWith: ['Toasted pita bread'],
  },
  {
    title: 'Mushroom Risotto',
    look: ['cooked-rice', 'teal'],
    minutes: 40,
    servings: 4,
    fresh: [
      ['250 g', 'Brown Mushrooms'],
      ['1', 'Brown Onions'],
      ['50 g', 'Salted Butter'],
    ],
    pantry: [
      ['320 g', 'Risotto Rice'],
      ['2', 'Vegetable Stock Cubes'],
    ],
    method: [
      'Fry the sliced mushrooms and the onion in half of the butter.',
      'Stir in the rice, then a litre of hot stock, a ladle at a time.',
      'Beat in the rest of the butter and let it stand for 2 minutes.',
    ],
  },
  {
    title: 'Feta and Chickpea Salad',
    look: ['green-salad', 'lime'],
    minutes: 10,
    servings: 2,
    fresh: [
      ['1', 'English Cucumber'],
      ['3', 'Vine Tomatoes'],
      ['150 g', 'Feta with Herbs'],
    ],
    pantry: [
      ['1 tin', 'Chickpeas'],
      ['3 tbsp', 'Olive Oil'],
      ['1 tbsp', 'Balsamic Vinegar'],
    ],
    method: [
      'Dice the cucumber and tomatoes, and rinse the chickpeas.',
      'Toss them with the oil and vinegar, and crumble the feta on top.',
    ],
  },
  {
    title: 'Spinach Omelette',
    look: ['cooking', 'blue'],
    minutes: 10,
    servings: 1,
    fresh: [
      ['3', 'Large Eggs'],
      ['1 handful', 'Baby Spinach'],
      ['40 g', 'Gouda'],
    ],
    pantry: [['1 pinch', 'Black Pepper']],
    method: [
      'Wilt the spinach in a buttered pan.',
      'Pour in the beaten eggs and stir until they are nearly set.',
      'Add cheese and pepper, and fold it over.',
    ],
    serveWith: ['Buttered toast'],
  },
  {
    title: 'Blueberry Pancakes',
    look: ['pancakes', 'purple'],
    minutes: 20,
    servings: 4,
    fresh: [
      ['125 g', 'Blueberries'],
      ['2', 'Large Eggs'],
      ['300 ml', 'Full Cream Fresh Milk'],
    ],
    pantry: [
      ['250 g', 'Self-Raising Flour'],
      ['4 tbsp', 'Fynbos Honey'],
    ],
    method: [
      'Whisk the flour, eggs and milk to a thick batter.',
      'Spoon it into a warm pan, dot with berries and turn when bubbles show.',
      'Stack them and pour the honey over.',
    ],
    tip: 'Lumps are fine: too much stirring makes them tough.',
  },
];
