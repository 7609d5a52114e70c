import { theme } from 'kad-ui-library';
import { alertLine, Drawing, type IconProps, InfoSign, Line, ringShape, Shape, TickMark } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { Circle, G, Rect } from 'react-native-svg';

const { positiveBase, alertBase, errorBase } = theme.colors;

export const SuccessIcon = ({ color = positiveBase, ...size }: IconProps) => (
  <Centre {...size}>
    <Shape d={ringShape} fill={color} />
    <TickMark color={color} />
  </Centre>
);

export const InfoIcon = ({ color = '#1BB1AA', ...size }: IconProps) => (
  <Centre {...size}>
    <Rect x={-12} y={-12} width={48} height={48} rx={15} fill="white" />
    <InfoSign color={color} />
  </Centre>
);

export const WarningIcon = ({ color = alertBase, ...size }: IconProps) => (
  <Centre {...size}>
    <Line d={TRIANGLE} stroke={color} />
    <Rect x={11} y={8.5} width={2} height={5.5} rx={1} fill={color} />
    <Circle cx={12} cy={17} r={1.1} fill={color} />
  </Centre>
);

export const ErrorIcon = ({ color = errorBase, width = 24, height = 24 }: IconProps) => (
  <Drawing viewBox="0 0 24 24" width={width} height={height}>
    <Line d={alertLine} stroke={color} />
  </Drawing>
);

/** As large as it is told to be, with the exclamation mark cut out. Nothing uses it yet. */
export const DangerIcon = ({ width, height }: IconProps) => (
  <Drawing viewBox="0 0 20 17" width={width} height={height}>
    <Shape
      d="M11.73 1l8 13a2 2 0 0 1-1.73 3H2a2 2 0 0 1-1.73-3l8-13a2 2 0 0 1 3.46 0zM9 6v4a1 1 0 0 0 2 0V6a1 1 0 0 0-2 0zM8.9 13.6a1.1 1.1 0 1 0 2.2 0 1.1 1.1 0 1 0-2.2 0z"
      fill={errorBase}
    />
  </Drawing>
);

/** The middle of a 48 grid; its children are drawn on a grid of 24. */
const Centre = ({ width = 24, height = 24, children }: IconProps & { children: ReactNode }) => (
  <Drawing viewBox="12 12 24 24" width={width} height={height}>
    <G transform="translate(12 12)">{children}</G>
  </Drawing>
);

const TRIANGLE = 'm21.73 18-8-14a2 2 0 0 0-3.48 0l-8 14A2 2 0 0 0 4 21h16a2 2 0 0 0 1.73-3z';
