/*
 * Draws a coin with the programme's mark in a pale halo and scatters paper strips around it.
 * CelebratedCoin passes its fixed list of strips to Confetti, which also takes other lists and
 * strip sizes. Colours are limited to the three that the Strip type names.
 */
import { Circle, G, Rect } from 'react-native-svg';
import { Masked, Shape } from '../icons/drawing';
import { kudoMark } from './lettering/kudo';

export interface Strip {
  x: number;
  y: number;
  /**
   * In degrees; a positive angle turns the strip clockwise, since y grows downwards in SVG.
   */
  angle: number;
  color: '#FF4219' | '#38A8AE' | '#F9B01B';
}

const COIN_CONFETTI: Strip[] = [
  { x: 8, y: 14, angle: 35, color: '#FF4219' },
  { x: 20, y: 5, angle: -20, color: '#38A8AE' },
  { x: 4, y: 34, angle: -55, color: '#F9B01B' },
  { x: 13, y: 52, angle: 20, color: '#38A8AE' },
  { x: 27, y: 57, angle: -70, color: '#FF4219' },
  { x: 58, y: 3, angle: 50, color: '#F9B01B' },
  { x: 71, y: 11, angle: -30, color: '#38A8AE' },
  { x: 77, y: 29, angle: 15, color: '#FF4219' },
  { x: 72, y: 47, angle: -50, color: '#F9B01B' },
  { x: 58, y: 57, angle: 30, color: '#38A8AE' },
];

/** Paper strips scattered around a picture. */
export function Confetti({ strips, width, height }: { strips: Strip[]; width: number; height: number }) {
  // The position serves as the key, so no two strips of a list may share both x and y. The
  // rotation acts before the translation: a strip turns around its own upper left corner, which
  // then lands on x, y.
  return (
    <G opacity={0.5}>
      {strips.map(({ x, y, angle, color }) => (
        <Rect
          key={`${x} ${y}`}
          width={width}
          height={height}
          fill={color}
          transform={`translate(${x} ${y}) rotate(${angle})`}
        />
      ))}
    </G>
  );
}

/** The programme's coin in a halo, among confetti: 82 × 63. */
export function CelebratedCoin() {
  // All circles share the centre 41, 31.5, the middle of 82 × 63. Their radii of 17, 23 and 29
  // leave two halo rings, each 6 wide.
  return (
    <>
      <G opacity={0.3}>
        <Circle cx={41} cy={31.5} r={29} fill="#F9B01B" opacity={0.4} />
        <Circle cx={41} cy={31.5} r={23} fill="#FF4219" />
      </G>
      <Circle cx={41} cy={31.5} r={17} fill="#FF4219" />
      <Masked by={<Circle cx={41} cy={31.5} r={17} fill="white" />}>
        <Shape d={kudoMark} fill="white" transform="translate(31.9 22.6) scale(.325)" />
      </Masked>
      <Confetti strips={COIN_CONFETTI} width={1.87001} height={4.98669} />
    </>
  );
}
