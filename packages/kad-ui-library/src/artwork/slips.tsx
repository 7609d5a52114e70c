import { Circle, G, Rect } from 'react-native-svg';
import { DARK, Shape } from '../icons/drawing';
import { slidersShape } from './shapes/changes';
import { receiptShape } from './shapes/money';

/** Three sliders, the centres of their knobs tinted: 18 × 20. */
export function Sliders({ color }: { color: string }) {
  return (
    <>
      <Shape d={slidersShape} fill={color} />
      <Circle cx={14.5} cy={3.5} r={2} fill={color} opacity={0.2} />
      <Circle cx={11} cy={10} r={2} fill={color} opacity={0.2} />
      <Circle cx={7.5} cy={16.5} r={2} fill={color} opacity={0.2} />
    </>
  );
}

/** A till slip with its amounts in a tinted column: 18 × 24. */
export function TillSlip({ color }: { color: string }) {
  return (
    <>
      <Shape d={receiptShape} fill={color} transform="translate(-3 0)" />
      <Rect x={11} y={3} width={4} height={18} fill={color} opacity={0.2} />
      {[5, 9, 13, 17].map((y) => (
        <G key={y}>
          <Rect x={4} y={y} width={7} height={2} rx={1} fill={DARK} />
          <Rect x={12} y={y} width={2} height={2} rx={1} fill={DARK} />
        </G>
      ))}
    </>
  );
}
