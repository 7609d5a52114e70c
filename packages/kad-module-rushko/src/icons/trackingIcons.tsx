import { generateTestId } from 'kad-engine';
import { alertLine, DARK, type IconProps, Line, openHandLine, Shape, SizedDrawing } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

const GREY = '#919EAB';

export function ReturnFailedIcon({ width, height, color = '#DB504A' }: IconProps) {
  return (
    <SizedDrawing box={[41, 40]} width={width} height={height} testID={generateTestId('return-failed-icon')}>
      <Circle cx={20.5} cy={20} r={20} fill="#ECF0F4" />
      <Line d={alertLine} stroke={color} transform="translate(8.5 7)" />
    </SizedDrawing>
  );
}

interface OnDiscProps extends IconProps {
  testId: string;
  children: ReactNode;
}

/** A picture on the grid of 24 in the middle of a pale disc. */
function OnDisc({ width, height, testId, children }: OnDiscProps) {
  return (
    <SizedDrawing box={[41, 41]} width={width} height={height} testID={generateTestId(testId)}>
      <Circle cx={20.5} cy={20.5} r={20} fill="#F4F6F8" />
      <G transform="translate(8.5 8.5)">{children}</G>
    </SizedDrawing>
  );
}

export function ReturnCardTrackingIcon({ color = GREY, ...size }: IconProps) {
  return (
    <OnDisc {...size} testId="return-card-tracking-icon">
      <LabelledBox color={color} />
    </OnDisc>
  );
}

export function OrdersIcon() {
  return (
    <SizedDrawing box={[27, 26]}>
      <G transform="translate(.3 -.2) scale(1.1)">
        <Rect x={3} y={3} width={18} height={18} rx={2} fill={DARK} opacity={0.2} />
        <LabelledBox color={DARK} />
      </G>
    </SizedDrawing>
  );
}

/** A parcel with a label over its edge and two lines of an address: 24 × 24. */
function LabelledBox({ color }: { color: string }) {
  return (
    <Line
      d="M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM9 3v7l3-2 3 2V3M7 17h3M14 17h3"
      stroke={color}
    />
  );
}

/** A shop with a striped awning; the pin in its doorway says that this is where the parcel goes. */
export function ReturnTrackingIcon({ color = GREY, ...size }: IconProps) {
  return (
    <OnDisc {...size} testId="return-tracking-icon">
      <Path d="M8.5 2H12v7H7zM15.5 2H19l3 7h-5z" fill={color} />
      <Line d="M5 2h14l3 7H2zM4 9v13M20 9v13" stroke={color} />
      <Shape
        d="M12 12a4.5 4.5 0 0 1 4.5 4.5c0 3-2.7 5-4.5 6.5-1.8-1.5-4.5-3.5-4.5-6.5A4.5 4.5 0 0 1 12 12zM10.5 16.5a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0"
        fill={color}
      />
    </OnDisc>
  );
}

export function ReturnCollectionTrackingIcon({ color = GREY, ...size }: IconProps) {
  return (
    <OnDisc {...size} testId="return-collection-tracking-icon">
      <Rect x={8} y={1} width={11} height={8.5} rx={1.5} stroke={color} strokeWidth={2} />
      <Path d="M12 1h3v4.5h-3z" fill={color} />
      <Line d={openHandLine} stroke={color} transform="translate(0 4)" />
    </OnDisc>
  );
}
