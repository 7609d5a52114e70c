/**
 * Defines one pair of theme names and exports it twice, as value and type, for the header and the
 * search box.
 */
const theme = { Dark: 'Dark', Light: 'Light' } as const;
type Theme = (typeof theme)[keyof typeof theme];

export const SearchHeaderTheme = theme;
export type SearchHeaderTheme = Theme;
export const SearchInputTheme = theme;
export type SearchInputTheme = Theme;
