// Written by tools/artwork.

export const cameraAddLine =
  'M14 5h-4L7.5 8H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-7m-7 2a3 3 0 1 1-6 0 3 3 0 0 1 6 0m1-8h6m-3-3v6';
/**
 * The picture behind stays open, from 4, 8 round to 16, 20, because the front one would cover the
 * rest.
 */
export const imagesLine =
  'm22 11-1.3-1.3a2.4 2.4 0 0 0-3.4 0L11 16M4 8a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2M12 7a1 1 0 1 0 2 0 1 1 0 1 0-2 0m-2-5h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2';
