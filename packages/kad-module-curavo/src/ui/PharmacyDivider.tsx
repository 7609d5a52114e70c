/*
 * Draws a full-width line, one point high by default.
 */
import { addPrefix, theme } from 'kad-ui-library';
import { View } from 'react-native';

interface PharmacyDividerProps {
  testID?: string;
  height?: number;
  backgroundColor?: string;
  marginTop?: number;
  marginBottom?: number;
}

export function PharmacyDivider({ testID, ...look }: PharmacyDividerProps) {
  // Defaults replace only undefined, so an explicit height of 0 stays 0. The width cannot be
  // changed by the caller.
  const { height = 1, backgroundColor = theme.colors.skyLighter, marginTop = 0, marginBottom = 0 } = look;
  return (
    <View
      testID={addPrefix('divider', testID)}
      style={{ width: '100%', height, backgroundColor, marginTop, marginBottom }}
    />
  );
}
