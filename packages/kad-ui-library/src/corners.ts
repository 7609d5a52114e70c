type Radius = string | number;

/** The corner radius of what lies inside a rounded box, so that both curves run side by side. */
export function getInsetBorderRadius(radius: Radius | undefined, inset = 0): string {
  const value = Number.parseInt(String(radius), 10);
  return Number.isNaN(value) ? '0px' : `${Math.max(0, value - inset)}px`;
}

interface OverlayCorners {
  borderRadius?: Radius;
  showPaddedBorder?: boolean;
  squareLeft?: boolean;
  squareRight?: boolean;
  insetPadding?: number;
  defaultRadius?: string;
  paddedDefaultRadius?: string;
}

/** The corners of an overlay that covers a field: square where the field goes on beside it. */
export function getDisabledOverlayCornersCss({
  borderRadius,
  showPaddedBorder,
  squareLeft = false,
  squareRight = false,
  insetPadding = 0,
  defaultRadius = '15px',
  paddedDefaultRadius = '15',
}: OverlayCorners): string {
  const corner = showPaddedBorder
    ? getInsetBorderRadius(borderRadius ?? paddedDefaultRadius, insetPadding)
    : borderRadius || defaultRadius;
  const left = squareLeft ? '0px' : corner;
  const right = squareRight ? '0px' : corner;
  return `
    border-top-left-radius: ${left};
    border-bottom-left-radius: ${left};
    border-top-right-radius: ${right};
    border-bottom-right-radius: ${right};
  `;
}
