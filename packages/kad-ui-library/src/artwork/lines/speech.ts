// Written by tools/artwork.

export const microphoneCapsuleLine = 'M9 5a3 3 0 0 1 6 0v7a3 3 0 0 1-6 0z';
/**
 * Its radius of 7 leaves 4 units around the capsule's 3.
 */
export const microphoneHolderLine = 'M19 10v2a7 7 0 0 1-14 0v-2';
