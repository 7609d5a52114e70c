import { theme } from 'kad-ui-library';
import { Defs, Drawing, Line, LocalIds, Shape, scooterShape, truckLine } from 'kad-ui-library/artwork';
import { Circle, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

const { colors } = theme;

const PALETTES = {
  sixtyMinute: { pale: colors.brindleLight, main: colors.brindleTeal, dark: colors.brindleDark },
  oneDay: { pale: colors.positiveLight, main: colors.brindleHyperGreen, dark: colors.positiveDark },
};
const paletteOf = (isSixtyMinute: boolean) => (isSixtyMinute ? PALETTES.sixtyMinute : PALETTES.oneDay);

const STAR = 'M0-10l3 6.4 7 .9-5.1 4.8 1.3 6.9L0 5.6-6.2 9l1.3-6.9L-10-2.7l7-.9z';

/** The scooter or the van at the customer's door. */
export function DeliveredPicture({ width, isSixtyMinute }: { width: number; isSixtyMinute: boolean }) {
  const { pale, main, dark } = paletteOf(isSixtyMinute);
  return (
    <Drawing width={width} height={(width * 158) / 356} viewBox="0 0 356 158">
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <LinearGradient id={id('sky')} x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor={pale} />
                <Stop offset="1" stopColor={colors.brindleLighter} />
              </LinearGradient>
            </Defs>
            <Rect width={356} height={158} rx={24} fill={`url(#${id('sky')})`} />
          </>
        )}
      </LocalIds>
      <Circle cx={196} cy={34} r={15} fill={colors.alertMedium} />
      <Line d="M26 30h30M38 23h10M292 24h34M304 17h12" stroke={colors.white} strokeWidth={11} />
      <Path d="M0 134V92h20V72h24v30h16V84h26v22h22V66h26v34h20V88h28v16h24v30z" fill={main} opacity={0.14} />
      <Path d="M0 132h356v2a24 24 0 0 1-24 24H24a24 24 0 0 1-24-24z" fill={main} />
      <Line d="M30 145h296" stroke={colors.white} strokeWidth={2.5} strokeDasharray="14 14" opacity={0.7} />
      <Path d="M232 80l48-32 48 32v52h-96z" fill={colors.white} />
      <Line d="M226 82l54-37 54 37" stroke={colors.raDerizuFauxSalmon} strokeWidth={9} />
      <Path d="M247 132V99a11 11 0 0 1 22 0v33z" fill={colors.fauxCharcoal} />
      <Rect x={286} y={88} width={28} height={22} rx={4} fill={colors.alertMedium} />
      <G transform="translate(196 92) scale(.68)">
        <Bag color={colors.raDerizuFauxSalmon} />
      </G>
      <Line d="M26 84h22M16 98h30M30 112h14" stroke={main} strokeWidth={4} />
      {isSixtyMinute ? (
        <Shape d={scooterShape} fill={dark} transform="translate(58 34) scale(4.5)" />
      ) : (
        <Line d={truckLine} stroke={dark} fill={colors.white} strokeWidth={1.5} transform="translate(56 30) scale(5)" />
      )}
    </Drawing>
  );
}

/** For a view box of 65 × 65. */
export function Bag({ color }: { color: string }) {
  return (
    <>
      <Rect x={34} y={3} width={10} height={30} rx={5} fill={colors.alertMedium} transform="rotate(14 39 18)" />
      <Circle cx={25} cy={20} r={9} fill={colors.positiveBase} />
      <Path d="M13 22h39l3 34a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4z" fill={color} />
      <Line d="M24 32a8.5 9 0 0 0 17 0" stroke={colors.white} strokeWidth={3} />
    </>
  );
}

export const BagPicture = ({ isSixtyMinute }: { isSixtyMinute: boolean }) => (
  <Drawing viewBox="0 0 65 65">
    <Bag color={paletteOf(isSixtyMinute).main} />
  </Drawing>
);

export const HelpPicture = () => (
  <Drawing viewBox="0 0 65 65">
    <Rect x={26} y={24} width={36} height={32} rx={12} fill={colors.brindleLight} />
    <Path
      d="M17 7h22a13 13 0 0 1 13 13v13a13 13 0 0 1-13 13H24L12 56V45A13 13 0 0 1 4 33V20A13 13 0 0 1 17 7z"
      fill={colors.brindleTeal}
    />
    <Line d="M22 21a6.5 6.5 0 1 1 9 6c-2 1-3 2-3 4M28 38h.01" stroke={colors.white} strokeWidth={4} />
  </Drawing>
);

export const RateAndTipPicture = () => (
  <Drawing viewBox="0 0 65 65">
    <Rect x={4} y={28} width={11} height={28} rx={3} fill={colors.brindleDark} />
    <Path d="M18 29l10-20c6 0 8 4 7 9l-1 7h12a6 6 0 0 1 6 7l-4 18a7 7 0 0 1-7 6H18z" fill={colors.brindleTeal} />
    <Circle cx={50} cy={48} r={13} fill={colors.alertMedium} stroke={colors.white} strokeWidth={2} />
    <Line d="M46.5 54V42h4a3.5 3.5 0 0 1 0 7h-4m4 0l4 5" stroke={colors.alertDark} strokeWidth={2.4} />
  </Drawing>
);

export const RateBadgePicture = () => (
  <Drawing viewBox="0 0 65 65">
    <Path d="M20 38l-6 22 10-3 6 6 4-21zM45 38l6 22-10-3-6 6-4-21z" fill={colors.raDerizuFauxSalmon} />
    <Circle cx={32.5} cy={26} r={22} fill={colors.brindleTeal} />
    <Path d={STAR} fill={colors.alertMedium} transform="translate(32.5 26) scale(1.4)" />
  </Drawing>
);
