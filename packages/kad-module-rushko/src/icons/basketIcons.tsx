import { theme } from 'kad-ui-library';
import { alertLine, Drawing, Line, type RootProps, Shape, starLine, tagLine } from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';
import type { GlyphProps } from './kitIcons';
import { LineIcon } from './LineIcon';

const { colors } = theme;

export function DeleteIcon({ size = 22, color = colors.black, hasBackgroundColor, ...root }: GlyphProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 22 22" {...root}>
      {hasBackgroundColor && <Rect width={22} height={22} rx={15} fill={colors.skyLight} />}
      <Shape
        d="M9.2 2.5h3.6a1 1 0 0 1 1 1v1h3.3a.9.9 0 0 1 0 1.8H4.9a.9.9 0 0 1 0-1.8h3.3v-1a1 1 0 0 1 1-1zM5.4 7.6h11.2l-.8 10.1a2 2 0 0 1-2 1.8H8.2a2 2 0 0 1-2-1.8zM8.6 10v7h1.3v-7zm3.5 0v7h1.3v-7z"
        fill={color}
      />
    </Drawing>
  );
}

const SAVE =
  'M11.3 16.9c-1.5-1.7-5.1-1.2-5.1 1 0 2.8 5.3 1.3 5.3 4.2 0 2.3-3.9 2.8-5.5 1M13.8 24l2.9-8 2.9 8m-4.9-2.2h4M21 16l2.9 8 2.9-8M34 16h-4.4v8H34m-4.4-4h3.8';

export function SaveBadgeIcon({ size = 40, ...root }: RootProps & { size?: number }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 40 40" {...root}>
      <Circle cx={20} cy={20} r={20} fill={colors.specialRed} />
      <Line d={SAVE} stroke={colors.white} strokeWidth={1.9} />
    </Drawing>
  );
}

type TintProps = Pick<GlyphProps, 'size' | 'color'>;

function lineIcon(d: string, ownColor: string) {
  return function Icon({ size, color = ownColor }: TintProps) {
    return <LineIcon line={d} size={size} color={color} strokeWidth={2} />;
  };
}

export const WarningSignIcon = lineIcon(alertLine, colors.errorBase);
export const RemoveIcon = lineIcon('M7 7l10 10m0-10L7 17', colors.charcoalbase);
export const InfoRingIcon = lineIcon('M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm0 9.5v5m0-9h.01', colors.charcoalbase);

function discIcon(d: string, ownColor: string) {
  return function DiscIcon({ size = 24, color = ownColor }: TintProps) {
    return (
      <Drawing width={size} height={size} viewBox="0 0 24 24">
        <Circle cx={12} cy={12} r={12} fill={color} />
        <G transform="translate(4.8 4.8) scale(.6)">
          <Line d={d} stroke={colors.white} strokeWidth={2.4} />
        </G>
      </Drawing>
    );
  };
}

export const DealIcon = discIcon(tagLine, colors.kudoSavings);
export const MedicalCoverIcon = discIcon('M12 5v14M5 12h14', colors.curavoTeal);
export const PersonalDealIcon = discIcon(starLine, colors.kudoSavings);
