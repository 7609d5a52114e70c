/**
 * Holds the palette that labels and brands share, with the types that let a colour be named by its
 * key.
 */
export const WHITE = '#fff';
export const PAPER = '#fbf6ea';

/**
 * `onMain` is for lettering on `main`. White suits most of them, while yellow, gold and lime are
 * too light for it and pass a dark tone.
 */
const colour = (main: string, dark: string, pale: string, onMain = WHITE) => ({ main, dark, pale, onMain });

/**
 * `lookFrom` accepts exactly these keys.
 */
export const colours = {
  red: colour('#d42a2f', '#8f151c', '#fde3dd'),
  orange: colour('#ee7615', '#9c4106', '#ffe9cf'),
  yellow: colour('#fbc920', '#8a5200', '#fff4c7', '#4a2b00'),
  gold: colour('#dca53a', '#6f4a10', '#faefd2', '#3d2704'),
  lime: colour('#a4cb39', '#3f6b16', '#f0f8d3', '#1f3d08'),
  green: colour('#2c9147', '#165a2b', '#dff2da'),
  teal: colour('#148181', '#175656', '#def4f5'),
  sky: colour('#3aa5dd', '#135c8f', '#e0f3fd'),
  blue: colour('#1c62bd', '#103a78', '#deebfc'),
  navy: colour('#1d2f63', '#101b3d', '#dfe5f5'),
  purple: colour('#6d3a9c', '#41205f', '#eee2f8'),
  pink: colour('#e55a8f', '#9a2152', '#fde4ee'),
  brown: colour('#7d4a2a', '#4a2914', '#f4e4d0'),
  black: colour('#2b2a2e', '#161518', '#ece8e2'),
};

export type ColourName = keyof typeof colours;
export type Colour = (typeof colours)[ColourName];
