import { generateTestId } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { DARK, Drawing, Line } from 'kad-ui-library/artwork';
import { Circle, Rect, Text } from 'react-native-svg';
import { Glyph, type GlyphProps } from './kitIcons';

export function MinusIcon({ color = DARK, ...glyph }: GlyphProps) {
  return (
    <Glyph {...glyph}>
      <Line d="M15.5 24h17" stroke={color} />
    </Glyph>
  );
}

export function QuickAddIcon({ size, color }: { size: number; color: string }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 33 33">
      <Rect width={33} height={33} rx={11} fill={color} />
      <Line d="M16.5 10v13M10 16.5h13" stroke={theme.colors.white} strokeWidth={2.5} />
    </Drawing>
  );
}

const AGE_RED = '#D62700';
const ageLettering = {
  x: 12.5,
  fill: '#454F5B',
  fontFamily: Fonts.OpenSansExtraBold800,
  textAnchor: 'middle',
} as const;

export function AgeRestrictionIcon({ size = 30 }: { size?: number }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 25 25">
      <Circle cx={12.5} cy={12.5} r={10.5} stroke={AGE_RED} strokeWidth={1.6} fill={theme.colors.white} />
      <Line d="M19.9 5.1L5.1 19.9" stroke={AGE_RED} strokeWidth={1.2} />
      <Text {...ageLettering} y={9} fontSize={3.6}>
        UNDER
      </Text>
      <Text {...ageLettering} y={18.5} fontSize={10.5}>
        18
      </Text>
    </Drawing>
  );
}

const HEART = 'M12 21l-8-8.2A5.4 5.4 0 0 1 12 5.2a5.4 5.4 0 0 1 8 7.6z';

export function LoveIcon({ color = DARK, ...glyph }: GlyphProps) {
  const fill = glyph.hasBackgroundColor ? color : 'none';
  return (
    <Glyph {...glyph}>
      <Line d={HEART} transform="translate(10.5 10.3) scale(1.1)" stroke={color} fill={fill} fillOpacity={0.2} />
    </Glyph>
  );
}

export function LoveIconOutlineAndFilled({
  strokeColor = DARK,
  fillColor,
}: {
  strokeColor?: string;
  fillColor?: string;
}) {
  return (
    <Drawing viewBox="0 0 24 24" testID={generateTestId('LoveIconOutlineAndFilled')}>
      <Line d={HEART} stroke={strokeColor} fill={fillColor ?? 'none'} />
    </Drawing>
  );
}

export function AddToListIcon({ size, color = DARK }: GlyphProps) {
  return (
    <Glyph size={size} viewBox="0 0 24 24">
      <Line d="M2 5h17M2 11h17M2 17h9m8-2v7m-3.5-3.5h7" stroke={color} />
    </Glyph>
  );
}

export function NewListIcon({ size, color = DARK }: GlyphProps) {
  return (
    <Glyph size={size} viewBox="0 0 24 24">
      <Rect x={1.5} y={1.5} width={21} height={21} rx={6} stroke={color} strokeWidth={2} />
      <Line d="M12 7.5v9M7.5 12h9" stroke={color} />
    </Glyph>
  );
}
