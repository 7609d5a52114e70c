import { theme } from 'kad-ui-library';
import { SCREEN_WIDTH } from '../../ui/screenSize';
import { ComponentTypes } from './merchandising';

const { padding, margin } = theme;

/** Banners and advertisements keep these proportions. */
const LANDSCAPE_CREATIVE_WIDTH = 764;
const LANDSCAPE_CREATIVE_HEIGHT = 400;
const PORTRAIT_CREATIVE_WIDTH = 183;
const PORTRAIT_CREATIVE_HEIGHT = 280;

export const DEPARTMENT_TILE_SIZE = SCREEN_WIDTH / 4 - padding - 7;

const isTwoToARow = (type?: string) => type === ComponentTypes.Portrait || type === ComponentTypes.Square;

export function getComponentWidth(type?: string, screenWidth = SCREEN_WIDTH): number {
  return isTwoToARow(type) ? screenWidth / 2 - 1.5 * padding : screenWidth - 2 * padding;
}

export function getComponentHeight(type?: string, screenWidth = SCREEN_WIDTH): number {
  const width = getComponentWidth(type, screenWidth);
  const heights = new Map<string | undefined, number>([
    [ComponentTypes.Landscape, (width * LANDSCAPE_CREATIVE_HEIGHT) / LANDSCAPE_CREATIVE_WIDTH],
    [ComponentTypes.Portrait, (width * PORTRAIT_CREATIVE_HEIGHT) / PORTRAIT_CREATIVE_WIDTH],
    [ComponentTypes.Banner, ((screenWidth - 2 * margin) / 342) * 66],
    [ComponentTypes.Circular, screenWidth / 4 - 1.5 * padding],
    [ComponentTypes.Destination, screenWidth / 2.7 - 1.5 * padding],
  ]);
  return Math.ceil(heights.get(type) ?? screenWidth / 2 - 1.5 * padding);
}

export const getComponentDimensions = (type?: string) => ({
  width: getComponentWidth(type),
  height: getComponentHeight(type),
});

/** The room that a sliding section keeps for `count` components, dots included. Undefined: as much as they need. */
export function getCarouselHeight(type: string | undefined, count: number, perSlide: number): number | undefined {
  const height = getComponentHeight(type);
  if (isTwoToARow(type)) return (height + margin) * Math.ceil(count / 2);
  if (type === ComponentTypes.Banner || type === ComponentTypes.Circular) return height + 2 * margin;
  if (type === ComponentTypes.Landscape) return (height + 2 * margin) * Math.min(count, perSlide);
  return type === ComponentTypes.Destination ? height : undefined;
}
