/*
 * Defines the advertising campaigns: the words, colour and products of each poster, and where a
 * tap on it leads. Two small builders, bold and pale, turn compact strings into full campaigns, so
 * an entry stays short. They run while the module loads, which means that products are looked up
 * and links built at import, before any page is asked for. The keys of the resulting object are
 * the campaign names, and the artwork list draws each one for every slot.
 */
import type { ComponentLink } from 'kad-contracts/pages';
import { brandQueryId, destinationQueryId } from '../catalogue/lists/sources';
import type { ColourName } from '../catalogue/pictures/colours';
import type { Poster } from '../catalogue/pictures/poster';
import { productTitled } from '../catalogue/products';
import { toList, toPage, toQuery, toScreen, toShelf } from './links';

/**
 * Because it extends Poster, a campaign can be handed to posterPicture as it is; the link is extra
 * and serves the page that shows the picture.
 */
export interface Campaign extends Poster {
  link: ComponentLink;
}

/**
 * Takes two packed strings. The words hold the headline and the offer, parted by a bar, and packs
 * holds product titles parted by commas. Both separators include their spaces and must be written
 * exactly so: 'Pasta night | Buy 2 for R40' gives the headline 'Pasta night' and the offer 'Buy 2
 * for R40', while a bar without spaces would leave everything in the headline.
 */
const bold = (colour: ColourName, words: string, packs: string, link: ComponentLink): Campaign => {
  // The defaults cover a text without a bar, which gets an empty offer. Anything after a second
  // bar would be dropped.
  const [headline = '', offer = ''] = words.split(' | ');
  // The order of the titles is kept, so 'Pepperoni Pizza, Cola' gives the pizza first and the cola
  // second. A title that itself holds a comma and a space would be cut in two. map also passes an
  // index to productTitled, so a second parameter added to that function would receive it.
  return { headline, offer, colour, products: packs.split(', ').map(productTitled), link };
};

/**
 * The same campaign with isPale set; bold leaves that field out altogether. The arguments are
 * typed from bold, so a parameter added there is accepted here without a change.
 */
const pale = (...campaign: Parameters<typeof bold>): Campaign => ({ ...bold(...campaign), isPale: true });

