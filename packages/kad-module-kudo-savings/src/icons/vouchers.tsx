import {
  brindleWord,
  Defs,
  type IconProps,
  LocalIds,
  PurseletEmblem,
  purseletWord,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { G, LinearGradient, Stop } from 'react-native-svg';

export function BrindleVoucherLogo({ width = 84, height = 16, fillColor = '#FFFFFF' }: IconProps) {
  return (
    <SizedDrawing box={[84.4516, 16]} width={width} height={height}>
      <Shape d={brindleWord} fill={fillColor} transform="translate(.2 2)" />
    </SizedDrawing>
  );
}

/** The brand of the wallet credit: from orange at the upper right to violet at the lower left. */
export function PurseletIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[132, 51]} width={width} height={height}>
      <G transform="translate(0 6) scale(1.7)">
        <PurseletEmblem />
      </G>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <LinearGradient id={id('word')} x1={-60} y1={20} x2={140} y2={30} gradientUnits="userSpaceOnUse">
                <Stop offset={0.576837} stopColor="#FF4F29" />
                <Stop offset={0.854912} stopColor="#6644FE" />
                <Stop offset={0.87869} stopColor="#6644FE" />
              </LinearGradient>
            </Defs>
            <Shape d={purseletWord} fill={`url(#${id('word')})`} transform="translate(45 12)" />
          </>
        )}
      </LocalIds>
    </SizedDrawing>
  );
}
