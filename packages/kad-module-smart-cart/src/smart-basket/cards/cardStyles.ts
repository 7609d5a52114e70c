/*
 * Keeps the looks of the labels in two module-wide maps, one of styles by label and one of icons
 * by reference. A page's looks have to be stored before its labels are looked up, since the
 * lookups read whatever the maps hold then. Unknown labels and incomplete styles get fallback
 * values instead of an error.
 */
import type { NimbiCardStyle } from 'kad-contracts/suggestions';

const FALLBACK_COLOR = '#314356';
const ICON_SIZE = 17;

let cachedStyles = new Map<string, NimbiCardStyle>();
let cachedIcons = new Map<string, string>();

/** Every page of suggestions may bring the looks of its labels; one that brings none keeps the former ones. */
export function updateCardStylesCache(
  cardStyles?: Record<string, NimbiCardStyle> | null,
  cardIcons?: Record<string, string> | null,
) {
  const styles = new Map(Object.entries(cardStyles ?? {}));
  const icons = new Map(Object.entries(cardIcons ?? {}));
  // A map is replaced whole, not merged: a page that styles a single label drops the other labels'
  // styles.
  if (styles.size > 0) cachedStyles = styles;
  if (icons.size > 0) cachedIcons = icons;
}

export function getVariantInfo(label: string) {
  const style = cachedStyles.get(label);
  return { text: style?.labelText ?? '', svgXml: style?.iconRef ? cachedIcons.get(style.iconRef) : undefined };
}

interface VariantColors {
  color: string;
  border: string;
  gradientColors: string[];
  gradientAngle?: number;
  textColor?: string;
}

export function getVariantColors(label: string): VariantColors {
  const style = cachedStyles.get(label);
  if (!style) return { color: FALLBACK_COLOR, border: '#466991', gradientColors: ['#004158', '#008CBE'] };
  // A lone colour is doubled, so the gradient has two stops at least: ['#111'] becomes ['#111',
  // '#111'].
  const [color = FALLBACK_COLOR, ...others] = style.gradient?.colors ?? [];
  return {
    color,
    border: color,
    gradientColors: [color, ...(others.length > 0 ? others : [color])],
    gradientAngle: style.gradient?.angle,
    textColor: style.textColor,
  };
}

/** The longer side of a label's icon is always the same. */
export function getLabelIconSize(xml: string) {
  const side = (name: string) => Number(new RegExp(`${name}="([\\d.]+)"`).exec(xml)?.[1]);
  const [width, height] = [side('width'), side('height')];
  // A missing or non-numeric side is NaN, which fails the comparison just as zero does.
  if (!(width > 0 && height > 0)) return { width: ICON_SIZE, height: ICON_SIZE };
  const factor = ICON_SIZE / Math.max(width, height);
  return { width: Math.round(width * factor), height: Math.round(height * factor) };
}
