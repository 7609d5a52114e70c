import { type ColourName, colours } from './colours';

const SHAPES = [
  'jug',
  'bottle',
  'sauce',
  'wine',
  'pump',
  'jar',
  'pills',
  'can',
  'tin',
  'drinkcan',
  'multipack',
  'tub',
  'box',
  'flatbox',
  'carton',
  'bag',
  'pouch',
  'sack',
  'bar',
  'loaf',
  'eggbox',
  'produce',
  'punnet',
  'tray',
  'loose',
  'stickered',
  'card',
] as const;

/** What a product's picture is made from, besides its brand and name. */
export interface Look {
  shape: (typeof SHAPES)[number];
  /** A name of the emoji set, or of `ownMotifs`. */
  motif: string;
  colour: ColourName;
  /** Without what nobody could see on a small picture: the brand's mark, the pattern and the size. */
  isSmall?: boolean;
}

const isColour = (name: string): name is ColourName => Object.hasOwn(colours, name);

/** "carton tangerine orange" */
export function lookFrom(words: string): Look {
  const [shapeName, motif = '', colour = ''] = words.split(' ');
  const shape = SHAPES.find((each) => each === shapeName);
  if (!shape || !isColour(colour)) throw new Error(`"${words}" is not a shape, a motif and a colour`);
  return { shape, motif, colour };
}
