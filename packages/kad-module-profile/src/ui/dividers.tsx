/*
 * Offers a thin line with adjustable colour, width and margins, and a full-width coloured box for
 * other content. NavItem does not use this StyledDivider but the one from the file of that name.
 */
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';

interface StyledDividerProps {
  color?: string;
  marginLeft?: DimensionValue;
  widthValue?: DimensionValue;
  marginTop?: number;
  marginBottom?: number;
}

/**
 * The margins that are left over go straight into the style, so only the given ones take effect.
 */
export function StyledDivider({ color, marginLeft = '5%', widthValue = '90%', ...margins }: StyledDividerProps) {
  const backgroundColor = color ?? theme.colors.skyBaseGrey;
  return <View style={{ height: 0.6, width: widthValue, marginLeft, backgroundColor, ...margins }} />;
}

export function StyledContainerDivider({ color, children }: { color: string; children?: ReactNode }) {
  return <View style={{ width: '100%', backgroundColor: color }}>{children}</View>;
}
