/*
 * Holds the look of the invented brands and draws their logos as SVG strings. A brand's name leads
 * to its record, which chooses the shape of the plaque, the lettering and the colours; a name
 * without a record gets a common style. The plaque is drawn first and the name over it, both
 * around the origin, and the result is then scaled and moved to where the caller wants it. The
 * label code also reads the ground, pattern and face from the same record.
 */
import { PAPER, WHITE } from './colours';
import { type Face, type Style, text } from './lettering';
import { box, ellipse, line, outlineOf, path, placed, rect } from './svg';

export interface Brand {
  /**
   * Fills the plaque. The ground of a label takes the product's own colour instead, so two
   * products of one brand can differ while their logos match.
   */
  colour: string;
  /**
   * The colour of the lettering, and on a frame also of the thin line inside its edge, so it must
   * stand out against `colour`.
   */
  ink: string;
  /**
   * Tied to the keys of `plaques`, so a shape has to be added there before a brand can name it.
   */
  plaque: keyof typeof plaques;
  face: Face;
  /**
   * Also widens the spacing between the letters; see `inBrandLettering`.
   */
  isInCapitals?: boolean;
  /** What its labels are printed on: the product's colour, or paper with that colour as an accent. */
  ground: 'colour' | 'paper' | 'dark';
  /**
   * Left out, the label's ground stays plain. Small pictures leave it out in any case.
   */
  pattern?: 'rays' | 'dots' | 'stripes';
  /** Stands above the name in the wordmark. */
  emblem: string;
}

/** Each is 200 wide, around the origin. */
const plaques = {
  // The rim is a full shape underneath, and the fill is inset by 3 on each side: 194 by 50 on 200
  // by 56. The corner radius shrinks by 3 too, from 28 to 25, which keeps the rim even around the
  // ends.
  pill: (fill: string, rim: string) => rect(box(-100, -28, 200, 56), rim, 28) + rect(box(-97, -25, 194, 50), fill, 25),
  oval: (fill: string, rim: string) => ellipse(0, 0, 104, 35, rim) + ellipse(0, 0, 100, 31, fill),
  // The stroke goes down before the fill. Half of its 5 units lies inside the outline and is
  // covered, so about 2.5 show as the rim. The 9-unit notches at both ends make the ribbon's
  // tails.
  ribbon: (fill: string, rim: string) => {
    const outline = 'M-104-24H104L95 0l9 24H-104l9-24z';
    return line(outline, rim, 5) + path(outline, fill);
  },
  // Only two opposite corners are rounded, top left and bottom right. As with the ribbon, the fill
  // hides the inner half of the stroke.
  leaf: (fill: string, rim: string) => {
    const outline = 'M-70-27H100V-3q0 30-30 30H-100V3q0-30 30-30z';
    return line(outline, rim, 5) + path(outline, fill);
  },
  frame: (fill: string, rim: string) =>
    rect(box(-102, -28, 204, 56), fill, 3) + line(outlineOf(box(-96, -22, 192, 44)), rim, 1.8),
};

/**
 * A map rather than a plain object, so that a name such as "constructor" finds nothing instead of
 * an inherited property. `satisfies` checks each record against `Brand` before the entries are
 * taken.
 */
