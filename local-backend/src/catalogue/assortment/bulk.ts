import { readTable } from './table';

/** The large packs of the Hyper stores. */
export const bulk = readTable(`
# Fruit & Vegetables / Fruit / Apples & Pears | hyper, bulk, vegan, gluten-free
> A whole pocket, straight from the packhouse. Keep it cool and it lasts for weeks.
309 | Little Acre | Lunch Box Apples 5 kg | 7999 | produce red-apple red

# Fruit & Vegetables / Fruit / Citrus | hyper, bulk, vegan, gluten-free
> A whole pocket, straight from the packhouse. Keep it cool and it lasts for weeks.
310 | Little Acre | Juicing Oranges 7 kg | 6999 | produce tangerine orange | deal tenth

# Fruit & Vegetables / Vegetables / Potatoes, Onions & Roots | hyper, bulk, vegan, gluten-free
> A whole pocket, straight from the farm. Store somewhere cool and dark.
311 | Little Acre | Pocket of Potatoes 10 kg | 9999 | sack potato brown
312 | Little Acre | Pocket of Onions 10 kg | 8999 | sack onion orange

# Meat, Poultry & Fish / Meat / Steak & Chops | hyper, bulk, gluten-free, halaal
> Cut and packed for the freezer by our butchers, in portions that come apart.
313 | Oak & Ember | Braai Chops Family Tray 3 kg | 44999 | tray chop red | deal tenth

# Meat, Poultry & Fish / Meat / Mince & Burgers | hyper, bulk, halaal
> For a full house. Freeze what you do not need on the day.
314 | Oak & Ember | Party Burger Patties 24 Pack | 37999 | tray patty orange

# Meat, Poultry & Fish / Meat / Sausages & Bacon | hyper, bulk
> Coiled by hand, and long enough for the whole team.
315 | Oak & Ember | Boerewors Coil 3 kg | 29999 | tray boerewors brown

# Meat, Poultry & Fish / Poultry & Fish / Chicken | hyper, bulk, gluten-free, halaal
> Frozen one by one, so that you take out what you need.
316 | Morning Field | Mixed Chicken Portions 5 kg | 24999 | bag poultry-leg yellow

# Meat, Poultry & Fish / Poultry & Fish / Fish & Seafood | hyper, bulk
> Frozen at sea, one by one, so that you take out what you need.
317 | Blue Heron | Hake Freezer Box 3 kg | 38999 | flatbox fillet sky

# Milk, Dairy & Eggs / Milk & Eggs / Milk | hyper, bulk, vegetarian, gluten-free
> Keeps for months without a fridge, until the carton is opened.
318 | Mooi Meadow | Pantry Milk 12 Pack | 21999 | multipack glass-of-milk sky | deal tenrand

# Milk, Dairy & Eggs / Milk & Eggs / Eggs | hyper, bulk, vegetarian, gluten-free
> Grade 1 eggs from hens that roam outdoors, for bakers and big breakfasts.
319 | Morning Field | Baker's Eggs 60 Pack | 17999 | flatbox egg orange

# Milk, Dairy & Eggs / Cheese & Butter | hyper, bulk, vegetarian, gluten-free
> A whole block from our own creamery. Cut it into portions and freeze them.
320 | Mooi Meadow | Cheddar Block 2.5 kg | 34999 | bar cheese-wedge gold

# Bakery / Bread | hyper, bulk, vegetarian
> Baked on the morning of your delivery. They freeze well.
321 | Highveld Mill | Burger Rolls 24 Pack | 6999 | bag bread gold
322 | Highveld Mill | Hot Dog Rolls 24 Pack | 6999 | bag baguette-bread red

# Bakery / Cakes / Cakes & Treats | hyper, bulk, vegetarian
> Made in our bakery for birthdays, teams and offices.
323 | Highveld Mill | Cupcake Platter 24 Pack | 16999 | flatbox cupcake pink

# Frozen / Frozen Food / Ice Cream | hyper, bulk, vegetarian
> Packed in a cooler box, so it arrives as cold as it left.
324 | Mooi Meadow | Party Ice Cream 5 L | 13999 | tub ice-cream sky

# Frozen / Frozen Food / Frozen Vegetables | hyper, bulk, vegan, gluten-free
> Frozen within hours of the harvest. Cook from frozen.
325 | Little Acre | Country Vegetables 5 kg | 16999 | bag carrot green

# Food Cupboard / Rice, Pasta & Cans / Rice & Grains | hyper, bulk, vegan
> The big bag for the pantry, at a smaller price for each meal.
326 | Highveld Mill | Family Rice 10 kg | 18999 | sack cooked-rice blue | gluten-free, deal tenth
327 | Highveld Mill | Family Maize Meal 10 kg | 12999 | sack ear-of-corn yellow

# Food Cupboard / Rice, Pasta & Cans / Canned Vegetables | hyper, bulk, vegan, gluten-free
> A full tray, for the pantry or the soup kitchen.
328 | Tafel & Thyme | Tray of Baked Beans 12 Pack | 16999 | multipack beans teal

# Food Cupboard / Spreads & Breakfast / Cereals & Porridge | hyper, bulk, vegetarian
> Breakfast for the whole month, in a bag that closes again.
329 | Highveld Mill | Breakfast Oats 5 kg | 14999 | sack sheaf-of-rice red

# Food Cupboard / Spreads & Breakfast / Jam & Honey | hyper, bulk, vegetarian, gluten-free
> Raw honey by the bucket, for bakers and bee lovers.
330 | Vygie Valley | Honey Bucket 3 kg | 39999 | tub honey-pot gold

# Food Cupboard / Sauces, Oils & Spices / Oil & Vinegar | hyper, bulk, vegan, gluten-free
> For busy kitchens, with a handle and a cap that does not drip.
331 | Tafel & Thyme | Frying Oil 5 L | 17999 | jug sunflower yellow | deal tenrand

# Food Cupboard / Baking / Flour & Mixes | hyper, bulk, vegan
> Stone-ground and finely sifted. Keep it dry and well closed.
332 | Highveld Mill | Baker's Flour 10 kg | 13999 | sack sheaf-of-rice navy

# Food Cupboard / Baking / Sugar | hyper, bulk, vegan, gluten-free
> From KwaZulu-Natal cane, in the big bag.
333 | Plain & Good | Pantry Sugar 10 kg | 21999 | sack candy pink

# Snacks & Sweets / Sweets | hyper, bulk, vegetarian
> For party packs, shop counters and very long car journeys.
334 | Kettle & Clove | Party Lollipops 100 Pack | 14999 | tub lollipop pink

# Snacks & Sweets / Snacks / Chips | hyper, bulk, vegetarian
> Small bags in a big box, for school lunches and sports days.
335 | Crinkle Creek | Lunch Box Chips 24 Pack | 10999 | box crisps red | deal tenth

# Drinks / Cold Drinks / Juice | hyper, bulk, vegan, gluten-free
> Small cartons with a straw, with no sugar added.
336 | Vygie Valley | Lunch Box Juice 24 Pack | 15999 | multipack green-apple green

# Drinks / Cold Drinks / Water | hyper, bulk, vegan, gluten-free
> Small bottles from the spring, for the office and the sports bag.
337 | Karoo Springs | Spring Water 24 Pack | 11999 | multipack droplet sky | deal tenrand

# Drinks / Coffee & Tea / Coffee | hyper, bulk, vegan, gluten-free
> Roasted in small batches in Cape Town, for offices that run on it.
338 | Kettle & Clove | Office Coffee 3 kg | 69999 | pouch hot-beverage brown

# Drinks / Coffee & Tea / Tea | hyper, bulk, vegan, gluten-free
> Enough for every meeting of the year.
339 | Kettle & Clove | Office Rooibos 400 Bags | 15999 | box teapot red

# Drinks / Wine & Beer | hyper, bulk
> Chill it in good time. Not for sale to persons under the age of 18.
340 | Stone Weir | Case of Lager 24 Pack | 34999 | multipack beer-mug green | alcohol

# Household / Cleaning / Laundry | hyper, bulk
> Months of washing in one bag, with a scoop inside.
341 | Homely | Family Washing Powder 9 kg | 29999 | sack t-shirt blue

# Household / Cleaning / Paper & Bags | hyper, bulk
> Soft, strong and enough for a while. Made from responsibly sourced paper.
342 | Homely | Store Room Toilet Paper 48 Rolls | 29999 | sack roll-of-paper sky | deal tenth

# Household / Home / Braai & Outdoors | hyper, bulk
> For long evenings around the fire. Use outdoors only, and store somewhere dry.
343 | Oak & Ember | Party Charcoal 20 kg | 22999 | sack fire black

# Health & Baby / Health & Beauty / Bath & Body | hyper, bulk
> Fills the bottles at every basin again and again.
344 | Clear Day | Hand Wash Refill 5 L | 19999 | jug herb green

# Health & Baby / Baby | hyper, bulk
> Soft, safe and free of perfume, in the box that lasts a month.
345 | Clear Day | Nappy Month Box 168 Pack | 59999 | box cloud teal | deal tenth
346 | Tinytot | Wipes Month Box 960 Pack | 33999 | box feather sky

# Pets / Dogs & Cats | hyper, bulk
> Complete and balanced, with real meat as the first ingredient. Always put out fresh water too.
347 | Tumbleweed | Big Bag Cat Food 10 kg | 59999 | sack yarn purple
348 | Tumbleweed | Big Bag Dog Food 20 kg | 69999 | sack bone brown
`);
