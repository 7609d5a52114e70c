/*
 * Draws the icons of the notification settings and the marks for switches. Bells and megaphone are
 * shared outlines placed in a box, while ticks and crosses are left to the shared knob components,
 * which receive little more than a colour. Icons without parameters have a fixed look; the others
 * differ in whether they read color or fillColor.
 */
import { theme } from 'kad-ui-library';
import {
  bellLine,
  bellShape,
  DARK,
  type IconProps,
  KnobCross,
  KnobTick,
  Line,
  megaphoneLoudShape,
  RoundCheck,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';

export function NotificationIcon({ width, height, fillColor = DARK }: IconProps) {
  // The bell is a line here, so fillColor ends up as its stroke.
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height} testID="notification-icon">
      <Line d={bellLine} stroke={fillColor} transform="translate(.5 0)" />
    </SizedDrawing>
  );
}

export function CommunicationIcon() {
  return (
    <SizedDrawing box={[25, 22]}>
      <Shape d={megaphoneLoudShape} fill="#161C23" transform="translate(0 1.2)" />
    </SizedDrawing>
  );
}

export function PromoAlertsIcon() {
  return (
    <SizedDrawing box={[26, 28]}>
      <Shape d={bellShape} fill={DARK} transform="translate(0 1) scale(1.08)" />
    </SizedDrawing>
  );
}

/** The bell of the promotions with a tinted body. */
export function AlertIcon() {
  // The line version of the bell is filled to give the pale body, and the solid outline goes over
  // it. Both need the same transform to stay aligned.
  return (
    <SizedDrawing box={[26, 28]}>
      <Shape d={bellLine} fill={DARK} opacity={0.2} transform="translate(0 1) scale(1.08)" />
      <Shape d={bellShape} fill={DARK} transform="translate(0 1) scale(1.08)" />
    </SizedDrawing>
  );
}

/**
 * Only the ring follows color; the tick stays green. With a radius of 11 and a stroke of 2 the
 * ring reaches 12 units from its centre and just fits the height of 48 with room to spare.
 */
export function Tick({ color = theme.colors.charcoalbase }: IconProps) {
  return (
    <SizedDrawing box={[49, 48]}>
      <Circle cx={24.5} cy={24} r={11} stroke={color} strokeWidth={2} />
      <Line d="M20 24.5l3 3 6-6.5" stroke="#3DA960" />
    </SizedDrawing>
  );
}

export function SwitchTick() {
  return (
    <SizedDrawing box={[17, 16]}>
      <KnobTick color={DARK} />
    </SizedDrawing>
  );
}

export function SwitchTickWhite({ width, height, fillColor = '#FFFFFF' }: IconProps) {
  return (
    <SizedDrawing box={[17, 16]} width={width} height={height} testID="switch-tick-icon">
      <KnobTick color={fillColor} />
    </SizedDrawing>
  );
}

export function SwitchCross() {
  // This box is 16 by 17, the reverse of the 17 by 16 used for the ticks.
  return (
    <SizedDrawing box={[16, 17]}>
      <KnobCross color={DARK} />
    </SizedDrawing>
  );
}

/**
 * No default is set for fillColor, so an omitted colour reaches RoundCheck as undefined and is
 * settled there.
 */
export function EmptySwitchIcon({ width, height, fillColor }: IconProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height} testID="empty-switch-icon">
      <RoundCheck ringColor={fillColor} />
    </SizedDrawing>
  );
}
