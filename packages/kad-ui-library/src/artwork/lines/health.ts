// Written by tools/artwork.

export const pillLine = 'm10.5 20.5 10-10a4.95 4.95 0 1 0-7-7l-10 10a4.95 4.95 0 1 0 7 7m-2-12 7 7';
/**
 * The closing Z draws the straight right edge, from y 6 down to 13.
 */
export const shieldLine =
  'M20 13c0 5-3.5 7.5-7.66 8.95a1 1 0 0 1-.67-.01C7.5 20.5 4 18 4 13V6a1 1 0 0 1 1-1c2 0 4.5-1.2 6.24-2.72a1.2 1.2 0 0 1 1.52 0C14.51 3.81 17 5 19 5a1 1 0 0 1 1 1Z';
/**
 * One open stroke: over the sheet, around the curl at its foot and back along the roll.
 */
export const scriptLine = 'M19 17V5a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v13a3 3 0 0 0 6 0v-1h11v1a3 3 0 0 1-3 3H8';
