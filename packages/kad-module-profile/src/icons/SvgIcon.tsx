import type { IconProps } from 'kad-ui-library/artwork';
import type { ComponentType } from 'react';
import * as icons from '.';

const byName = new Map<string, ComponentType<IconProps>>(Object.entries(icons));

/** Draws an icon by its name; nothing for a name that the set does not hold. */
export function SvgIcon({ icon, width, height, color, fillColor }: IconProps & { icon?: string }) {
  const Icon = byName.get(icon ?? '');
  return Icon ? <Icon width={width} height={height} color={color} fillColor={fillColor} /> : null;
}
