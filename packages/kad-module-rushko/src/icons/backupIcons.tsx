import { theme } from 'kad-ui-library';
import { DARK, Drawing, Line } from 'kad-ui-library/artwork';
import { Circle, G } from 'react-native-svg';

const { colors } = theme;

interface ReplaceIconProps {
  size?: number;
  color?: string;
  /** Of the disc that `hasBackgroundColor` puts behind the arrows. */
  colorSecondary?: string;
  hasBackgroundColor?: boolean;
  hasBorder?: boolean;
}

export function ReplaceIcon({
  size = 24,
  color = DARK,
  colorSecondary,
  hasBackgroundColor,
  hasBorder,
}: ReplaceIconProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      {hasBackgroundColor && <Circle cx={12} cy={12} r={12} fill={colorSecondary ?? colors.skyLight} />}
      {hasBorder && <Circle cx={12} cy={12} r={11.4} stroke={color} strokeWidth={1.2} />}
      <Line d="M9 17V7M6.3 9.7L9 7l2.7 2.7M15 7v10m-2.7-2.7L15 17l2.7-2.7" stroke={color} strokeWidth={1.5} />
    </Drawing>
  );
}

export function NoBackupIcon({ size = 24, hasBackgroundColor }: { size?: number; hasBackgroundColor?: boolean }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      {hasBackgroundColor && <Circle cx={12} cy={12} r={12} fill={colors.skyLight} />}
      <G stroke={DARK}>
        <Line d="M9 3.5h6V7l2.5 3v9a1.5 1.5 0 0 1-1.5 1.5H8A1.5 1.5 0 0 1 6.5 19v-9L9 7z" strokeWidth={1.5} />
        <Line d="M21 3L3 21" />
      </G>
    </Drawing>
  );
}
