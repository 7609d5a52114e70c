/*
 * Decides whether two products can replace each other by title, and whether they sit under the
 * same categories. The shelves are one block of text with a line for each shelf, cut into lists of
 * titles once, when the module loads. The cut falls at a comma followed by a space, so a title
 * cannot hold that pair itself, and it must match the product's title to the letter, capitals
 * included.
 */
import type { Product } from './product';

/** Titles of one shelf that stand in for one another. */
export const substitutes = `
Royal Apples, Granny Apples
Lemons, Limes
Strawberries, Blueberries
Potatoes, Sweet Potatoes
Baby Spinach, Garden Salad
Rump Steak, Sirloin Steak, Beef Fillet
Lean Beef Mince, Venison Mince
Boerewors, Farm Style Wors, Chakalaka Wors, Cheese Wors
Chicken Drumsticks, Chicken Breast Fillets
Full Cream Fresh Milk, Low Fat Fresh Milk
Long Life Milk, Lactose Free Milk
Large Eggs, Jumbo Free Range Eggs
Strawberry Yoghurt, Peach Yoghurt, Blueberry Yoghurt
Mature Cheddar, Gouda
White Bread, Brown Bread, Seed Loaf
Rotis, Pita Bread
Ring Doughnuts, Vanilla Cupcakes
Vanilla Ice Cream, Chocolate Ice Cream
Margherita Pizza, Pepperoni Pizza
Garden Peas, Cut Corn
Long Grain Rice, Parboiled Rice, Basmati Rice, Jasmine Rice, Brown Rice
Spaghetti, Linguine, Tagliatelle
Macaroni, Elbow Macaroni, Penne Rigate, Wholewheat Penne
Baked Beans, Beans in Tomato Sauce
Red Kidney Beans, Butter Beans, Chickpeas
Tuna Chunks in Brine, Tuna Chunks in Oil
Pilchards in Tomato, Sardines with Lemon
Peach Halves, Pear Halves
Creamy Tomato Soup, Mushroom Soup
Corn Flakes, Bran Flakes
Honey & Almond Granola, Berry Muesli
Instant Oats Banana, Instant Oats Strawberry, Instant Oats Apple
Fynbos Honey, Raw Comb Honey
Strawberry Jam, Apricot Jam, Mixed Fruit Jam
Peanut Butter, Crunchy Peanut Butter
Sunflower Oil, Canola Oil
Peri-Peri Sauce Hot, Peri-Peri Sauce Garlic, Peri-Peri Sauce Lemon
Tomato & Basil Sauce, Arrabbiata Sauce
Milk Chocolate, Dark Chocolate, Mint Chocolate, Orange Chocolate
Choc Chip Cookies, Ginger Biscuits
Sea Salt Chips, Fruit Chutney Chips, Cheese & Onion Chips, Sweet Chilli Chips
Cola, Lemonade, Cream Soda, Orange Fizz
Orange Juice, Cloudy Apple Juice, Red Grape Juice, Mango Nectar
Sparkling Water, Lime Sparkling Water
Iced Tea Peach, Iced Tea Lemon
Ground Coffee, Instant Coffee
Green Tea, Ceylon Tea
Chenin Blanc, Dry Rosé
Pinotage, Cabernet Sauvignon
Washing Liquid, Washing Powder
Charcoal, Hardwood Braai Logs
`
  .trim()
  .split('\n')
  .map((titles) => titles.split(', '));

/**
 * Both titles must be on one line, in either order: Lemons and Limes match, Lemons and Gouda do
 * not. Two products that share a listed title match too, but a title on no line matches nothing,
 * not even itself.
 */
export const standsInFor = (one: Product, other: Product) =>
  substitutes.some((titles) => titles.includes(one.title) && titles.includes(other.title));

/**
 * Compares the ids as one joined string, so the same ids in another order count as another shelf,
 * and two products without ids count as sharing one.
 */
export const isOnSameShelf = (one: Product, other: Product) => one.categoryIds.join() === other.categoryIds.join();
