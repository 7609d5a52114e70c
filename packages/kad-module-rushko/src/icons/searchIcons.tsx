import { theme } from 'kad-ui-library';
import { DARK, Drawing, Line, microphoneCapsuleLine, microphoneHolderLine } from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';
import { LineIcon } from './LineIcon';

const { colors } = theme;

interface IconProps {
  size?: number;
  color?: string;
}

const BARCODE =
  'M2 7V5a2 2 0 0 1 2-2h2M18 3h2a2 2 0 0 1 2 2v2M22 17v2a2 2 0 0 1-2 2h-2M6 21H4a2 2 0 0 1-2-2v-2M6.5 8v8M10 8v8M14 8v8M17.5 8v8';
const MICROPHONE = `${microphoneCapsuleLine} M0 0 ${microphoneHolderLine}`;

export const BarcodeIcon = (props: IconProps) => <LineIcon line={BARCODE} strokeWidth={2} {...props} />;
export const MicrophoneIcon = (props: IconProps) => <LineIcon line={MICROPHONE} strokeWidth={2} {...props} />;
export const SortIcon = (props: IconProps) => (
  <LineIcon line="M7 3v18M2 16l5 5 5-5M17 21V3M12 8l5-5 5 5" strokeWidth={2} {...props} />
);

/** The large microphone of the voice search, with room around it for its disc. */
export function VoicePicture({ size, color = DARK, isStruckOut }: IconProps & { isStruckOut?: boolean }) {
  return (
    <Drawing width={size} height={size} viewBox="-9 -9 42 42">
      <Line d={MICROPHONE} stroke={color} strokeWidth={1.75} />
      {isStruckOut && <Line d="M3 2l18 20" stroke={color} strokeWidth={1.75} />}
    </Drawing>
  );
}

export function RecentSearchIcon({ size }: IconProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48">
      <Line d="M15 24a9 9 0 1 0 2.7-6.4L15 20.3M15 15.5v4.8h4.8M24 19.5V24l3.5 2" stroke={DARK} strokeWidth={1.8} />
    </Drawing>
  );
}

export function FilterSlidersIcon({ size = 24, color = colors.greyLighter }: IconProps) {
  const stroke = { stroke: color, strokeWidth: 1.16375 };
  return (
    <Drawing width={size} height={(size * 14) / 15} viewBox="0 0 15 14">
      <Line d="M1 2.3h7.4M11.6 2.3H14M1 7h2.4M6.6 7H14M1 11.7h6.4M10.6 11.7H14" {...stroke} />
      <Circle cx={10} cy={2.3} r={1.6} {...stroke} />
      <Circle cx={5} cy={7} r={1.6} {...stroke} />
      <Circle cx={9} cy={11.7} r={1.6} {...stroke} />
    </Drawing>
  );
}

export function GroupChevron({ size, color = DARK, isOpen }: IconProps & { isOpen: boolean }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48">
      <Line d={isOpen ? 'M17 27.5l7-7 7 7' : 'M17 20.5l7 7 7-7'} stroke={color} />
    </Drawing>
  );
}

export function SortRadioIcon({ isMarked }: { isMarked: boolean }) {
  return (
    <Drawing width={24} height={24} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11} stroke={isMarked ? colors.brindleDark : colors.greyLightest} strokeWidth={2} />
      {isMarked && <Circle cx={12} cy={12} r={6} fill={colors.brindleDark} />}
    </Drawing>
  );
}
