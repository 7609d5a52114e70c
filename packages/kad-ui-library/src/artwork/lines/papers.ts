// Written by tools/artwork.

export const fileLine =
  'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2Zm8-20v5a1 1 0 0 0 1 1h5';
/**
 * After z the pen is back at 12.5, 6, the top of the fold that v16 draws.
 */
export const leafletLine = 'M12.5 6 3 3.5v16l9.5 2.5 9.5-2.5v-16zm0 0v16';
/**
 * Three lines on each page, mirrored about leafletLine's fold at x 12.5.
 */
export const leafletTextLine = 'm6 8.2 3.5.9M6 11.7l3.5.9M6 15.2l3.5.9M19 8.2l-3.5.9m3.5 2.6-3.5.9m3.5 2.6-3.5.9';