const brands = new Map<string, Brand>(
  Object.entries({
    'Little Acre': {
      colour: '#256f35',
      ink: WHITE,
      plaque: 'leaf',
      face: 'heavy',
      ground: 'paper',
      emblem: 'seedling',
    },
    'Vygie Valley': {
      colour: '#a81e62',
      ink: WHITE,
      plaque: 'oval',
      face: 'lightItalic',
      ground: 'paper',
      emblem: 'hibiscus',
    },
    'Oak & Ember': {
      colour: '#221d1b',
      ink: '#f3b85a',
      plaque: 'frame',
      face: 'bold',
      isInCapitals: true,
      ground: 'dark',
      emblem: 'fire',
    },
    'Morning Field': {
      colour: '#ffd23c',
      ink: '#6b2d0b',
      plaque: 'oval',
      face: 'heavy',
      ground: 'colour',
      pattern: 'rays',
      emblem: 'sun',
    },
    'Blue Heron': {
      colour: '#0f3566',
      ink: WHITE,
      plaque: 'ribbon',
      face: 'bold',
      isInCapitals: true,
      ground: 'colour',
      emblem: 'feather',
    },
    'Mooi Meadow': {
      colour: '#12468f',
      ink: WHITE,
      plaque: 'oval',
      face: 'italic',
      ground: 'colour',
      emblem: 'blossom',
    },
    'Highveld Mill': {
      colour: '#a3241d',
      ink: PAPER,
      plaque: 'ribbon',
      face: 'heavy',
      ground: 'paper',
      emblem: 'sheaf-of-rice',
    },
    'Tafel & Thyme': {
      colour: '#234a35',
      ink: PAPER,
      plaque: 'frame',
      face: 'lightItalic',
      ground: 'colour',
      emblem: 'herb',
    },
    'Kettle & Clove': {
      colour: '#3b2117',
      ink: '#f1cf8c',
      plaque: 'pill',
      face: 'lightItalic',
      ground: 'colour',
      pattern: 'stripes',
      emblem: 'teapot',
    },
    'Karoo Springs': {
      colour: '#0c6f9e',
      ink: WHITE,
      plaque: 'leaf',
      face: 'italic',
      ground: 'colour',
      emblem: 'droplet',
    },
    'Stone Weir': {
      colour: '#2c2a29',
      ink: '#e3c27c',
      plaque: 'frame',
      face: 'semiBold',
      isInCapitals: true,
      ground: 'paper',
      emblem: 'grapes',
    },
    Homely: {
      colour: '#d92546',
      ink: WHITE,
      plaque: 'pill',
      face: 'italic',
      ground: 'colour',
      pattern: 'rays',
      emblem: 'sparkles',
    },
    'Clear Day': { colour: '#0b8578', ink: WHITE, plaque: 'pill', face: 'semiBold', ground: 'paper', emblem: 'sun' },
    Tumbleweed: {
      colour: '#f6a81c',
      ink: '#3d2208',
      plaque: 'ribbon',
      face: 'heavy',
      ground: 'colour',
      pattern: 'dots',
      emblem: 'paw-prints',
    },
    'Casa Lenzi': {
      colour: '#c81f26',
      ink: WHITE,
      plaque: 'oval',
      face: 'italic',
      ground: 'colour',
      pattern: 'stripes',
      emblem: 'olive',
    },
    'Spice Dhow': {
      colour: '#5b1630',
      ink: '#ffc94d',
      plaque: 'ribbon',
      face: 'heavy',
      isInCapitals: true,
      ground: 'colour',
      pattern: 'dots',
      emblem: 'sailboat',
    },
    'Early Ibis': {
      colour: '#b8321a',
      ink: WHITE,
      plaque: 'leaf',
      face: 'italic',
      ground: 'colour',
      pattern: 'rays',
      emblem: 'sun',
    },
    'Plain & Good': { colour: '#26358c', ink: WHITE, plaque: 'pill', face: 'bold', ground: 'paper', emblem: 'star' },
    Fizzwick: {
      colour: '#ffe033',
      ink: '#c4141f',
      plaque: 'oval',
      face: 'italic',
      ground: 'colour',
      pattern: 'dots',
      emblem: 'bubbles',
    },
    'Crinkle Creek': {
      colour: '#ffd21f',
      ink: '#8f151c',
      plaque: 'ribbon',
      face: 'italic',
      ground: 'colour',
      pattern: 'rays',
      emblem: 'potato',
    },
    Tinytot: {
      colour: '#6f5bc4',
      ink: WHITE,
      plaque: 'pill',
      face: 'heavy',
      ground: 'paper',
      pattern: 'dots',
      emblem: 'balloon',
    },
    Veldfone: {
      colour: '#165a2b',
      ink: WHITE,
      plaque: 'leaf',
      face: 'heavy',
      ground: 'colour',
      emblem: 'mobile-phone',
    },
    'Sunbird Mobile': {
      colour: '#9c4106',
      ink: WHITE,
      plaque: 'oval',
      face: 'italic',
      ground: 'colour',
      emblem: 'bird',
    },
    Reelhouse: {
      colour: '#221d1b',
      ink: WHITE,
      plaque: 'frame',
      face: 'bold',
      ground: 'colour',
      emblem: 'clapper-board',
    },
    'Pixel Pier': {
      colour: '#41205f',
      ink: '#ffe033',
      plaque: 'pill',
      face: 'heavy',
      ground: 'colour',
      emblem: 'video-game',
    },
    'Long Road': {
      colour: '#101b3d',
      ink: PAPER,
      plaque: 'ribbon',
      face: 'lightItalic',
      ground: 'colour',
      emblem: 'luggage',
    },
  } satisfies Record<string, Brand>),
);

/**
 * For names that have no record. Only the style is shared: `logo` still prints the name it was
 * given.
 */
const HOUSE_STYLE: Brand = {
  colour: '#148181',
  ink: WHITE,
  plaque: 'pill',
  face: 'heavy',
  ground: 'colour',
  emblem: 'star',
};

export const brandNamed = (name: string) => brands.get(name) ?? HOUSE_STYLE;

export function inBrandLettering(
  brand: Brand,
  words: string,
  x: number,
  y: number,
  fit: Pick<Style, 'size' | 'maxWidth'>,
): string {
  // Capitals are made before `text` measures the words, so `maxWidth` applies to what is really
  // drawn. The brand's face, ink and spacing come after `fit`. Spacing is a share of the size: at
  // 34, capitals get 1.7 units more between letters and other names 0.68 less.
  const { ink, face, isInCapitals } = brand;
  return text(isInCapitals ? words.toUpperCase() : words, x, y, {
    ...fit,
    face,
    fill: ink,
    spacing: isInCapitals ? 0.05 : -0.02,
  });
}

/** The name on the brand's plaque, centred on the point; it is about a third as high as wide. */
export function logo(name: string, x: number, y: number, width: number): string {
  // 208 is the span of the oval, from -104 to 104, so a width of 104 gives a scale of 0.5. The
  // name may take 168 units, which keeps it clear of the plaque's ends; a longer one is set
  // smaller. A frame's rim lies on the fill and takes the ink, while the others are edged in
  // white.
  const brand = brandNamed(name);
  const { plaque, colour, ink } = brand;
  return placed(
    x,
    y,
    width / 208,
    plaques[plaque](colour, plaque === 'frame' ? ink : WHITE) +
      inBrandLettering(brand, name, 0, 0, { size: 34, maxWidth: 168 }),
  );
}
