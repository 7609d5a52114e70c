import { Fonts } from 'kad-ui-library';
import { Drawing } from 'kad-ui-library/artwork';
import { Rect, Text } from 'react-native-svg';
import { CardIcons } from '../constants';

interface Face {
  name: string;
  fontSize: number;
  color: string;
  background: string;
}

/** Plain cards with the name of their kind. */
const faces = new Map<string, Face>([
  [CardIcons.Mastercard, { name: 'Mastercard', fontSize: 6.6, color: '#EB001B', background: '#FFFFFF' }],
  [CardIcons.VISA, { name: 'VISA', fontSize: 14, color: '#1434CB', background: '#FFFFFF' }],
  [CardIcons.AmericanExpress, { name: 'AMEX', fontSize: 12, color: '#006FCF', background: '#FFFFFF' }],
  [CardIcons.RCS, { name: 'RCS', fontSize: 14.5, color: '#DE4E2A', background: '#FFFFFF' }],
  [CardIcons.StaffCard, { name: 'STAFF', fontSize: 11, color: '#D50019', background: '#FFFFFF' }],
  [CardIcons.CapitecPay, { name: 'Capitec Pay', fontSize: 6.4, color: '#FFFFFF', background: '#22577A' }],
  [CardIcons.TallybankCard, { name: 'Tallybank', fontSize: 7.2, color: '#FFFFFF', background: '#3F7D3B' }],
]);

interface Props {
  icon?: string | null;
  width?: number;
  height?: number;
  strokeWidth?: number;
  /** The small form. */
  useBaseIcon?: boolean;
}

/** The kind of a bank card as a small card; nothing for a kind without one. */
export function CardSvgIcon({ icon, useBaseIcon, width = useBaseIcon ? 32 : 48, height = 32, strokeWidth = 1 }: Props) {
  const face = faces.get(icon ?? '');
  if (!face) return null;
  return (
    <Drawing width={width} height={height} viewBox="0 0 48 32">
      <Rect
        x={0.5}
        y={0.5}
        width={47}
        height={31}
        rx={4}
        fill={face.background}
        stroke="#C4CDD5"
        strokeWidth={strokeWidth}
      />
      <Text
        x={24}
        y={16 + face.fontSize * 0.36}
        textAnchor="middle"
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize={face.fontSize}
        fill={face.color}
      >
        {face.name}
      </Text>
    </Drawing>
  );
}
