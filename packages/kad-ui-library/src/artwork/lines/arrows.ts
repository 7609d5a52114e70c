// Written by tools/artwork.

export const chevronRightLine = 'm9 18 6-6-6-6';
