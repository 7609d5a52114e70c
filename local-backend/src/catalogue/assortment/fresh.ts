/*
 * Turns one block of text into the fresh, bakery and frozen part of the catalogue. readTable gets
 * the whole literal when the module first loads, and its result is the export, so importers share
 * one value and the text is not parsed again for each of them. Sections follow the aisles, and a
 * product takes its path, wording and shared marks from the heading and > line above it. Some
 * paths have three levels and others two, such as Bakery / Bread, so nothing that reads them
 * should count on a third.
 */
import { readTable } from './table';

/**
 * Each row sold Per Kg carries a "weights" extra, and no other row does, so keep the two together:
 * rump steak is 17999 cents a kilogram with weights 2. The figure after "jhb" is below the normal
 * price, as with beef fillet at 34999 and 32999. Rows of one family share a word, as yoghurts 135
 * to 137 do, while the plain yoghurt at 138 stays out. Headings state their own marks: Steak &
 * Chops has halaal, Sausages & Bacon has none, so check them before moving a row. Numbers 1 to 62,
 * 84 to 88 and 123 to 147 are taken here.
 */
export const fresh = readTable(`
# Fruit & Vegetables / Fruit / Apples & Pears | vegan, gluten-free
> Picked by hand in the mountain orchards and cooled within hours, so they reach you crisp. Keep them in the fridge.
  1 | Little Acre | Royal Apples 1.5 kg | 3499 | produce red-apple red | vital
  2 | Little Acre | Granny Apples 1.5 kg | 3299 | produce green-apple green | vital
 14 | Little Acre | Packham Pears 1.5 kg | 3499 | produce pear lime | vital

# Fruit & Vegetables / Fruit / Citrus | vegan, gluten-free
> Heavy with juice and left on the tree until fully ripe. They keep for a week in the fruit bowl.
  4 | Little Acre | Soft Citrus 2 kg | 3999 | produce tangerine orange | vital
  5 | Little Acre | Lemons 1 kg | 2799 | produce lemon yellow | vital
  6 | Little Acre | Limes 4 Pack | 1999 | punnet lime green | vital

# Fruit & Vegetables / Fruit / Berries & Grapes | vegan, gluten-free
> Picked in the cool of the morning and packed on the farm. Rinse just before eating.
  7 | Vygie Valley | Red Seedless Grapes 500 g | 4499 | punnet grapes purple | was 5499
  8 | Vygie Valley | Strawberries 250 g | 3499 | punnet strawberry red | deal berries
  9 | Vygie Valley | Blueberries 125 g | 3299 | punnet blueberries blue | deal berries
123 | Vygie Valley | Sweet Cherries 250 g | 6999 | punnet cherries red | low

# Fruit & Vegetables / Fruit / Tropical & Summer Fruit | vegan, gluten-free
> Ripened in the sun and chosen for sweetness. Leave at room temperature until it gives a little, then chill.
  3 | Little Acre | Bananas Per Kg | 2499 | stickered bananas yellow | weights 2, vital, deal tenth
 10 | Little Acre | Mango Each | 1799 | stickered mango orange | vital
 11 | Little Acre | Pineapple Each | 2499 | stickered pineapple yellow | vital
 12 | Little Acre | Watermelon Each | 5999 | stickered watermelon red | vital
 13 | Vygie Valley | Yellow Peaches 1 kg | 3999 | produce peach orange | vital
 15 | Little Acre | Kiwi Fruit 4 Pack | 2999 | punnet kiwi-fruit green | vital
 16 | Little Acre | Ripe & Ready Avocados 4 Pack | 4499 | punnet avocado green | vital, deal amount
 17 | Little Acre | Coconut Each | 2999 | stickered coconut brown | gone

# Fruit & Vegetables / Vegetables / Potatoes, Onions & Roots | vegan, gluten-free
> The start of most good suppers: firm, clean and evenly sized. Store somewhere cool and dark.
 19 | Little Acre | Potatoes 2 kg | 3999 | produce potato brown | vital
 20 | Little Acre | Carrots 1 kg | 1699 | produce carrot orange | vital
 21 | Little Acre | Brown Onions 2 kg | 2799 | produce onion brown | vital
 22 | Little Acre | Garlic 3 Pack | 2299 | punnet garlic purple | vital
 31 | Little Acre | Fresh Ginger 200 g | 1999 | punnet ginger-root yellow | vital
 33 | Little Acre | Sweet Potatoes 1 kg | 2699 | produce roasted-sweet-potato purple | vital

# Fruit & Vegetables / Vegetables / Salad | vegan, gluten-free
> Cut at dawn and on the shelf the same day. Keep chilled and dress at the last moment.
 18 | Little Acre | Vine Tomatoes 1 kg | 2999 | produce tomato red | vital
 24 | Little Acre | English Cucumber Each | 1599 | stickered long-cucumber green | vital
 25 | Little Acre | Baby Spinach 200 g | 2199 | bag leafy-green green | vital
 26 | Little Acre | Mixed Peppers 3 Pack | 3299 | punnet bell-pepper green | vital
 34 | Little Acre | Garden Salad 250 g | 2899 | bag green-salad lime | vital, was 3499

# Fruit & Vegetables / Vegetables / Cooking Vegetables | vegan, gluten-free
> From growers we have known for years. Steam, roast or toss in a hot pan with a little oil.
 23 | Little Acre | Broccoli 400 g | 2699 | punnet broccoli green | vital
 27 | Little Acre | Red Chillies 100 g | 1499 | punnet hot-pepper red | vital
 28 | Little Acre | Brinjal Each | 1699 | stickered eggplant purple | vital
 29 | Little Acre | Sweetcorn 4 Pack | 3499 | punnet ear-of-corn yellow | vital
 30 | Little Acre | Brown Mushrooms 250 g | 2999 | punnet brown-mushroom brown | vital
 32 | Little Acre | Sugar Snap Peas 200 g | 3299 | punnet pea-pod green | vital

# Meat, Poultry & Fish / Meat / Steak & Chops | gluten-free, halaal
> Matured for 21 days and cut by our butchers. Bring to room temperature, season well and rest after cooking.
 35 | Oak & Ember | Rump Steak Per Kg | 17999 | tray cut-of-meat red | weights 2, deal tenth
 36 | Oak & Ember | Lamb Loin Chops Per Kg | 21999 | tray chop green | weights 2
124 | Oak & Ember | Sirloin Steak Per Kg | 19999 | tray cut-of-meat gold | weights 3
125 | Oak & Ember | Beef Fillet Per Kg | 34999 | tray cut-of-meat black | weights 1, jhb 32999

# Meat, Poultry & Fish / Meat / Mince & Burgers | halaal
> Ground fresh every morning from whole cuts of beef. Cook within two days, or freeze on the day of delivery.
 39 | Oak & Ember | Beef Burger Patties 4 Pack | 7999 | tray patty orange
126 | Oak & Ember | Lean Beef Mince Per Kg | 11999 | tray mince green | weights 2
127 | Oak & Ember | Venison Mince 500 g | 7499 | tray mince brown | vital, notjhb

# Meat, Poultry & Fish / Meat / Sausages & Bacon
> Made in small batches to the butchery's own recipe. Best over medium coals or in a heavy pan.
 37 | Oak & Ember | Streaky Bacon 200 g | 4499 | tray bacon red | deal fixed
 38 | Oak & Ember | Boerewors Per Kg | 11999 | tray boerewors brown | weights 2
128 | Oak & Ember | Farm Style Wors Per Kg | 10999 | tray boerewors green | weights 1, family wors
129 | Oak & Ember | Chakalaka Wors Per Kg | 11499 | tray boerewors orange | weights 1, family wors
130 | Oak & Ember | Cheese Wors Per Kg | 12499 | tray boerewors yellow | weights 1, family wors

# Meat, Poultry & Fish / Poultry & Fish / Chicken | gluten-free, halaal
> Free-range and grain-fed, with no added brine. Keep chilled and cook right through.
 40 | Morning Field | Chicken Drumsticks Per Kg | 7499 | tray poultry-leg yellow | weights 2
 41 | Morning Field | Whole Chicken Per Kg | 6499 | tray roast-chicken green | weights 2
131 | Morning Field | Chicken Breast Fillets 600 g | 6999 | tray fillet blue | vital, deal tenrand

# Meat, Poultry & Fish / Poultry & Fish / Fish & Seafood
> Responsibly caught and packed at the harbour. Needs no more than butter, lemon and a few minutes.
 42 | Blue Heron | Prawns 800 g | 14999 | flatbox fried-shrimp orange | was 17999
 43 | Blue Heron | Hake Fillets 600 g | 8999 | flatbox fillet sky | vital
 44 | Blue Heron | Salmon Sushi 8 Pieces | 9999 | tray sushi pink

# Milk, Dairy & Eggs / Milk & Eggs / Milk | vegetarian, gluten-free
> From pasture-fed herds in the Midlands, pasteurised and bottled at the dairy. Use within four days of opening.
 45 | Mooi Meadow | Full Cream Fresh Milk 2 L | 3699 | jug glass-of-milk blue | deal fixed
 46 | Mooi Meadow | Low Fat Fresh Milk 2 L | 3699 | jug glass-of-milk green | vital
132 | Mooi Meadow | Long Life Milk 1 L | 1999 | carton glass-of-milk sky | jhb 1899
133 | Mooi Meadow | Lactose Free Milk 1 L | 2799 | carton glass-of-milk purple

# Milk, Dairy & Eggs / Milk & Eggs / Eggs | vegetarian, gluten-free
> Grade 1 eggs from hens that roam outdoors, collected and packed every day.
 47 | Morning Field | Large Eggs 18 Pack | 5999 | eggbox egg orange
134 | Morning Field | Jumbo Free Range Eggs 6 Pack | 2999 | eggbox egg green | vital

# Milk, Dairy & Eggs / Milk & Eggs / Yoghurt & Desserts | vegetarian, gluten-free
> Thick, smooth and slowly made from fresh milk. Lovely with fruit, or straight from the spoon.
 48 | Mooi Meadow | Vanilla Custard 1 L | 3499 | carton custard yellow
135 | Mooi Meadow | Strawberry Yoghurt 1 kg | 4299 | tub strawberry pink | family yoghurt
136 | Mooi Meadow | Peach Yoghurt 1 kg | 4299 | tub peach orange | family yoghurt
137 | Mooi Meadow | Blueberry Yoghurt 1 kg | 4299 | tub blueberries purple | family yoghurt, gone
138 | Mooi Meadow | Double Cream Plain Yoghurt 500 g | 3299 | tub cereal sky | vital, deal tenth

# Milk, Dairy & Eggs / Cheese & Butter | vegetarian, gluten-free
> Churned and matured the slow way at our own creamery. Tastes best half an hour out of the fridge.
 49 | Mooi Meadow | Salted Butter 500 g | 7499 | bar butter gold | deal amount
 50 | Mooi Meadow | Mature Cheddar 400 g | 7999 | bar cheese-wedge navy | was 9499
 51 | Mooi Meadow | Cream Cheese 230 g | 4299 | tub bagel sky
139 | Mooi Meadow | Gouda 400 g | 7499 | bar cheese-wedge red
140 | Mooi Meadow | Feta with Herbs 400 g | 5499 | tub herb green

# Bakery / Bread | vegetarian
> Baked before sunrise from stone-ground flour. Freezes well; warm it in the oven for a fresh crust.
 52 | Highveld Mill | White Bread 700 g | 1899 | loaf bread blue
 53 | Highveld Mill | Baguette Each | 1699 | stickered baguette-bread brown
 54 | Highveld Mill | Bagels 4 Pack | 3299 | produce bagel purple
 55 | Highveld Mill | Rotis 6 Pack | 2999 | bag flatbread orange
 56 | Highveld Mill | Pita Bread 6 Pack | 2799 | bag flatbread green
 57 | Highveld Mill | Butter Croissants 4 Pack | 4499 | punnet croissant gold | deal pair
141 | Highveld Mill | Brown Bread 700 g | 1799 | loaf bread brown | vital
142 | Highveld Mill | Seed Loaf 800 g | 2899 | loaf bread green | vital

# Bakery / Cakes / Cakes & Treats | vegetarian
> Made in our bakery with real butter and free-range eggs. Best on the day, with a pot of tea.
 58 | Highveld Mill | Ring Doughnuts 6 Pack | 3999 | punnet doughnut pink | deal pair
 59 | Highveld Mill | Vanilla Cupcakes 6 Pack | 4999 | punnet cupcake sky
 60 | Highveld Mill | Birthday Cake | 19999 | flatbox birthday-cake pink
 61 | Highveld Mill | Apple Pie | 6499 | flatbox pie green
 62 | Highveld Mill | Waffles 6 Pack | 3999 | flatbox waffle orange

# Frozen / Frozen Food / Ice Cream | vegetarian
> Packed in a cooler bag, so it arrives as cold as it left. Put it straight into the freezer.
 84 | Mooi Meadow | Vanilla Ice Cream 2 L | 6999 | tub ice-cream sky | deal foryou
 85 | Mooi Meadow | Ice Cream Cones 6 Pack | 5999 | flatbox soft-ice-cream pink
143 | Mooi Meadow | Chocolate Ice Cream 2 L | 6999 | tub chocolate-bar brown | deal treat

# Frozen / Frozen Food / Ice | vegan, gluten-free
> Clear cubes of filtered water, for cool boxes and tall glasses. Put it straight into the freezer.
 88 | Homely | Party Ice 2 kg | 1999 | bag ice sky

# Frozen / Frozen Food / Ready Meals
> From freezer to table in under 25 minutes, for the evenings when nobody feels like cooking.
 86 | Tafel & Thyme | Margherita Pizza 400 g | 5499 | flatbox pizza red
 87 | Blue Heron | Chicken Dumplings 300 g | 5999 | bag dumpling teal
144 | Casa Lenzi | Pepperoni Pizza 420 g | 6499 | flatbox pizza black | was 7999

# Frozen / Frozen Food / Frozen Vegetables | vegan, gluten-free
> Frozen within hours of the harvest, which keeps the taste and the goodness in. Cook from frozen.
145 | Little Acre | Garden Peas 1 kg | 4299 | bag pea-pod green | vital
146 | Little Acre | Cut Corn 1 kg | 4499 | bag ear-of-corn yellow | vital
147 | Little Acre | Oven Chips 1 kg | 3999 | bag french-fries blue
`);
