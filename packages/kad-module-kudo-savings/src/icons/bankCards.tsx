/*
 * Draws payment card marks on small card faces. Three of them share a 48 by 32 view box and one
 * edge, while the other two have boxes of their own. The colours are fixed, so a fillColor passed
 * by a caller has no effect.
 */
import { Fonts } from 'kad-ui-library';
import { type IconProps, Masked, Shape, SizedDrawing } from 'kad-ui-library/artwork';
import { Rect, Text } from 'react-native-svg';
import { amex, rcs, staff, visa } from './lettering';

/**
 * The inset of 0.5 keeps the stroke inside the box: half of 0.667 on either side makes it run from
 * about 0.17 to 47.83 across.
 */
function CardEdge({ fill }: { fill?: string }) {
  return <Rect x={0.5} y={0.5} width={47} height={31} rx={2.5} fill={fill} stroke="#C4CDD5" strokeWidth={0.667} />;
}

/**
 * The mask rounds the corners of the ground and the lettering together. The edge comes last and
 * outside the mask, so the lettering cannot cover it.
 */
export function AmericanExpress({ width = 32, height = 22 }: IconProps) {
  return (
    <SizedDrawing box={[48, 32]} width={width} height={height}>
      <Masked by={<Rect width={48} height={32} rx={3} fill="white" />}>
        <Rect width={48} height={32} fill="#fff" />
        <Shape d={amex} fill="#006FCF" />
      </Masked>
      <CardEdge />
    </SizedDrawing>
  );
}

/** As at the checkout. */
export function Mastercard({ width = 32, height = 22 }: IconProps) {
  // The name is live text and not a path, so its look depends on the font being loaded. The middle
  // anchor centres it on x 24, half of the box.
  return (
    <SizedDrawing box={[48, 32]} width={width} height={height}>
      <CardEdge fill="white" />
      <Text x={24} y={18.4} textAnchor="middle" fontFamily={Fonts.OpenSansExtraBold800} fontSize={6.6} fill="#EB001B">
        Mastercard
      </Text>
    </SizedDrawing>
  );
}

export function VISA({ width = 32, height = 22 }: IconProps) {
  return (
    <SizedDrawing box={[48, 32]} width={width} height={height}>
      <CardEdge fill="white" />
      <Shape d={visa} fill="#1434CB" />
    </SizedDrawing>
  );
}

export function StaffCard({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[32, 22]} width={width} height={height}>
      <Rect
        x={0.333333}
        y={0.333333}
        width={31.3333}
        height={20.6667}
        rx={1.66667}
        fill="white"
        stroke="#C4CDD5"
        strokeWidth={0.666667}
      />
      <Shape d={staff} fill="#D50019" />
    </SizedDrawing>
  );
}

/** Its view box is its size: it is never scaled. */
export function RCS({ width = 34, height = 18 }: IconProps) {
  // A size other than 34 by 18 crops the lettering or adds room at its right and bottom.
  return (
    <SizedDrawing box={[width, height]}>
      <Shape d={rcs} fill="#DE4E2A" />
    </SizedDrawing>
  );
}