/** Each can be drawn for any slot. An offer quotes a deal, never a price: prices differ between stores. */
export const campaigns = {
  braai: bold('red', 'Weekend braai | Save 10% on rump', 'Charcoal, Smoky Braai Marinade, Boerewors', toPage('braai')),
  fresh: bold(
    'green',
    'Fresh from the farm | Berries: 2 for R60',
    'Royal Apples, Strawberries, Baby Spinach',
    toShelf('Fruit & Vegetables'),
  ),
  breakfast: bold(
    'yellow',
    'Breakfast is ready | Granola on special',
    'Honey & Almond Granola, Full Cream Fresh Milk, Orange Juice',
    toPage('breakfast'),
  ),
  pasta: bold('navy', 'Pasta night | Buy 2 for R40', 'Macaroni, Olive Oil, Tomato & Basil Sauce', toList('pastanight')),
  drinks: bold(
    'sky',
    'Ice cold in 60 minutes | Save 10% on cola',
    'Cola, Lemonade, Orange Fizz, Grape Soda, Ginger Beer',
    toShelf('Cold Drinks'),
  ),
  chocolate: bold('purple', 'Chocolate o’clock | Buy 2 for R50', 'Orange Chocolate, Cocoa Powder', toQuery('pairs')),
  coffee: pale(
    'brown',
    'Wake up well | Ground coffee on special',
    'Ground Coffee, Buttermilk Rusks, Instant Coffee',
    toShelf('Coffee & Tea'),
  ),
  cleaning: bold(
    'blue',
    'The big clean | Spend R500, save R40',
    'Washing Powder, All Purpose Cleaner, Washing Liquid',
    toShelf('Cleaning'),
  ),
  wine: bold(
    'black',
    'Cape cellar | Cabernet on special',
    'Pinotage, Chenin Blanc, Dry Rosé, Sparkling Brut, Cabernet Sauvignon',
    toPage('cellar'),
  ),
  baby: pale(
    'purple',
    'For little ones | Members save on nappies',
    'Nappies Size 4, Bedtime Bath, Apple & Pear Purée',
    toShelf('Baby'),
  ),
  pets: pale(
    'orange',
    'Spoil your pets | Heavy bags, delivered',
    'Dog Food, Beef Chunks in Gravy, Cat Food',
    toShelf('Pets'),
  ),
  baking: pale(
    'pink',
    'Bake something | From flour to icing',
    'Cake Flour, Vanilla Essence, Icing Sugar',
    toPage('baking'),
  ),
  snacks: bold(
    'orange',
    'Film night | Chips in four flavours',
    'Sea Salt Chips, Butter Popcorn, Fruit Chutney Chips',
    toShelf('Snacks'),
  ),
  iceCream: pale('sky', 'Cool down | Arrives frozen', 'Vanilla Ice Cream, Ice Cream Cones', toShelf('Ice Cream')),
  curry: bold(
    'gold',
    'Curry in a hurry | Save R10 on basmati',
    'Basmati Rice, Butter Chicken Sauce, Durban Masala',
    toQuery(brandQueryId('Spice Dhow')),
  ),
  wellness: pale(
    'green',
    'Feel good food | Healthy choices',
    'Berry Muesli, Cloudy Apple Juice, Blueberries',
    toQuery(destinationQueryId('wellness')),
  ),
  dairy: pale(
    'blue',
    'From the dairy | Members save on butter',
    'Full Cream Fresh Milk, Vanilla Custard, Strawberry Yoghurt',
    toShelf('Milk, Dairy & Eggs'),
  ),
  bakery: pale(
    'gold',
    'Baked today | Croissants: 2 for R50',
    'White Bread, Butter Croissants, Seed Loaf',
    toShelf('Bakery'),
  ),
  butcher: pale('red', 'From our butcher | Matured for 21 days', 'Rump Steak, Braai Spice', toShelf('Meat')),
  seafood: bold(
    'teal',
    'Catch of the day | Tuna: save 15% online',
    'Pilchards in Tomato, Tuna Chunks in Brine',
    toQuery(brandQueryId('Blue Heron')),
  ),
  value: bold(
    'red',
    'Plain & Good | Low prices every day',
    'White Sugar, Beans in Tomato Sauce, Elbow Macaroni',
    toQuery(brandQueryId('Plain & Good')),
  ),
  hyper: bold(
    'green',
    'Big things from Hyper | Save 10% on camping chairs',
    'Camping Chair, Wireless Headphones',
    toQuery('hyper'),
  ),
  power: bold(
    'navy',
    'Lights out? | Be ready for power cuts',
    'LED Bulbs, AA Batteries, Candles',
    toShelf('Electrical & Lighting'),
  ),
  sun: pale(
    'yellow',
    'Summer skin | Sunscreen on special',
    'Sunscreen SPF 50, Body Lotion, Daily Shampoo',
    toShelf('Bath & Body'),
  ),
  juice: pale(
    'lime',
    'Squeezed | No sugar added',
    'Orange Juice, Cloudy Apple Juice, Red Grape Juice',
    toShelf('Juice'),
  ),
  pizza: bold('red', 'No cooking tonight | Pepperoni on special', 'Pepperoni Pizza, Cola', toShelf('Ready Meals')),
  jam: pale(
    'red',
    'Top your toast | Made in small batches',
    'Strawberry Jam, Fynbos Honey, Blueberry Preserve',
    toShelf('Jam & Honey'),
  ),
  tea: pale('teal', 'Time for tea | Rooibos, green or Ceylon', 'Rooibos Tea, Buttermilk Rusks', toShelf('Tea')),
  cans: bold(
    'green',
    'Stock the cupboard | Chakalaka on special',
    'Chakalaka Mild, Chopped Tomatoes, Baked Beans',
    toShelf('Rice, Pasta & Cans'),
  ),
  sauces: bold(
    'black',
    'Bring the heat | Peri-peri three ways',
    'Peri-Peri Sauce Hot, Peri-Peri Sauce Garlic, Peri-Peri Sauce Lemon',
    toShelf('Table Sauces'),
  ),
  salad: pale(
    'green',
    'Salad days | Garden salad on special',
    'Garden Salad, Avocado Oil, Vine Tomatoes',
    toShelf('Salad'),
  ),
  laundry: pale(
    'purple',
    'Wash day | Liquid on special',
    'Washing Liquid, Fabric Softener, Washing Powder',
    toShelf('Laundry'),
  ),
  vitamins: pale(
    'teal',
    'Stay well | Vitamins and first aid',
    'Daily Multivitamin, Vitamin C, Magnesium',
    toShelf('Vitamins & First Aid'),
  ),
  newIn: bold(
    'pink',
    'New this week | Be the first to try',
    'Cocoa Crunch, Peri-Peri Sauce Hot, Sea Salt Chips',
    toList('newin'),
  ),
  specials: bold(
    'red',
    'This week’s specials | Until Sunday',
    'Ground Coffee, Sunflower Oil, Washing Liquid',
    toQuery('on-promotion'),
  ),
  loyalty: bold(
    'orange',
    'Kudo Savings | Members pay less',
    'Full Cream Fresh Milk, Peanut Butter, Salted Butter',
    toScreen('module-kudo-savings', 'Home'),
  ),
  discover: bold(
    'teal',
    'Walk the aisles | Every department',
    'Corn Flakes, Tomato Sauce, Penne Rigate, Lemonade, Baked Beans',
    toScreen('kad-module-rushko', 'Discover'),
  ),
  recipes: pale('orange', 'What’s for supper? | Recipes on our website', 'Risotto Rice, Olive Oil, Mushroom Soup', {
    linkType: 'deep-link-manual',
    webUrl: 'https://www.example.com/recipes',
  }),
};

/**
 * Follows the object's keys, so a new campaign extends the type by itself. This works because
 * campaigns has no type annotation: declared as a Record with string keys, it would turn this into
 * plain string, and a misspelt name would no longer be caught. The name is also part of the
 * picture's id through posterId, so renaming a key changes the ids of its posters in every slot.
 */
export type CampaignName = keyof typeof campaigns;
