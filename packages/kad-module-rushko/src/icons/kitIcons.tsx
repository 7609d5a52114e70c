import { generateTestId } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { Arrow, DARK, Drawing, Line, type RootProps } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { Circle, Rect } from 'react-native-svg';

export interface GlyphProps extends RootProps {
  size?: number;
  /** A grey tile under the glyph. */
  hasBackgroundColor?: boolean;
}

export function Glyph({ size, hasBackgroundColor, children, ...root }: GlyphProps & { children: ReactNode }) {
  return (
    <Drawing width={size || 48} height={size || 48} viewBox="0 0 48 48" {...root}>
      {hasBackgroundColor && <Rect width="100%" height="100%" rx={15} fill={theme.colors.skyLight} />}
      {children}
    </Drawing>
  );
}

export function CloseButtonIcon({ color, removePadding, ...glyph }: GlyphProps & { removePadding?: boolean }) {
  return (
    <Glyph testID={generateTestId('close-icon')} viewBox={removePadding ? '15 15 18 18' : '0 0 48 48'} {...glyph}>
      <Line d="M16.2 16.2l15.6 15.6m0-15.6L16.2 31.8" stroke={color || theme.colors.black} />
    </Glyph>
  );
}

export function ModalCloseIcon({ color }: { color?: string }) {
  return (
    <Drawing viewBox="0 0 16 16" width={16} height={16} testID={generateTestId('close-icon')}>
      <Line d="M1 1l14 14M15 1L1 15" stroke={color || DARK} />
    </Drawing>
  );
}

export function SignOutIcon({ color = DARK, ...glyph }: GlyphProps) {
  return (
    <Glyph testID={generateTestId('logout-icon')} {...glyph}>
      <Line d="M21 15h-4a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h4m0-9h12m-5-5l5 5-5 5" stroke={color} />
    </Glyph>
  );
}

export function ErrorIllustration({ size, color = theme.colors.brindleTeal, ...root }: RootProps & { size?: number }) {
  return (
    <Drawing
      width={size || 155}
      height={size || 166}
      viewBox="0 0 155 166"
      testID={generateTestId('error-icon')}
      {...root}
    >
      <Line
        d="M65.4 20.5L8.6 112a14 14 0 0 0 11.9 21.4h114a14 14 0 0 0 11.9-21.4L89.6 20.5a14.25 14.25 0 0 0-24.2 0z"
        stroke={color}
        strokeWidth={9.98883}
      />
      <Line d="M77.5 52v29.2" stroke={color} strokeWidth={9.29416} />
      <Line d="M77.5 100.35h.01" stroke={color} strokeWidth={10.4559} />
    </Drawing>
  );
}

const CHEVRON = 'M22 17l7.4 7-7.4 7';

export function ChevronRightIcon({ size = 16, color, testID }: Pick<GlyphProps, 'size' | 'color' | 'testID'>) {
  return (
    <Drawing width={size} height={size} viewBox="15 15 16 18" testID={generateTestId(testID)}>
      <Line d={CHEVRON} stroke={color || theme.colors.black} />
    </Drawing>
  );
}

export function ChevronRightButtonIcon({ color = DARK, ...glyph }: GlyphProps) {
  return (
    <Glyph {...glyph}>
      <Line d={CHEVRON} stroke={color} />
    </Glyph>
  );
}

export function MagnifierIcon({ size = 24, color = DARK, hasBackgroundColor }: GlyphProps) {
  return (
    <Glyph size={size} viewBox="0 0 24 24" hasBackgroundColor={hasBackgroundColor}>
      <Circle cx={9.65} cy={9.7} r={8.05} stroke={color} strokeWidth={2.5} />
      <Line d="M15.6 15.6l6.9 6.9" stroke={color} strokeWidth={2.5} />
    </Glyph>
  );
}

export function PlusIcon({ color = DARK, strokeWidth = 0, ...glyph }: GlyphProps & { strokeWidth?: number }) {
  return (
    <Glyph {...glyph}>
      <Line d="M24 16.5v15M16.5 24h15" stroke={color} strokeWidth={2 + strokeWidth} />
    </Glyph>
  );
}

/** At the left edge of its box, and as large as the arrow of the page headers whatever the box. */
export function BackArrowIcon({
  width = 20,
  height = 20,
  fill = DARK,
}: {
  width?: number;
  height?: number;
  fill?: string;
}) {
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Arrow color={fill} transform={`translate(-4 ${height / 2 - 12}) rotate(180 12 12)`} />
    </Drawing>
  );
}

export function CheckMarkIcon({ size = 24, color = DARK, hasBackgroundColor }: GlyphProps) {
  return (
    <Glyph size={size} hasBackgroundColor={hasBackgroundColor}>
      <Line d="M7 25l12 12 22-24" stroke={color} strokeWidth={7} />
    </Glyph>
  );
}
