/*
 * Draws two script icons that share a default grey and size props. `color` is taken out for the
 * strokes and fills, and the rest goes to `Drawing`.
 */
import { Drawing, Line, Shape } from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';

const GREY = '#454F5B';

interface ScriptIconProps {
  width?: number;
  height?: number;
  color?: string;
  testID?: string;
}

/**
 * The page's outline stops short at the upper left, leaving room for the ticked circle.
 */
export function InStoreScriptIcon({ color = GREY, ...root }: ScriptIconProps) {
  return (
    <Drawing viewBox="0 0 24 24" {...root}>
      <Line d="M13.5 4H20q2 0 2 2v15q0 2-2 2H8q-2 0-2-2v-7.5" stroke={color} strokeWidth={1.6} />
      <Line d="M12.5 11.5h.1m2.4 0h3.5M10 15h.1m2.4 0h6M10 18.5h.1m2.4 0h6" stroke={color} strokeWidth={1.6} />
      <Circle cx={6} cy={6} r={5.5} fill={color} />
      <Line d="m3.6 6.2 1.7 1.7 3.1-3.5" stroke="white" strokeWidth={1.4} />
    </Drawing>
  );
}

/**
 * The three text lines run the opposite way round to the page's outline, which makes them holes in
 * the fill: the background shows through.
 */
export function ScriptDocumentIcon({ color = GREY, ...root }: ScriptIconProps) {
  return (
    <Drawing viewBox="0 0 12 12" {...root}>
      <Shape
        d="M2.5.5h7q1 0 1 1v9q0 1-1 1h-7q-1 0-1-1v-9q0-1 1-1M3.5 3v1h5V3zm0 2.5v1h5v-1zm0 2.5v1h3V8z"
        fill={color}
      />
    </Drawing>
  );
}
