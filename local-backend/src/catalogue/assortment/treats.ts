/*
 * Builds the records for sweets, snacks and drinks from one block of text when the module is
 * loaded. Unlike a plain list, most headings here carry traits after the bar, and `readTable` puts
 * them in front of the traits of each row below. Mixed Nuts thus has `vegan`, `gluten-free` and
 * `deal foryou`, which makes it Vegan, Vegetarian and Gluten Free. A row can add to the traits of
 * its shelf but can't take one away, so a product that doesn't fit the diet of a heading belongs
 * under another one.
 */
import { readTable } from './table';

/**
 * Rows may be indented, since they are trimmed, but `#` and `>` have to be the first character of
 * their line, or the line is read as a product. Number 75 is padded to 0075 for the id, while
 * `sold` uses the plain number: 75 × 7919 leaves 710 when divided by 997. The wine and beer
 * heading has no traits, so each row there must say `alcohol` itself, or `hasAlcohol` is false.
 * The four 125 g chips share a family, but the corn chips don't. The tests rely on the names and
 * prices of several rows, such as the tonic at 5999.
 */
export const treats = readTable(`
# Snacks & Sweets / Sweets | vegetarian
> A treat to share, or not. Keep somewhere cool and out of sight.
 75 | Kettle & Clove | Milk Chocolate 150 g | 3299 | bar chocolate-bar purple | deal pair
 76 | Kettle & Clove | Fruit Sweets 125 g | 1899 | bag candy pink
 77 | Kettle & Clove | Lollipops 10 Pack | 2499 | bag lollipop sky
 78 | Kettle & Clove | Choc Chip Cookies 200 g | 2799 | flatbox cookie blue | deal tenth
252 | Kettle & Clove | Dark Chocolate 100 g | 3499 | bar chocolate-bar black | deal pair
253 | Kettle & Clove | Mint Chocolate 150 g | 3299 | bar herb teal | deal pair
254 | Kettle & Clove | Orange Chocolate 150 g | 3299 | bar tangerine orange | deal pair
255 | Kettle & Clove | Ginger Biscuits 200 g | 2199 | flatbox cookie orange

# Snacks & Sweets / Snacks / Chips | vegetarian
> Thickly sliced, cooked in small batches and seasoned while still warm.
 81 | Kettle & Clove | Potato Sticks 120 g | 1999 | bag french-fries red
256 | Crinkle Creek | Sea Salt Chips 125 g | 2199 | bag crisps sky | family chips
257 | Crinkle Creek | Fruit Chutney Chips 125 g | 2199 | bag crisps purple | family chips
258 | Crinkle Creek | Cheese & Onion Chips 125 g | 2199 | bag crisps green | family chips
259 | Crinkle Creek | Sweet Chilli Chips 125 g | 2199 | bag crisps red | family chips
260 | Crinkle Creek | Nacho Corn Chips 150 g | 2499 | bag cheese-wedge orange | sponsored

# Snacks & Sweets / Snacks / Popcorn & Crackers | vegetarian
> Light and crunchy, for lunch boxes, long drives and film nights.
 79 | Kettle & Clove | Butter Popcorn 90 g | 1599 | bag popcorn yellow
 80 | Kettle & Clove | Salted Pretzels 150 g | 2299 | bag pretzel navy
 83 | Kettle & Clove | Rice Crackers 100 g | 2199 | flatbox rice-cracker teal | vital

# Snacks & Sweets / Snacks / Nuts & Dried Fruit | vegan, gluten-free
> Goodness by the handful, in a pouch that closes again.
 82 | Kettle & Clove | Mixed Nuts 300 g | 8999 | pouch almonds brown | deal foryou
261 | Crinkle Creek | Salted Peanuts 450 g | 3999 | pouch peanuts blue
262 | Vygie Valley | Dried Mango 150 g | 4999 | pouch mango orange | vital

# Drinks / Cold Drinks / Soft Drinks | vegan
> Full of fizz and best ice cold, in a tall glass with a slice of lemon.
 89 | Karoo Springs | Cola 2 L | 2299 | bottle cola black | deal tenth
263 | Fizzwick | Lemonade 2 L | 1999 | bottle lemon lime | family fizzwick
264 | Fizzwick | Cream Soda 2 L | 1999 | bottle soft-ice-cream green | family fizzwick
265 | Fizzwick | Orange Fizz 2 L | 1999 | bottle tangerine orange | family fizzwick
266 | Fizzwick | Ginger Beer 330 ml | 1199 | drinkcan ginger-root brown
267 | Fizzwick | Grape Soda 330 ml | 1199 | drinkcan grapes purple
268 | Fizzwick | Indian Tonic 6 Pack | 5999 | multipack lemon yellow | was 6999
269 | Fizzwick | Zero Sugar Cola 6 Pack | 6499 | multipack cola black | deal online

# Drinks / Cold Drinks / Juice | vegan, gluten-free
> Pressed from sun-ripened fruit, with no sugar added. Shake, chill and drink within five days of opening.
 90 | Karoo Springs | Orange Juice 1 L | 2999 | carton tangerine orange
 91 | Karoo Springs | Tropical Juice 2 L | 3999 | bottle pineapple yellow
270 | Vygie Valley | Cloudy Apple Juice 1 L | 3299 | carton green-apple green | vital
271 | Vygie Valley | Red Grape Juice 1 L | 3299 | carton grapes purple
272 | Vygie Valley | Mango Nectar 1 L | 2999 | carton mango yellow

# Drinks / Cold Drinks / Water | vegan, gluten-free
> Bottled at the spring, after a long, slow journey through Karoo sandstone.
 92 | Karoo Springs | Still Water 5 L | 2499 | jug droplet sky
273 | Karoo Springs | Sparkling Water 1.5 L | 1499 | bottle bubbles sky | vital
274 | Karoo Springs | Lime Sparkling Water 1.5 L | 1699 | bottle lime teal

# Drinks / Cold Drinks / Iced Tea & Energy | vegan
> A cold pick-me-up for hot afternoons.
 93 | Karoo Springs | Iced Tea Peach 1.5 L | 2599 | bottle peach orange
275 | Karoo Springs | Iced Tea Lemon 1.5 L | 2599 | bottle lemon gold
276 | Fizzwick | Volt Energy Drink 500 ml | 1799 | drinkcan high-voltage navy | nobackup

# Drinks / Coffee & Tea / Coffee | vegan, gluten-free
> Roasted in small batches in Cape Town, with notes of cocoa and toasted nuts.
 94 | Kettle & Clove | Ground Coffee 250 g | 8999 | pouch hot-beverage brown | was 10999
277 | Kettle & Clove | Espresso Beans 1 kg | 29999 | pouch hot-beverage black | deal treat
278 | Kettle & Clove | Instant Coffee 200 g | 10999 | jar hot-beverage brown | deal treat

# Drinks / Coffee & Tea / Tea | vegan, gluten-free
> Pour on freshly boiled water and give it three minutes. Just as good over ice.
 95 | Kettle & Clove | Rooibos Tea 80 Bags | 3999 | flatbox teapot red | deal foryou
 96 | Kettle & Clove | Green Tea 40 Bags | 4499 | flatbox teacup-without-handle green | vital
279 | Kettle & Clove | Ceylon Tea 100 Bags | 5499 | flatbox teapot navy

# Drinks / Wine & Beer
> Made in the Cape winelands, for long lunches. Not for sale to persons under the age of 18.
 97 | Stone Weir | Chenin Blanc 750 ml | 7999 | wine grapes lime | alcohol
 98 | Stone Weir | Sparkling Brut 750 ml | 14999 | wine clinking-glasses gold | alcohol
 99 | Stone Weir | Lager 6 Pack | 9499 | multipack beer-mug green | alcohol
280 | Stone Weir | Pinotage 750 ml | 9999 | wine wine-glass red | alcohol
281 | Stone Weir | Cabernet Sauvignon 750 ml | 12999 | wine grapes black | alcohol, was 14999
282 | Stone Weir | Dry Rosé 750 ml | 7499 | wine strawberry pink | alcohol
283 | Stone Weir | Apple Cider 6 Pack | 10999 | multipack red-apple gold | alcohol
`);
