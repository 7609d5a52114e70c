import { theme } from 'kad-ui-library';
import { View } from 'react-native';

interface HorizontalLineDividerProps {
  height?: number;
  color?: string;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
  testID?: string;
}

export function HorizontalLineDivider({ height, color, testID, ...margins }: HorizontalLineDividerProps) {
  return (
    <View
      testID={testID}
      style={{ ...margins, alignSelf: 'stretch', height: height || 1, backgroundColor: color || theme.colors.skyBase }}
    />
  );
}

interface StyledDividerProps extends Pick<HorizontalLineDividerProps, 'color' | 'marginTop' | 'marginBottom'> {
  marginX?: number;
}

/** A thin line that keeps the page's side margins. */
export function StyledDivider({ marginX = theme.margin, ...line }: StyledDividerProps) {
  return <HorizontalLineDivider {...line} marginLeft={marginX} marginRight={marginX} />;
}
