/*
 * Builds the records for the household, health, baby and pet aisles from one block of text, a
 * single time, when the module is loaded. `readTable` goes through the text from top to bottom,
 * and a row takes its categories and its description from the heading and the `>` line last read
 * above it, so the place of a row in the text is data too. The number in front goes into the id,
 * picture, barcode and article number, so it has to be unique across all the tables, not just
 * here. Elsewhere products are looked up by brand plus full label.
 */
import { readTable } from './table';

/**
 * Row 102 reads `11999` and `was 14999`, so `price` becomes 14999 and `promotionPrice` 11999; its
 * barcode is 600918800102 plus the check digit 5. Only the last number and unit of a label are its
 * size: "Sunscreen SPF 50 200 ml" keeps "SPF 50" in the title. Without `hyper`, a row here gets
 * sixty-minute delivery. Cells split at a bar with a space on both sides, traits at a comma and a
 * space: `hyper,was 39999` would be one trait that matches nothing. Rows have to follow their `>`
 * line, because the description is copied when the row is read.
 */
export const household = readTable(`
# Household / Cleaning / Kitchen & Floors
> Tough on grease and grime, and made for daily use. Keep out of the reach of children.
100 | Homely | Dish Soap 750 ml | 3499 | bottle lemon lime | deal amount
101 | Homely | Scouring Sponges 5 Pack | 1999 | bag sponge yellow
104 | Homely | Broom | 7999 | stickered broom brown | hyper
105 | Homely | Bucket 10 L | 5999 | stickered bucket blue | hyper
284 | Homely | All Purpose Cleaner 750 ml | 3299 | pump sparkles sky
285 | Homely | Thick Bleach 750 ml | 2799 | pump droplet blue

# Household / Cleaning / Laundry
> Leaves the washing clean, soft and fresh, even on a cold cycle.
102 | Homely | Washing Liquid 2 L | 11999 | jug bubbles purple | was 14999
286 | Homely | Washing Powder 2 kg | 7999 | box t-shirt blue
287 | Homely | Fabric Softener 2 L | 5999 | jug tulip pink

# Household / Cleaning / Paper & Bags
> Strong where it matters, and made from responsibly sourced materials.
103 | Homely | Toilet Paper 18 Rolls | 12999 | sack roll-of-paper sky | deal tenth
288 | Homely | Refuse Bags 20 Pack | 3999 | flatbox wastebasket black

# Household / Home / Braai & Outdoors
> For long evenings around the fire. Use outdoors only, and store somewhere dry.
289 | Oak & Ember | Charcoal 4 kg | 5999 | sack fire black | family charcoal
290 | Oak & Ember | Charcoal 8 kg | 10999 | sack fire red | family charcoal
291 | Oak & Ember | Firelighters 24 Pack | 2499 | flatbox fire orange
292 | Oak & Ember | Hardwood Braai Logs 7 kg | 6999 | sack wood green
111 | Homely | Camping Chair | 39999 | loose camping-chair green | hyper, deal tenth
293 | Homely | Dome Tent for Four | 129999 | flatbox tent orange | hyper

# Household / Home / Kitchenware
> Well made, easy to clean and guaranteed for two years.
109 | Homely | Non-Stick Frying Pan 28 cm | 29999 | flatbox cooking red | hyper, was 39999
110 | Homely | Glass Teapot 1 L | 24999 | box teapot sky | hyper
294 | Homely | Chef's Knife 20 cm | 19999 | box kitchen-knife navy | hyper, adults

# Household / Home / Electrical & Lighting
> Ready for work, play and the next power cut. Guaranteed for a year.
106 | Homely | LED Bulbs 2 Pack | 5999 | box light-bulb yellow | hyper
107 | Homely | AA Batteries 8 Pack | 9999 | box battery black | hyper
108 | Homely | Candles 6 Pack | 2999 | box candle navy
112 | Homely | LED Television 43 Inch | 499900 | loose flat-screen black | hyper, licence
295 | Homely | Rechargeable Torch | 24999 | box flashlight green | hyper
296 | Homely | Wireless Headphones | 89999 | box headphone purple | hyper, was 109999, nobackup

# Health & Baby / Health & Beauty / Bath & Body
> Gentle enough for every day and kind to sensitive skin. Never tested on animals.
114 | Clear Day | Body Lotion 400 ml | 5999 | pump coconut teal | deal foryou
115 | Clear Day | Razors 5 Pack | 6999 | box razor navy
297 | Clear Day | Aloe Hand Wash 300 ml | 3299 | pump herb green
298 | Clear Day | Daily Shampoo 400 ml | 5499 | pump hibiscus pink
299 | Clear Day | Sunscreen SPF 50 200 ml | 12999 | pump sun orange | was 15999

# Health & Baby / Health & Beauty / Oral Care
> Two minutes, twice a day, for clean teeth and healthy gums.
113 | Clear Day | Toothbrushes 2 Pack | 3999 | box toothbrush sky
300 | Clear Day | Fresh Mint Toothpaste 100 ml | 2499 | bar tooth teal
301 | Clear Day | Mouthwash 500 ml | 5999 | bottle herb teal

# Health & Baby / Health & Beauty / Vitamins & First Aid
> For the bathroom cabinet. Read the label, and ask your pharmacist if you are unsure.
116 | Clear Day | Plasters 40 Pack | 3499 | flatbox adhesive-bandage red
117 | Clear Day | Vitamin C 30 Tablets | 5999 | pills tangerine orange | vital
302 | Clear Day | Daily Multivitamin 60 Tablets | 11999 | pills sun green | vital
303 | Clear Day | Magnesium 60 Tablets | 9999 | pills crescent-moon navy

# Health & Baby / Baby
> Soft, safe and free of perfume, from the first day on.
118 | Clear Day | Baby Bottle 250 ml | 8999 | box baby-bottle sky
119 | Clear Day | Nappies Size 4 60 Pack | 24999 | sack cloud teal | deal amount
304 | Tinytot | Sensitive Wipes 80 Pack | 3499 | bar feather sky
305 | Tinytot | Apple & Pear Purée 110 g | 1599 | pouch pear lime
306 | Tinytot | Bedtime Bath 500 ml | 5999 | pump crescent-moon purple

# Pets / Dogs & Cats
> Complete and balanced, with real meat as the first ingredient. Always put out fresh water too.
120 | Tumbleweed | Dog Food 8 kg | 32999 | sack bone red | hyper
121 | Tumbleweed | Cat Food 2 kg | 15999 | sack yarn purple
122 | Tumbleweed | Dog Treats 500 g | 5999 | pouch bone orange
307 | Tumbleweed | Beef Chunks in Gravy 400 g | 2499 | can cut-of-meat brown
308 | Tumbleweed | Clumping Cat Litter 5 kg | 8999 | sack paw-prints sky
`);
