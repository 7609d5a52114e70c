import { Circle, G, Rect } from 'react-native-svg';
import { Line, Shape } from '../icons/drawing';
import { arrowHeadShape, arrowShaftShape } from './shapes/arrows';
import { ringShape, tickLongShape, tickShortShape } from './shapes/signs';

interface SignProps {
  color?: string;
  transform?: string;
}

/** An arrow pointing right, in the middle 16 units of the 24 grid. */
export function Arrow({ color, transform }: SignProps) {
  return (
    <G transform={transform}>
      <Shape d={arrowHeadShape} fill={color} />
      <Shape d={arrowShaftShape} fill={color} />
    </G>
  );
}

/** The two strokes of a tick, in the middle of the 24 grid. */
export function TickMark({ color, transform }: SignProps) {
  return (
    <G transform={transform}>
      <Shape d={tickShortShape} fill={color} />
      <Shape d={tickLongShape} fill={color} />
    </G>
  );
}

/** A tick in a ring over a tinted disc, 24 across. */
export function RingedTick({ color }: SignProps) {
  return (
    <>
      <Circle cx={12} cy={12} r={10} fill={color} opacity={0.2} />
      <Shape d={ringShape} fill={color} />
      <TickMark color={color} />
    </>
  );
}

/** The letter i in a ring. */
export function InfoSign({ color }: SignProps) {
  return (
    <>
      <Shape d={ringShape} fill={color} />
      <Rect x={11} y={10} width={2} height={8} rx={1} fill={color} />
      <Circle cx={12} cy={7} r={1.25} fill={color} />
    </>
  );
}

/** The tick in the knob of a switch, 17 × 16. */
export function KnobTick({ color }: SignProps) {
  return (
    <>
      <Line d="M4.5 8.5l3 3" stroke={color} />
      <Line d="M7.5 11.5l5.5-7" stroke={color} />
    </>
  );
}

/** The cross in the knob of a switch, 16 × 17. */
export function KnobCross({ color }: SignProps) {
  return (
    <>
      <Line d="M4 4.5l8 8" stroke={color} />
      <Line d="M12 4.5l-8 8" stroke={color} />
    </>
  );
}

/** A round check box, 24 across; the empty one is grey. */
export function RoundCheck({ checkedColor, ringColor = '#C4CDD5' }: { checkedColor?: string; ringColor?: string }) {
  return (
    <G transform="translate(.5 0)">
      <Circle cx={12} cy={12} r={12} fill={checkedColor ?? '#ECF0F4'} />
      <Shape d={ringShape} fill={checkedColor ?? ringColor} />
      {checkedColor != null && <TickMark color="white" />}
    </G>
  );
}

/** A square check box on a pale tile, 48 across. */
export function CheckTile({ isChecked = false }) {
  return (
    <>
      <Rect width={48} height={48} rx={15} fill="#F4F6F8" />
      <Rect
        x={13}
        y={13}
        width={22}
        height={22}
        rx={5}
        fill={isChecked ? '#38A8AE' : '#ECF0F4'}
        stroke={isChecked ? '#38A8AE' : '#C4CDD5'}
        strokeWidth={2}
      />
      {isChecked && <TickMark color="white" transform="translate(12 12)" />}
    </>
  );
}
