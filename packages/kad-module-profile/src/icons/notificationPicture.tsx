/*
 * Paints a phone with a notification from plain shapes in theme colours. Later shapes cover
 * earlier ones, so the order runs from the backdrop through phone and screen to the card, its
 * contents and the badge.
 */
import { theme } from 'kad-ui-library';
import { basketLine, Drawing, Line } from 'kad-ui-library/artwork';
import { Circle, Path, Rect } from 'react-native-svg';

/**
 * Read once when the module loads; a later replacement of theme.colors would not reach this
 * picture.
 */
const { colors } = theme;

/** The upper half of a phone with a notification across it; as wide as its holder allows. */
export function PhoneNotification() {
  // The phone is centred on x 130 and its sides run to the lower edge at 140, where the frame cuts
  // it. The card spans 38 to 222 and so stands out 36 units on both sides of the body, which spans
  // 74 to 186. Its shadow ends at y 102 against 98, leaving a strip of 4 units visible below.
  return (
    <Drawing width="100%" height={140} viewBox="0 0 260 140">
      <Path d="M12 140a118 118 0 0 1 236 0z" fill={colors.brindleLight} />
      <Path d="M74 140V28A20 20 0 0 1 94 8h72a20 20 0 0 1 20 20v112z" fill={colors.charcoalbase} />
      <Path d="M80 140V29a15 15 0 0 1 15-15h70a15 15 0 0 1 15 15v111z" fill={colors.brindleTeal} />
      <Rect x={114} y={20} width={32} height={8} rx={4} fill={colors.charcoalbase} />
      <Rect x={90} y={110} width={80} height={20} rx={7} fill="white" opacity={0.35} />
      <Rect x={40} y={52} width={180} height={50} rx={12} fill={colors.charcoalbase} opacity={0.15} />
      <Rect x={38} y={48} width={184} height={50} rx={12} fill="white" stroke={colors.skyBase} />
      <Rect x={47} y={57} width={32} height={32} rx={8} fill={colors.brindleDark} />
      <Line d={basketLine} stroke="white" transform="translate(53 63) scale(.84)" />
      <Rect x={88} y={62} width={72} height={8} rx={4} fill={colors.charcoalbase} />
      <Rect x={88} y={77} width={116} height={6} rx={3} fill={colors.skyDark} />
      <Circle cx={218} cy={51} r={8} fill={colors.kudoSavings} stroke="white" strokeWidth={2} />
    </Drawing>
  );
}
