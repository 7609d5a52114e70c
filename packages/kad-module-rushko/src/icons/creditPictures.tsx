import { theme } from 'kad-ui-library';
import { Drawing, Line, Shape, scooterShape, truckLine } from 'kad-ui-library/artwork';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Bag } from './deliveredPictures';

const { colors } = theme;

/** For a view box of 65 × 65. */
export function Parcel() {
  return (
    <>
      <Path d="M8 19l24.5 11v30L8 49z" fill="#E3A968" />
      <Path d="M57 19L32.5 30v30L57 49z" fill="#C98B4B" />
      <Path d="M32.5 8L57 19 32.5 30 8 19z" fill="#F2C48D" />
      <Path d="M17.5 14.7l6-2.7L48 23v11l-6 2.7v-11z" fill={colors.brindleTeal} />
      <Line d="M13 42l8 3.6M13 37l5 2.2" stroke={colors.white} strokeWidth={1.6} />
    </>
  );
}

/** The scooter's bag or the van's parcel, under a magnifying glass. */
export function SearchPicture({ size, isSixtyMinute }: { size: number; isSixtyMinute: boolean }) {
  const pale = isSixtyMinute ? colors.brindleLight : colors.positiveLight;
  const dark = isSixtyMinute ? colors.brindleDark : colors.positiveDark;
  return (
    <Drawing width={size} height={size} viewBox="0 0 200 200">
      <Circle cx={100} cy={100} r={96} fill={pale} />
      <Line d="M34 58h22M42 51h8" stroke={colors.white} strokeWidth={9} />
      <Line d="M44 166h112" stroke={dark} strokeWidth={3} strokeDasharray="10 10" opacity={0.5} />
      {isSixtyMinute ? (
        <Shape d={scooterShape} fill={dark} transform="translate(26 98) scale(3)" />
      ) : (
        <Line
          d={truckLine}
          stroke={dark}
          fill={colors.white}
          strokeWidth={1.6}
          transform="translate(26 100) scale(3)"
        />
      )}
      <Line d="M146 108l22 30" stroke={colors.fauxCharcoal} strokeWidth={12} />
      <Circle cx={120} cy={72} r={42} fill={colors.white} stroke={colors.fauxCharcoal} strokeWidth={7} />
      <G transform="translate(91 43) scale(.9)">{isSixtyMinute ? <Bag color={colors.brindleTeal} /> : <Parcel />}</G>
    </Drawing>
  );
}

export const MissingDeliveryPicture = () => (
  <Drawing viewBox="0 0 65 65">
    <G transform="translate(-5 0)">
      <Bag color={colors.brindleTeal} />
    </G>
    <Circle cx={50} cy={48} r={13} fill={colors.raDerizuFauxSalmon} stroke={colors.white} strokeWidth={2} />
    <Line d="M46.3 44.5a3.8 3.8 0 1 1 5.2 3.5c-1 .5-1.5 1-1.5 2M50 54.5h.01" stroke={colors.white} strokeWidth={2.6} />
  </Drawing>
);

export const RequestCreditPicture = () => (
  <Drawing viewBox="0 0 65 65">
    <Rect x={6} y={21} width={48} height={16} rx={7} fill={colors.brindleDark} />
    <Circle cx={31} cy={18} r={13} fill={colors.alertMedium} />
    <Line d="M27.5 23V11h4a3.5 3.5 0 0 1 0 7h-4m4 0l4 5" stroke={colors.alertDark} strokeWidth={2.4} />
    <Path d="M6 28h46a7 7 0 0 1 7 7v18a7 7 0 0 1-7 7H13a7 7 0 0 1-7-7z" fill={colors.brindleTeal} />
    <Rect x={40} y={37} width={22} height={14} rx={6} fill={colors.brindleDark} />
    <Circle cx={47} cy={44} r={2.6} fill={colors.white} />
  </Drawing>
);

export const TalkToUsPicture = () => (
  <Drawing viewBox="0 0 65 65">
    <Rect x={20} y={22} width={25} height={19} rx={8} fill={colors.alertMedium} />
    <Line d="M27 31.5h.01m5.5 0h.01m5.5 0h.01" stroke={colors.alertDark} strokeWidth={3} />
    <Line d="M11 32v-3a21.5 21.5 0 0 1 43 0v15a11 11 0 0 1-11 11h-6" stroke={colors.brindleDark} strokeWidth={4} />
    <Rect x={4} y={27} width={12} height={20} rx={6} fill={colors.brindleTeal} />
    <Rect x={49} y={27} width={12} height={20} rx={6} fill={colors.brindleTeal} />
    <Rect x={26} y={50.5} width={14} height={9} rx={4.5} fill={colors.raDerizuFauxSalmon} />
  </Drawing>
);
