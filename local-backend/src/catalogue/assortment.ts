/**
 * What the shop sells: picture | name | brand | price in cents | more.
 * More: `kg` weighed, `was N` on promotion from N cents, `deal X`, `hyper` comes with the one-day delivery,
 * `gone` out of stock, `alcohol`, `vital`. Brands are invented.
 */
export const assortment = `
# Fruit & Vegetables / Fruit
red-apple|Royal Apples 1.5 kg|Little Acre|3499|vital
green-apple|Granny Apples 1.5 kg|Little Acre|3299|vital
banana|Bananas Per Kg|Little Acre|2499|kg vital deal tenth
tangerine|Soft Citrus 2 kg|Little Acre|3999|vital
lemon|Lemons 1 kg|Little Acre|2799|vital
lime|Limes 4 Pack|Little Acre|1999|vital
grapes|Red Seedless Grapes 500 g|Vygie Valley|4499|was 5499
strawberry|Strawberries 250 g|Vygie Valley|3499|deal berries
blueberries|Blueberries 125 g|Vygie Valley|3299|deal berries
mango|Mango Each|Little Acre|1799|vital
pineapple|Pineapple Each|Little Acre|2499|vital
watermelon|Watermelon Each|Little Acre|5999|vital
peach|Yellow Peaches 1 kg|Vygie Valley|3999|vital
pear|Packham Pears 1.5 kg|Little Acre|3499|vital
kiwi-fruit|Kiwi Fruit 4 Pack|Little Acre|2999|vital
avocado|Ripe & Ready Avocados 4 Pack|Little Acre|4499|vital deal amount
coconut|Coconut Each|Little Acre|2999|gone
# Fruit & Vegetables / Vegetables
tomato|Vine Tomatoes 1 kg|Little Acre|2999|vital
potato|Potatoes 2 kg|Little Acre|3999|vital
carrot|Carrots 1 kg|Little Acre|1699|vital
onion|Brown Onions 2 kg|Little Acre|2799|vital
garlic|Garlic 3 Pack|Little Acre|2299|vital
broccoli|Broccoli 400 g|Little Acre|2699|vital
cucumber|English Cucumber Each|Little Acre|1599|vital
leafy-green|Baby Spinach 200 g|Little Acre|2199|vital
bell-pepper|Mixed Peppers 3 Pack|Little Acre|3299|vital
hot-pepper|Red Chillies 100 g|Little Acre|1499|vital
eggplant|Brinjal Each|Little Acre|1699|vital
ear-of-corn|Sweetcorn 4 Pack|Little Acre|3499|vital
brown-mushroom|Brown Mushrooms 250 g|Little Acre|2999|vital
ginger-root|Fresh Ginger 200 g|Little Acre|1999|vital
pea-pod|Sugar Snap Peas 200 g|Little Acre|3299|vital
roasted-sweet-potato|Sweet Potatoes 1 kg|Little Acre|2699|vital
green-salad|Garden Salad 250 g|Little Acre|2899|vital was 3499
# Meat, Poultry & Fish / Meat
cut-of-meat|Rump Steak Per Kg|Oak & Ember|17999|kg deal tenth
meat-on-bone|Lamb Loin Chops Per Kg|Oak & Ember|21999|kg
bacon|Streaky Bacon 200 g|Oak & Ember|4499|deal fixed
hot-dog|Boerewors Per Kg|Oak & Ember|11999|kg
hamburger|Beef Burger Patties 4 Pack|Oak & Ember|7999|
# Meat, Poultry & Fish / Poultry & Fish
poultry-leg|Chicken Drumsticks Per Kg|Morning Field|7499|kg
chicken|Whole Chicken Per Kg|Morning Field|6499|kg
shrimp|Prawns 800 g|Blue Heron|14999|was 17999
fish|Hake Fillets 600 g|Blue Heron|8999|vital
sushi|Salmon Sushi 8 Pieces|Blue Heron|9999|
# Milk, Dairy & Eggs / Milk & Eggs
glass-of-milk|Full Cream Fresh Milk 2 L|Mooi Meadow|3699|deal fixed
cow-face|Low Fat Fresh Milk 2 L|Mooi Meadow|3699|vital
egg|Large Eggs 18 Pack|Morning Field|5999|
custard|Vanilla Custard 1 L|Mooi Meadow|3499|
# Milk, Dairy & Eggs / Cheese & Butter
butter|Salted Butter 500 g|Mooi Meadow|7499|deal amount
cheese-wedge|Mature Cheddar 400 g|Mooi Meadow|7999|was 9499
fondue|Cream Cheese 230 g|Mooi Meadow|4299|
# Bakery / Bread
bread|White Bread 700 g|Highveld Mill|1899|
baguette-bread|Baguette Each|Highveld Mill|1699|
bagel|Bagels 4 Pack|Highveld Mill|3299|
flatbread|Rotis 6 Pack|Highveld Mill|2999|
stuffed-flatbread|Pita Bread 6 Pack|Highveld Mill|2799|
croissant|Butter Croissants 4 Pack|Highveld Mill|4499|deal pair
# Bakery / Cakes
doughnut|Ring Doughnuts 6 Pack|Highveld Mill|3999|deal pair
cupcake|Vanilla Cupcakes 6 Pack|Highveld Mill|4999|
birthday-cake|Birthday Cake|Highveld Mill|19999|
pie|Apple Pie|Highveld Mill|6499|
waffle|Waffles 6 Pack|Highveld Mill|3999|
# Food Cupboard / Rice, Pasta & Cans
cooked-rice|Long Grain Rice 2 kg|Highveld Mill|4499|
spaghetti|Spaghetti 500 g|Tafel & Thyme|1999|
canned-food|Baked Beans 410 g|Tafel & Thyme|1599|
beans|Red Kidney Beans 400 g|Tafel & Thyme|1799|vital
jar|Tomato Relish 340 g|Tafel & Thyme|3499|
olive|Olive Oil 750 ml|Tafel & Thyme|12999|was 15999
salt|Sea Salt 500 g|Tafel & Thyme|1499|
sheaf-of-rice|Rolled Oats 1 kg|Highveld Mill|3999|vital
# Food Cupboard / Spreads & Breakfast
honey-pot|Fynbos Honey 500 g|Vygie Valley|8499|
peanuts|Peanut Butter 400 g|Tafel & Thyme|4299|deal fixed
pancakes|Pancake Mix 500 g|Highveld Mill|2999|
bowl-with-spoon|Corn Flakes 500 g|Highveld Mill|4499|
# Snacks & Sweets / Sweets
chocolate-bar|Milk Chocolate 150 g|Kettle & Clove|3299|deal pair
candy|Fruit Sweets 125 g|Kettle & Clove|1899|
lollipop|Lollipops 10 Pack|Kettle & Clove|2499|
cookie|Choc Chip Cookies 200 g|Kettle & Clove|2799|deal tenth
# Snacks & Sweets / Snacks
popcorn|Butter Popcorn 90 g|Kettle & Clove|1599|
pretzel|Salted Pretzels 150 g|Kettle & Clove|2299|
french-fries|Potato Sticks 120 g|Kettle & Clove|1999|
chestnut|Mixed Nuts 300 g|Kettle & Clove|8999|deal foryou
rice-cracker|Rice Crackers 100 g|Kettle & Clove|2199|vital
# Frozen / Frozen Food
ice-cream|Vanilla Ice Cream 2 L|Mooi Meadow|6999|deal foryou
soft-ice-cream|Ice Cream Cones 6 Pack|Mooi Meadow|5999|
pizza|Margherita Pizza 400 g|Tafel & Thyme|5499|
dumpling|Chicken Dumplings 300 g|Blue Heron|5999|
ice|Party Ice 2 kg|Homely|1999|
# Drinks / Cold Drinks
cup-with-straw|Cola 2 L|Karoo Springs|2299|deal tenth
beverage-box|Orange Juice 1 L|Karoo Springs|2999|
tropical-drink|Tropical Juice 2 L|Karoo Springs|3999|
droplet|Still Water 5 L|Karoo Springs|2499|
bubble-tea|Iced Tea Peach 1.5 L|Karoo Springs|2599|
# Drinks / Coffee & Tea
hot-beverage|Ground Coffee 250 g|Kettle & Clove|8999|was 10999
teacup-without-handle|Rooibos Tea 80 Bags|Kettle & Clove|3999|deal foryou
mate|Green Tea 40 Bags|Kettle & Clove|4499|vital
# Drinks / Wine & Beer
wine-glass|Chenin Blanc 750 ml|Stone Weir|7999|alcohol
bottle-with-popping-cork|Sparkling Brut 750 ml|Stone Weir|14999|alcohol
beer-mug|Lager 6 Pack|Stone Weir|9499|alcohol
# Household / Cleaning
soap|Dish Soap 750 ml|Homely|3499|deal amount
sponge|Scouring Sponges 5 Pack|Homely|1999|
bubbles|Washing Liquid 2 L|Homely|11999|was 14999
roll-of-paper|Toilet Paper 18 Rolls|Homely|12999|deal tenth
broom|Broom|Homely|7999|hyper
bucket|Bucket 10 L|Homely|5999|hyper
# Household / Home
light-bulb|LED Bulbs 2 Pack|Homely|5999|hyper
battery|AA Batteries 8 Pack|Homely|9999|hyper
candle|Candles 6 Pack|Homely|2999|
cooking|Non-Stick Frying Pan 28 cm|Homely|29999|hyper was 39999
teapot|Glass Teapot 1 L|Homely|24999|hyper
chair|Camping Chair|Homely|39999|hyper deal tenth
television|LED Television 43 Inch|Homely|499900|hyper
# Health & Baby / Health & Beauty
toothbrush|Toothbrushes 2 Pack|Clear Day|3999|
lotion-bottle|Body Lotion 400 ml|Clear Day|5999|deal foryou
razor|Razors 5 Pack|Clear Day|6999|
adhesive-bandage|Plasters 40 Pack|Clear Day|3499|
pill|Vitamin C 30 Tablets|Clear Day|5999|vital
# Health & Baby / Baby
baby-bottle|Baby Bottle 250 ml|Clear Day|8999|
baby|Nappies Size 4 60 Pack|Clear Day|24999|deal amount
# Pets / Dogs & Cats
dog-face|Dog Food 8 kg|Tumbleweed|32999|hyper
cat-face|Cat Food 2 kg|Tumbleweed|15999|
bone|Dog Treats 500 g|Tumbleweed|5999|
`;
