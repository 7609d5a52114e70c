/*
 * Pairs each header variant's background with a readable foreground; a missing variant counts as
 * dark, and only light gets dark text.
 */
import { theme } from '../theme';

const { colors } = theme;

export type HeaderVariant = 'dark' | 'light' | 'curavo';

export function getBackgroundColor(variant?: HeaderVariant): string {
  if (variant === 'light') return colors.white;
  return variant === 'curavo' ? colors.curavoTeal : colors.charcoalDark;
}

export function getForegroundColor(variant?: HeaderVariant): string {
  return variant === 'light' ? colors.charcoalDark : colors.white;
}
