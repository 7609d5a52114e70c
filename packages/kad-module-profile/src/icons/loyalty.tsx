/*
 * Draws the loyalty icons from the shared mark, card and plus artwork. Two of them spread root
 * props over a 45 by 45 drawing, two accept just width and height, and one accepts nothing. Some
 * exported names differ only in the case of one letter, so check the capitals when importing.
 */
import {
  DARK,
  Drawing,
  type IconProps,
  KudoPlus,
  kudoMark,
  type RootProps,
  Shape,
  SizedDrawing,
  TiltedCard,
} from 'kad-ui-library/artwork';
import { Path, Rect } from 'react-native-svg';

// Between the corners of the mark.
const SPLINTERS = [22.5, 67.5, 112.5, 157.5, 202.5, 247.5, 292.5, 337.5];

export function KudoSavingsIcon(root: RootProps) {
  // One splinter is drawn at the top, centred on x 22.5 and narrowing towards the middle, then
  // turned about the centre (22.5, 22.5). The eight angles are 45 degrees apart and double as
  // keys, so they must stay distinct.
  return (
    <Drawing width={45} height={45} viewBox="0 0 45 45" {...root}>
      {SPLINTERS.map((angle) => (
        <Path key={angle} d="M21.6 1.5h1.8l-.5 5.5h-.8z" fill="#FFD6CD" transform={`rotate(${angle} 22.5 22.5)`} />
      ))}
      <Shape d={kudoMark} fill="#FF4219" transform="translate(10.5 10.7) scale(.43)" />
      <Rect x={12} y={12.6} width={1.2} height={4.4} rx={0.6} fill="white" />
    </Drawing>
  );
}

/** The paid tier; its tag runs out of the picture at the right. */
export function KudoSavingsPlusIcon(root: RootProps) {
  return (
    <Drawing width={45} height={45} viewBox="0 0 45 45" {...root}>
      <KudoPlus bandColor="#00EC1F" color="black" transform="translate(.5 3.5) scale(.515)" />
    </Drawing>
  );
}

/** The paid tier among the topics of the help centre. */
export function KudosavingsPlusIcon({ width = 25, height = 25 }: IconProps) {
  // The scale is about half that of the 45-unit icon, .259 against .515, to suit the smaller box.
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height}>
      <KudoPlus bandColor="#00FF00" color="#161C23" transform="translate(0 3) scale(.259)" />
    </SizedDrawing>
  );
}

export function Kudosavings({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[26, 25]} width={width} height={height}>
      <Shape d="M5 23.2l18-4.200.8.7-17.5 4.6z" fill="#161C23" opacity={0.3} />
      <TiltedCard transform="translate(.4 7.8) scale(.5)" />
    </SizedDrawing>
  );
}

export function KudoIcon() {
  // A faint fill and an outline of the same mark; both transforms must stay equal or the outline
  // slips off its fill.
  return (
    <SizedDrawing box={[29, 28]}>
      <Shape d={kudoMark} fill={DARK} opacity={0.2} transform="translate(1.5 1.5) scale(.46)" />
      <Shape d={kudoMark} stroke={DARK} strokeWidth={4} transform="translate(1.5 1.5) scale(.46)" />
    </SizedDrawing>
  );
}
