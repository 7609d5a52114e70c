/** The corner radius of what lies inside a rounded box, so that both curves run side by side. */
export function getInsetBorderRadius(radius = 0, inset = 0): number {
  return Math.max(0, radius - inset);
}
