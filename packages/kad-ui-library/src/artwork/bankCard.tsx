import { Rect } from 'react-native-svg';
import { Line, Shape } from '../icons/drawing';
import { cardFrameShape } from './shapes/money';

/** A bank card with its chip and the groups of its number: 24 × 18. */
export function BankCard({ color }: { color: string }) {
  return (
    <>
      <Shape d={cardFrameShape} fill={color} transform="translate(0 -3)" />
      <Rect x={14.5} y={4.5} width={5} height={4} rx={1} fill={color} />
      <Line d="M5 13.5h1M9 13.5h1M13 13.5h1M17 13.5h1" stroke={color} />
    </>
  );
}
