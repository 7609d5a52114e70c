/*
 * Draws the round icons that stand beside the tracking steps, plus a road icon without a disc.
 * Most step icons come out of one factory, which takes a path and default colours and gives back a
 * component. The flag and the dash have drawings of their own, because a single stroked path can't
 * make them.
 */
import { generateTestId } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { alertLine, basketLine, cartLine, clockLine, Drawing, Line, tickLine } from 'kad-ui-library/artwork';
import { Circle, Path } from 'react-native-svg';

const { colors } = theme;

/**
 * What a step icon accepts from its caller; whatever is left out falls back to the icon's own
 * defaults and then to the shared ones.
 */
interface StepIconProps {
  size?: number;
  color?: string;
  /** The disc's colour. */
  colorSecondary?: string;
  testID?: string;
}

/** A line drawing of 24 × 24 in the middle of a disc. */
function onDisc(line: string, defaults: StepIconProps = {}) {
  return function StepIcon(props: StepIconProps) {
    // The caller's props beat the icon's defaults. A prop passed as undefined also wipes the
    // icon's default, and then only `size` and `colorSecondary` have a fallback left.
    const { size = 40, color, colorSecondary = colors.skyLighter, testID } = { ...defaults, ...props };
    // Scaled by .9, the 24 units of the line become 21.6, and (40 - 21.6) / 2 gives the shift of
    // 9.2 that centres it. The stroke shrinks along with it, from 2.2 to about 2.
    return (
      <Drawing width={size} height={size} viewBox="0 0 40 40" testID={testID}>
        <Circle cx={20} cy={20} r={20} fill={colorSecondary} />
        <Line d={line} stroke={color} transform="translate(9.2 9.2) scale(.9)" strokeWidth={2.2} />
      </Drawing>
    );
  };
}

const SLIP = 'M5 2h14v20l-3.5-2-3.5 2-3.5-2L5 22zM9 7h6M9 11h6M9 15h3';
const PACKED_BAG = 'M5 7h14l1 15H4zM8.5 7V5.5a3.5 3.5 0 0 1 7 0V7M8.8 14.5l2.2 2.2 4.2-4.4';

export const PreShopStatusIcon = onDisc(SLIP);
export const LiveShoppingBasketIcon = onDisc(basketLine);
export const LiveShoppingTrolleyIcon = onDisc(cartLine);
export const GettingReadyIcon = onDisc(PACKED_BAG, { testID: generateTestId('getting-ready-icon') });
export const DeliveryConfirmedStatusIcon = onDisc(PACKED_BAG, {
  color: colors.white,
  colorSecondary: colors.brindleTeal,
});
export const DeliveryMissingStatusIcon = onDisc(alertLine, { color: colors.errorBase });
export const DeliveryNotReceivedStatusIcon = onDisc(clockLine, {
  color: colors.alertDark,
  colorSecondary: colors.alertLight,
});

/**
 * Made once, outside the component: a new component type on each render would make React mount the
 * icon again.
 */
const TickOnDisc = onDisc(tickLine);

/** The last step. */
export function StatusTickIcon({ isReached }: { isReached: boolean }) {
  if (isReached) return <TickOnDisc color={colors.white} colorSecondary={colors.brindleTeal} />;
  // Without a second colour the disc keeps the pale default.
  return <TickOnDisc color={colors.greyLightest} />;
}

/** A chequered flag. */
export function OnOurWayIcon({ size = 40, color, testID }: StepIconProps) {
  // The outline is stroked and the squares are filled, both in `color`, so the two must change
  // together.
  return (
    <Drawing width={size} height={size} viewBox="0 0 40 40" testID={testID}>
      <Circle cx={20} cy={20} r={20} fill={colors.skyLighter} />
      <Line d="M13 30V11h16v12H13" stroke={color} />
      <Path d="M13 11h4v4h-4zm8 0h4v4h-4zm-4 4h4v4h-4zm8 0h4v4h-4zm-12 4h4v4h-4zm8 0h4v4h-4z" fill={color} />
    </Drawing>
  );
}

export function DashCircleIcon({ size = 40, testID }: Pick<StepIconProps, 'size' | 'testID'>) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 40 40" testID={testID}>
      <Circle cx={20} cy={20} r={20} fill={colors.brindleTeal} />
      <Line d="M12 20h16" stroke={colors.white} strokeWidth={4} />
    </Drawing>
  );
}

/** A winding road from a dot to a pin. */
export function TrackingIcon({ size, color }: { size: number; color: string }) {
  // Here the view is 24 units, not 40, as no disc surrounds the line.
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={4.5} cy={19.5} r={2.5} stroke={color} strokeWidth={2} />
      <Line d="M7 19.5h10.5a2.75 2.75 0 0 0 0-5.5h-10a3 3 0 0 1 0-6H10" stroke={color} />
      <Line d="M18 10.5c-2-2-4-3.3-4-5.2a4 4 0 0 1 8 0c0 1.9-2 3.2-4 5.2z" stroke={color} />
    </Drawing>
  );
}
