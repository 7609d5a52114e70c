/*
 * Draws two loyalty cards that differ in ground colour and strips. Both pass through Tilted, which
 * sets the frame and the slant, so a change there moves both.
 */
import { theme } from 'kad-ui-library';
import { LoyaltyCard, SizedDrawing, Strips } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

const { colors } = theme;

export function BrindleCardPicture() {
  return (
    <Tilted>
      <LoyaltyCard color={colors.kudoSavings} logoColor="white" decoration={<Strips />} />
    </Tilted>
  );
}

export function TollmarkCardPicture() {
  const strips = <Strips colors={[colors.greyLightest, colors.greyLighter, colors.greyLight, colors.charcoalbase]} />;
  return (
    <Tilted>
      <LoyaltyCard color={colors.specialRed} logoColor="white" decoration={strips} />
    </Tilted>
  );
}

/**
 * SVG applies the list from right to left: shrink, turn about the origin, then shift. A card point
 * (300, 0) shrinks to (33.9, 0), turns to about (33.4, -5.9) and ends near (34.2, 7.9); without
 * the shift it would lie above the frame.
 */
function Tilted({ children }: { children: ReactNode }) {
  return (
    <SizedDrawing box={[45, 45]}>
      <G transform="translate(.8 13.8) rotate(-10) scale(.113)">{children}</G>
    </SizedDrawing>
  );
}
