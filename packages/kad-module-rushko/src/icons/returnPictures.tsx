import { theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Parcel } from './creditPictures';

const { colors } = theme;

export const ReturnBox = ({ size }: { size?: number }) => (
  <Drawing width={size} height={size} viewBox="4 5 57 57">
    <Parcel />
  </Drawing>
);

/** It points left: on the way back. */
export const EncircledArrow = ({ size }: { size?: number }) => (
  <Drawing width={size} height={size} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={21} fill={colors.brindleDark} stroke={colors.white} strokeWidth={4} />
    <Line d="M34 24H14m8-8-8 8 8 8" stroke={colors.white} strokeWidth={3.6} />
  </Drawing>
);

/** A carton that is sold out, and the one that takes its place. */
export const BackupSelectionHeader = () => (
  <Drawing width="100%" height={150} viewBox="0 -10 280 150">
    <Rect x={-140} y={-50} width={560} height={230} fill={colors.brindleLight} />
    <G transform="translate(46 20)" opacity={0.55}>
      <Carton front={colors.greyLightest} side={colors.greyLighter} />
    </G>
    <Line d="M121 56h36m-9-9 9 9-9 9M159 80h-36m9-9-9 9 9 9" stroke={colors.brindleDark} strokeWidth={4} />
    <G transform="translate(178 20)">
      <Carton front={colors.brindleTeal} side={colors.brindleDark} />
    </G>
    <Circle cx={234} cy={36} r={14} fill={colors.positiveBase} stroke={colors.white} strokeWidth={3} />
    <Line d="M228 36l4.5 4.5 8-8.5" stroke={colors.white} strokeWidth={3} />
  </Drawing>
);

function Carton({ front, side }: { front: string; side: string }) {
  return (
    <>
      <Ellipse cx={28} cy={91} rx={34} ry={4} fill={colors.brindleDarker} opacity={0.15} />
      <Path d="M8 0h40v8H8z" fill={side} />
      <Path d="M8 8h40l-8 18H0z" fill={colors.white} />
      <Path d="M48 8l8 18v64H40V26z" fill={side} />
      <Path d="M0 26h40v64H0z" fill={front} />
      <Path d="M20 42c6 8 10 13 10 18a10 10 0 0 1-20 0c0-5 4-10 10-18z" fill={colors.white} />
    </>
  );
}
