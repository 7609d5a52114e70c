/** The faces of Open Sans by name. Each is a file of its own, so a weight is chosen by its face. */
export const Fonts = {
  OpenSansLight300: 'OpenSans-Light',
  OpenSansLight300Italic: 'OpenSans-LightItalic',
  OpenSansRegular400: 'OpenSans-Regular',
  OpenSansItalic400: 'OpenSans-Italic',
  OpenSansMedium500: 'OpenSans-Medium',
  OpenSansMedium500Italic: 'OpenSans-MediumItalic',
  OpenSansSemiBold600: 'OpenSans-SemiBold',
  OpenSansSemiBold600Italic: 'OpenSans-SemiBoldItalic',
  OpenSansBold700: 'OpenSans-Bold',
  OpenSansBold700Italic: 'OpenSans-BoldItalic',
  OpenSansExtraBold800: 'OpenSans-ExtraBold',
  OpenSansExtraBold800Italic: 'OpenSans-ExtraBoldItalic',
} as const;
export type Fonts = (typeof Fonts)[keyof typeof Fonts];

export const DEFAULT_FONT_FAMILY: string = Fonts.OpenSansRegular400;
export const DEFAULT_FONT_WEIGHT = '400';

const faces = new Map<string, { normal: string; italic: string }>([
  ['300', { normal: Fonts.OpenSansLight300, italic: Fonts.OpenSansLight300Italic }],
  ['400', { normal: Fonts.OpenSansRegular400, italic: Fonts.OpenSansItalic400 }],
  ['500', { normal: Fonts.OpenSansMedium500, italic: Fonts.OpenSansMedium500Italic }],
  ['600', { normal: Fonts.OpenSansSemiBold600, italic: Fonts.OpenSansSemiBold600Italic }],
  ['700', { normal: Fonts.OpenSansBold700, italic: Fonts.OpenSansBold700Italic }],
  ['800', { normal: Fonts.OpenSansExtraBold800, italic: Fonts.OpenSansExtraBold800Italic }],
]);

type Weight = string | number;

export function isOpenSansFontFamily(name?: string): boolean {
  return Object.values<string | undefined>(Fonts).includes(name);
}

export function normalizeOpenSansFontWeight(weight?: Weight, fallback: string = DEFAULT_FONT_WEIGHT): string {
  if (!weight) return fallback;
  if (weight === 'bold') return '700';
  return weight === 'normal' ? '400' : String(weight);
}

export function getOpenSansFontFamilyForWeight(
  weight?: Weight,
  fallback: string = DEFAULT_FONT_FAMILY,
  style = 'normal',
): string {
  const face = weight ? faces.get(normalizeOpenSansFontWeight(weight)) : undefined;
  return face?.[style === 'italic' ? 'italic' : 'normal'] ?? fallback;
}

export function getOpenSansFontWeightForFamily(name?: string, fallback: string = DEFAULT_FONT_WEIGHT): string {
  for (const [weight, { normal, italic }] of faces) {
    if (name === normal || name === italic) return weight;
  }
  return fallback;
}
