/*
 * Draws line icons for links to the pharmacy's screens and phone. Each scales a fixed view box to
 * the size it is given, and takes its colour from the caller or a default.
 */
import { DARK, Drawing, Line } from 'kad-ui-library/artwork';

interface LinkIconProps {
  width?: number;
  height?: number;
  color?: string;
  strokeWidth?: number;
  testID?: string;
}

/**
 * `strokeWidth` applies to the person and the ring; the plus sign keeps the default width of
 * `Line`.
 */
export function PatientProfilesIcon({ color = DARK, strokeWidth = 2.044, ...root }: LinkIconProps) {
  return (
    <Drawing viewBox="0 0 24 24" {...root}>
      <Line
        d="M21.6 12A9.6 9.6 0 1 0 12 21.6M8.25 9.5a3.75 3.75 0 1 0 7.5 0 3.75 3.75 0 1 0-7.5 0M5.6 19.1c1-2.2 3.2-3.4 6.4-3.4"
        stroke={color}
        strokeWidth={strokeWidth}
      />
      <Line d="M18.7 14.9v7m-3.5-3.5h7" stroke={color} />
    </Drawing>
  );
}

export function ScriptJarIcon({ color = DARK, strokeWidth = 2, ...root }: LinkIconProps) {
  return (
    <Drawing viewBox="0 0 24 24" {...root}>
      <Line
        d="M6.9 8.7h10.2q1.3 0 1.3 1.3v11.7q0 1.3-1.3 1.3H6.9q-1.3 0-1.3-1.3V10q0-1.3 1.3-1.3M6.1 1h11.75v4.3H6.1zM7.5 5.3v3.4m9.3-3.4v3.4"
        stroke={color}
        strokeWidth={strokeWidth}
      />
      <Line d="M12.1 13.25v5.7M9.25 16.1h5.7" stroke={color} />
    </Drawing>
  );
}

/**
 * The view box is 16 wide, not 24, so the stroke is thinner to match: at the default size, 1.33333
 * × 24 / 16 gives a width of 2.
 */
export function PharmacyPhoneIcon({ width = 24, height = 24, color = '#00A289', testID }: LinkIconProps) {
  return (
    <Drawing viewBox="0 0 16 16" width={width} height={height} testID={testID}>
      <Line
        d="M2.7 1.5h2.5L6.5 5 5 6.5q1.5 3 4.5 4.5L11 9.5l3.5 1.3v2.5q0 1.2-1.2 1.2C7 14 2 9 1.5 2.7q0-1.2 1.2-1.2"
        stroke={color}
        strokeWidth={1.33333}
      />
    </Drawing>
  );
}
