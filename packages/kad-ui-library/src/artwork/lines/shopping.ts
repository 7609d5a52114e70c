// Written by tools/artwork.

export const houseLine =
  'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8M3 10a2 2 0 0 1 .7-1.53l7-6a2 2 0 0 1 2.6 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2Z';
/**
 * The handle meets the rim at 16.66, 16.66: 5.66 both ways from the centre 11, 11 makes the radius
 * of 8.
 */
export const magnifierLine = 'm21 21-4.34-4.34M3 11a8 8 0 1 0 16 0 8 8 0 1 0-16 0';
/**
 * The plus is centred on the glass, at 11, 11.
 */
export const zoomInLine = 'M3 11a8 8 0 1 0 16 0 8 8 0 1 0-16 0m18 10-4.35-4.35M11 8v6m-3-3h6';
/**
 * The rim lies at y 11; the handles rise from it to 4 and the ribs fall to 20.
 */
export const basketLine =
  'm15 11-1 9m5-9-4-7M2 11h20M3.5 11l1.6 7.4a2 2 0 0 0 2 1.6h9.8a2 2 0 0 0 2-1.6l1.7-7.4M5 11l4-7m0 7 1 9';
export const heartLine =
  'M2 9.5a5.5 5.5 0 0 1 9.6-3.68.56.56 0 0 0 .8 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.5 5.31a2 2 0 0 1-3 .02L5 15c-1.5-1.5-3-3.2-3-5.5';
