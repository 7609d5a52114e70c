/*
 * Draws the round badges of the quick action tiles as vector art. `Badge` gives the common ground:
 * a halo, then the caller's drawing, then two sparkles over it. Each of the exported badges uses
 * one outline twice, tilted and coloured differently, and puts the details on the upper copy.
 */
import { theme } from 'kad-ui-library';
import { Line, SizedDrawing } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

const { colors } = theme;
const GOLD = '#F9B01B';
const VIOLET = '#4C31C3';

/** 65 × 65, drawn a third larger. */
function Badge({ halo, children }: { halo: string; children: ReactNode }) {
  // 84.5 is 65 × 1.3. The tile's negative margin in `KsQuickActions` relies on this size.
  return (
    <SizedDrawing box={[65, 65]} width={84.5} height={84.5}>
      <Circle cx={32.5} cy={32.5} r={25} fill={halo} />
      {children}
      <Path d="M55 6l1.4 3.6L60 11l-3.6 1.4L55 16l-1.4-3.6L50 11l3.6-1.4z" fill={GOLD} />
      <Path d="M9 46l1 2.5 2.5 1-2.5 1L9 53l-1-2.5-2.5-1 2.5-1z" fill={colors.brindleTeal} />
    </SizedDrawing>
  );
}

/**
 * Drawn around its own origin, from -21 to 20 in height and 12.5 to either side, so that a
 * rotation turns it about its middle.
 */
const TAG = 'M0-21l11 9a4 4 0 0 1 1.5 3v25a4 4 0 0 1-4 4h-17a4 4 0 0 1-4-4v-25a4 4 0 0 1 1.5-3z';

/** Two price tags. */
export function MyDealsBadge() {
  // SVG applies the transforms from right to left: scale, turn, then move. The gold tag comes
  // first because later shapes are painted over it.
  return (
    <Badge halo="#FFE1D2">
      <Path d={TAG} fill={GOLD} transform="translate(39 32) rotate(-14) scale(.9)" />
      <G transform="translate(30 32) rotate(18)">
        <Path d={TAG} fill={colors.kudoSavings} />
        <Circle cy={-12.5} r={2.2} fill="white" />
        <Line d="M5-3L-5 13" stroke="white" strokeWidth={2.4} />
        <Circle cx={-4.6} cy={-0.4} r={2.5} stroke="white" strokeWidth={2} />
        <Circle cx={4.6} cy={10.4} r={2.5} stroke="white" strokeWidth={2} />
      </G>
    </Badge>
  );
}

/**
 * 44 by 24 around the origin, with a notch of radius 4 in each short side.
 */
const TICKET =
  'M-19-12h38a3 3 0 0 1 3 3v5a4 4 0 0 0 0 8v5a3 3 0 0 1-3 3h-38a3 3 0 0 1-3-3v-5a4 4 0 0 0 0-8v-5a3 3 0 0 1 3-3z';

/** Two tickets, the upper one with the corners of a QR code. */
export function MyVouchersBadge() {
  // The details sit in the turned group, so they tilt with the upper ticket and are placed from
  // its centre.
  return (
    <Badge halo="#E8E1FC">
      <Path d={TICKET} fill={colors.brindleTeal} transform="translate(32 28) rotate(-22) scale(.94)" />
      <G transform="translate(33 36) rotate(-6)">
        <Path d={TICKET} fill={VIOLET} />
        <Line d="M9-9v18" stroke="white" strokeWidth={1.2} strokeDasharray="1.5 3" />
        <Path d="M-12.5-6.5h4.5v4.5h-4.5zM-4-6.5h4.5v4.5H-4zM-12.5 2h4.5v4.5h-4.5z" stroke="white" strokeWidth={1.6} />
        <Rect x={-4.8} y={1.2} width={3} height={3} fill="white" />
        <Rect x={-1.8} y={4.2} width={3} height={3} fill="white" />
      </G>
    </Badge>
  );
}
