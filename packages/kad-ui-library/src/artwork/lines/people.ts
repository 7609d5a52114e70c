// Written by tools/artwork.

export const userLine = 'M7 8a5 5 0 1 0 10 0A5 5 0 1 0 7 8m13 13a8 8 0 0 0-16 0';
/**
 * The shoulders end on the ring itself: 17.93, 20.06 is 10 from the centre 12, 12.
 */
export const userInRingLine =
  'M17.93 20.06a6 6 0 0 0-11.86 0M8 11a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-6 1a10 10 0 1 0 20 0 10 10 0 1 0-20 0';
/**
 * Four diagonal spokes run from the outer ring, radius 10, to the inner one, radius 4.
 */
export const lifebuoyLine =
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m2.93-7.07 4.24 4.24m5.66 0 4.24-4.24m-4.24 9.9 4.24 4.24m-9.9-4.24-4.24 4.24M8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0';
