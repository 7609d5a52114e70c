/*
 * Turns one block of text into the dry-goods part of the catalogue, from rice and cans to baking.
 * The work happens once, when the module is first imported: the literal goes to readTable, and
 * what comes back is exported for each importer to share. The text is read by section: a # line
 * gives a three-level path and perhaps some marks, a > line gives the wording for customers, and
 * the rows beneath hold one product each. A row has no path of its own, so its place under a
 * heading decides where it belongs, and moving it changes its section.
 */
import { readTable } from './table';

/**
 * Columns are number, brand, name, price, look and optional extras. Prices are whole cents, so
 * 4499 is R44.99, and the figure after "was" is higher than the price: olive oil is 12999, was
 * 15999. The look is three words in fixed order, split by spaces, hence the hyphens in ear-of-corn
 * and the repeat in "jar lime lime". Numbers must stay unique, though not sorted; this table holds
 * 63 to 74 and 148 to 251. Gluten-free stands on single rice rows, since couscous under the same
 * heading lacks it. "deal pantry" joins three pastas to two sauces, so rename it on all five.
 */
export const cupboard = readTable(`
# Food Cupboard / Rice, Pasta & Cans / Rice & Grains | vegan
> Cleaned, sorted and ready for the pot. Once opened, keep it in an airtight container.
 63 | Highveld Mill | Long Grain Rice 2 kg | 4499 | bag cooked-rice blue
148 | Spice Dhow | Basmati Rice 1 kg | 4999 | pouch cooked-rice purple | gluten-free, deal tenrand
149 | Spice Dhow | Jasmine Rice 1 kg | 4599 | pouch cooked-rice green | gluten-free
150 | Highveld Mill | Brown Rice 1 kg | 2799 | bag cooked-rice brown | vital, gluten-free
151 | Plain & Good | Parboiled Rice 2 kg | 3499 | bag cooked-rice red | gluten-free
152 | Casa Lenzi | Risotto Rice 500 g | 4299 | box curry-rice gold | gluten-free
153 | Highveld Mill | Super Maize Meal 2.5 kg | 3699 | sack ear-of-corn yellow | jhb 3399
154 | Highveld Mill | Samp 1 kg | 1799 | sack ear-of-corn green
155 | Tafel & Thyme | Couscous 500 g | 3499 | box sheaf-of-rice orange
156 | Tafel & Thyme | Red Lentils 500 g | 2499 | pouch beans red | vital, gluten-free

# Food Cupboard / Rice, Pasta & Cans / Pasta & Noodles | vegetarian
> Made from hard durum wheat, so it keeps its bite and holds on to the sauce.
 64 | Tafel & Thyme | Spaghetti 500 g | 1999 | box spaghetti blue
157 | Casa Lenzi | Penne Rigate 500 g | 2499 | bag penne navy | deal pantry
158 | Casa Lenzi | Macaroni 500 g | 2299 | bag penne red | deal pantry
159 | Casa Lenzi | Tagliatelle 500 g | 3299 | bag spaghetti green | deal pantry
160 | Casa Lenzi | Linguine 500 g | 2699 | box spaghetti navy
161 | Casa Lenzi | Lasagne Sheets 250 g | 2999 | flatbox tomato gold
162 | Casa Lenzi | Wholewheat Penne 500 g | 2899 | bag penne brown | vital
163 | Plain & Good | Elbow Macaroni 1 kg | 2999 | bag penne yellow
164 | Spice Dhow | Egg Noodles 250 g | 2599 | bag steaming-bowl red
165 | Spice Dhow | Instant Noodles Curry 5 Pack | 2999 | bag steaming-bowl orange

# Food Cupboard / Rice, Pasta & Cans / Canned Vegetables | vegan
> Canned at their best, with nothing to soak or peel. Once opened, keep in the fridge and use within three days.
 65 | Tafel & Thyme | Baked Beans 410 g | 1599 | can beans teal
 66 | Tafel & Thyme | Red Kidney Beans 400 g | 1799 | can beans red | vital
166 | Tafel & Thyme | Chickpeas 400 g | 1799 | can beans yellow | vital
167 | Tafel & Thyme | Butter Beans 400 g | 1999 | can beans green | vital
168 | Tafel & Thyme | Whole Kernel Corn 410 g | 2199 | can ear-of-corn green
169 | Tafel & Thyme | Sweet Young Peas 410 g | 1899 | can pea-pod lime
170 | Tafel & Thyme | Chakalaka Mild 410 g | 2299 | can hot-pepper orange | was 2699
171 | Casa Lenzi | Chopped Tomatoes 400 g | 1899 | can tomato red | vital
172 | Casa Lenzi | Tomato Paste 115 g | 1199 | tin tomato navy
173 | Plain & Good | Beans in Tomato Sauce 410 g | 1199 | can beans orange | deal welcome
174 | Spice Dhow | Coconut Milk 400 ml | 2999 | can coconut teal

# Food Cupboard / Rice, Pasta & Cans / Canned Fish, Fruit & Soup
> A standby for quick lunches and last-minute puddings. Keeps for two years in the cupboard.
175 | Blue Heron | Tuna Chunks in Brine 170 g | 2499 | tin water-wave blue | vital, deal online
176 | Blue Heron | Tuna Chunks in Oil 170 g | 2499 | tin olive green | deal online
177 | Blue Heron | Pilchards in Tomato 400 g | 2799 | can tomato red | vital
178 | Blue Heron | Sardines with Lemon 120 g | 2199 | tin lemon yellow
179 | Vygie Valley | Peach Halves 410 g | 2699 | can peach orange | vegan
180 | Vygie Valley | Pear Halves 410 g | 2699 | can pear lime | vegan
181 | Vygie Valley | Pineapple Rings 440 g | 2899 | can pineapple yellow | vegan, unranged
182 | Tafel & Thyme | Creamy Tomato Soup 400 g | 2799 | can pot-of-food red | vegetarian
183 | Tafel & Thyme | Mushroom Soup 400 g | 2799 | can brown-mushroom brown | vegetarian

# Food Cupboard / Spreads & Breakfast / Cereals & Porridge | vegetarian
> Wholesome grains for a good start. Serve with cold milk or yoghurt and a handful of fruit.
 70 | Highveld Mill | Rolled Oats 1 kg | 3999 | box sheaf-of-rice red | vital
 74 | Highveld Mill | Corn Flakes 500 g | 4499 | box cereal yellow
184 | Early Ibis | Honey & Almond Granola 750 g | 7999 | pouch cereal orange | vital, was 9499
185 | Early Ibis | Berry Muesli 750 g | 6999 | pouch blueberries purple | vital
186 | Early Ibis | Bran Flakes 500 g | 4999 | box cereal brown | vital
187 | Early Ibis | Cocoa Crunch 375 g | 4799 | box chocolate-bar purple | sponsored
188 | Early Ibis | Wheat Biscuits 900 g | 5999 | box sheaf-of-rice blue | vital
189 | Early Ibis | Instant Oats Banana 500 g | 4299 | box banana yellow | family oats
190 | Early Ibis | Instant Oats Strawberry 500 g | 4299 | box strawberry pink | family oats
191 | Early Ibis | Instant Oats Apple 500 g | 4299 | box green-apple green | family oats
192 | Early Ibis | Sorghum Porridge 1 kg | 3299 | sack sheaf-of-rice brown | gluten-free
193 | Early Ibis | Buttermilk Rusks 500 g | 5499 | box hot-beverage sky | deal foryou
194 | Early Ibis | Limited Edition Wholegrain Breakfast Clusters with Dark Chocolate, Toasted Coconut & Cranberries 450 g | 8999 | box coconut red

# Food Cupboard / Spreads & Breakfast / Jam & Honey | vegetarian, gluten-free
> Made in small batches and full of flavour. Spread it thickly on warm toast or scones.
 71 | Vygie Valley | Fynbos Honey 500 g | 8499 | jar honey-pot gold
195 | Vygie Valley | Strawberry Jam 450 g | 3999 | jar strawberry red
196 | Vygie Valley | Apricot Jam 450 g | 3499 | jar peach orange
197 | Vygie Valley | Orange Marmalade 450 g | 3799 | jar tangerine orange
198 | Vygie Valley | Blueberry Preserve 340 g | 4999 | jar blueberries purple
199 | Vygie Valley | Raw Comb Honey 250 g | 11999 | jar honey-pot brown | limit 2
200 | Plain & Good | Mixed Fruit Jam 900 g | 3699 | can cherries purple
201 | Plain & Good | Golden Syrup 500 g | 3999 | sauce pancakes gold

# Food Cupboard / Spreads & Breakfast / Nut Butters & Spreads | vegetarian
> Roasted and ground until just right. A little oil on top is natural: stir it back in.
 72 | Tafel & Thyme | Peanut Butter 400 g | 4299 | jar peanuts brown | deal fixed
202 | Tafel & Thyme | Crunchy Peanut Butter 800 g | 7999 | jar peanuts orange | vegan
203 | Tafel & Thyme | Almond Butter 250 g | 8499 | jar almonds gold | vegan, vital, low
204 | Kettle & Clove | Chocolate Hazelnut Spread 350 g | 5999 | jar chocolate-bar brown | deal gift

# Food Cupboard / Sauces, Oils & Spices / Oil & Vinegar | vegan, gluten-free
> For frying, roasting and dressing. Keep the bottle closed and away from the light.
 68 | Tafel & Thyme | Olive Oil 750 ml | 12999 | sauce olive green | was 15999
205 | Tafel & Thyme | Sunflower Oil 2 L | 7499 | bottle sunflower yellow | was 8499
206 | Tafel & Thyme | Canola Oil 750 ml | 3699 | sauce blossom yellow | vital
207 | Tafel & Thyme | Avocado Oil 250 ml | 7999 | sauce avocado lime | vital, limit 1
208 | Casa Lenzi | Balsamic Vinegar 250 ml | 4499 | sauce grapes black
209 | Plain & Good | Brown Vinegar 750 ml | 1499 | sauce sheaf-of-rice brown
210 | Vygie Valley | Apple Cider Vinegar 500 ml | 3999 | sauce red-apple gold

# Food Cupboard / Sauces, Oils & Spices / Table Sauces | vegetarian
> No table is laid without it. Shake well, and keep it in the fridge once opened.
 67 | Tafel & Thyme | Tomato Relish 340 g | 3499 | jar tomato red
211 | Tafel & Thyme | Tomato Sauce 700 ml | 3299 | sauce tomato red
212 | Tafel & Thyme | Fruit Chutney 470 g | 3699 | sauce peach brown
213 | Tafel & Thyme | Creamy Mayonnaise 750 g | 4499 | jar egg blue | deal tenrand
214 | Tafel & Thyme | Wholegrain Mustard 200 g | 3299 | jar blossom yellow
215 | Spice Dhow | Peri-Peri Sauce Hot 250 ml | 3999 | sauce hot-pepper red | family periperi
216 | Spice Dhow | Peri-Peri Sauce Garlic 250 ml | 3999 | sauce garlic orange | family periperi
217 | Spice Dhow | Peri-Peri Sauce Lemon 250 ml | 3999 | sauce lemon yellow | family periperi
218 | Spice Dhow | Sweet Chilli Sauce 375 ml | 3499 | sauce hot-pepper orange
219 | Spice Dhow | Soy Sauce 250 ml | 2999 | sauce chopsticks black
220 | Oak & Ember | Smoky Braai Marinade 750 ml | 4299 | sauce fire brown | sponsored

# Food Cupboard / Sauces, Oils & Spices / Cooking Sauces | vegetarian
> Simmered slowly so that you don't have to. Heat gently and stir through; one jar serves four.
221 | Casa Lenzi | Tomato & Basil Sauce 400 g | 3699 | jar tomato red | deal pantry
222 | Casa Lenzi | Arrabbiata Sauce 400 g | 3699 | jar hot-pepper orange | deal pantry
223 | Casa Lenzi | Basil Pesto 190 g | 4999 | jar herb green
224 | Spice Dhow | Butter Chicken Sauce 400 g | 4299 | jar curry-rice orange
225 | Spice Dhow | Green Curry Paste 200 g | 3799 | jar lime lime
226 | Plain & Good | Vegetable Stock Cubes 12 Pack | 1699 | flatbox carrot green

# Food Cupboard / Sauces, Oils & Spices / Herbs & Spices | vegan
> Packed soon after grinding, while the aroma is at its fullest. A pinch goes a long way.
 69 | Tafel & Thyme | Sea Salt 500 g | 1499 | pouch salt sky
227 | Spice Dhow | Black Pepper 100 g | 3999 | box salt black
228 | Spice Dhow | Smoked Paprika 80 g | 2799 | box hot-pepper red
229 | Spice Dhow | Durban Masala 100 g | 2499 | box curry-rice orange | notjhb
230 | Spice Dhow | Ground Turmeric 80 g | 1999 | box ginger-root yellow
231 | Spice Dhow | Ground Cinnamon 50 g | 1999 | box wood brown
232 | Spice Dhow | Mixed Herbs 25 g | 1799 | box herb green
233 | Spice Dhow | Crushed Garlic 250 g | 3299 | jar garlic gold
234 | Oak & Ember | Braai Spice 200 g | 2999 | pouch fire red

# Food Cupboard / Baking / Flour & Mixes | vegetarian
> Finely milled and sifted for light, even baking. Store in a cool, dry cupboard.
 73 | Highveld Mill | Pancake Mix 500 g | 2999 | box pancakes sky
235 | Highveld Mill | Cake Flour 2.5 kg | 3999 | sack shortcake pink
236 | Highveld Mill | White Bread Flour 2.5 kg | 4199 | sack bread blue
237 | Highveld Mill | Self-Raising Flour 1 kg | 2499 | sack cupcake red
238 | Highveld Mill | Wholewheat Flour 1 kg | 2399 | sack sheaf-of-rice brown | vital
239 | Highveld Mill | Chocolate Cake Mix 800 g | 4999 | box birthday-cake brown
240 | Highveld Mill | Bran Muffin Mix 500 g | 3499 | box cupcake orange

# Food Cupboard / Baking / Sugar | vegan, gluten-free
> Pure cane sugar from the north coast, for the tea tray and the mixing bowl.
241 | Plain & Good | White Sugar 2.5 kg | 5999 | sack teacup-without-handle sky
242 | Plain & Good | Brown Sugar 1 kg | 2799 | sack hot-beverage brown
243 | Plain & Good | Icing Sugar 500 g | 2299 | box cupcake pink
244 | Plain & Good | Castor Sugar 500 g | 2199 | pouch shortcake purple

# Food Cupboard / Baking / Baking Essentials | vegetarian
> The small things that a recipe can't do without. Close tightly after use.
245 | Highveld Mill | Baking Powder 200 g | 2999 | can cupcake red
246 | Highveld Mill | Instant Yeast 5 Pack | 2499 | flatbox bread purple
247 | Kettle & Clove | Cocoa Powder 250 g | 5999 | can chocolate-bar brown
248 | Kettle & Clove | Vanilla Essence 100 ml | 1999 | sauce blossom brown
249 | Kettle & Clove | Desiccated Coconut 200 g | 2499 | pouch coconut teal
250 | Mooi Meadow | Condensed Milk 385 g | 3299 | can custard blue
251 | Vygie Valley | Seedless Raisins 500 g | 4499 | pouch grapes purple | vegan
`);
