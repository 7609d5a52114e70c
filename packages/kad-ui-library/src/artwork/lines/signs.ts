// Written by tools/artwork.

export const alertLine = 'm21.73 18-8-14a2 2 0 0 0-3.48 0l-8 14A2 2 0 0 0 4 21h16a2 2 0 0 0 1.73-3M12 9v4m0 4z';
export const tickLine = 'M20 6 9 17l-5-5';
/**
 * The final m0-4z has no length: it shows as a dot only with round or square line caps.
 */
export const infoLine = 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m10 4v-4m0-4z';
