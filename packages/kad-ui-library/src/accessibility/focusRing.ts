import { theme } from '../theme';

/** The ring around the field that takes the typing; browsers draw the same around a control reached by keyboard. */
export const focusRing = {
  outlineStyle: 'solid',
  outlineWidth: 2,
  outlineColor: theme.colors.brindleDark,
} as const;
