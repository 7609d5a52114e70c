import { theme } from '../theme';

const { colors } = theme;

export type HeaderVariant = 'dark' | 'light' | 'curavo';

export function getBackgroundColor(variant?: HeaderVariant): string {
  if (variant === 'light') return colors.coreWhite;
  return variant === 'curavo' ? colors.curavoTeal : colors.charcoalBaseBlack;
}

export function getForegroundColor(variant?: HeaderVariant): string {
  return variant === 'light' ? colors.charcoalBaseBlack : colors.coreWhite;
}
