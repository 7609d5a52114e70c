/*
 * Describes the creatives that ad slots can take, and computes their scale and their targeting
 * values. A component's type leads to a size, and that size with the available width leads to the
 * scale.
 */
import { ComponentTypes } from '../../../shop/catalogue/merchandising';
import type { FilledComponent } from '../../../shop/catalogue/pageSections';

const creatives = [
  { componentType: ComponentTypes.Landscape, size: '764x400' },
  { componentType: ComponentTypes.Banner, size: '684x132' },
  { componentType: ComponentTypes.Portrait, size: '366x560' },
];

/** Null for a type that takes no ads. */
export const getGamComponentConfig = (type?: string) =>
  creatives.find(({ componentType }) => componentType === type) ?? null;

/**
 * At a width of 382, `764x400` gives a scale of 0.5 and a height of 200. The defaults cover a
 * missing part, so the width is never undefined in the division.
 */
export function getGamScaleConfig(size: string, width: number) {
  const [creativeWidth = 1, creativeHeight = 0] = size.split('x').map(Number);
  const scale = width / creativeWidth;
  return { creativeWidth, creativeHeight, scale, targetHeight: creativeHeight * scale };
}

const normalizeGamTargetingValue = (text: string) => text.trim().toLowerCase().replace(/\s+/g, '_');

export function getGamCustomTargeting(
  { keyValuePairs, adPosition, screenName }: FilledComponent,
  userId?: string,
  isAuthenticated = false,
): Record<string, string> {
  // Later keys win, so the page's own pairs come first and can't replace the app's. Spreading an
  // empty or undefined value adds no key.
  return {
    ...keyValuePairs,
    channel_type: 'rushko',
    ...(adPosition && { position: adPosition }),
    user_state: isAuthenticated ? 'logged_in' : 'logged_out',
    ...(screenName && { screen: normalizeGamTargetingValue(screenName) }),
    ...(userId && { user_id: userId }),
  };
}
