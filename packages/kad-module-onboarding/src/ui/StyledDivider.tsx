import { View } from 'react-native';

interface StyledDividerProps {
  color?: string;
  marginTop?: number;
  marginBottom?: number;
}

export function StyledDivider({ color = '#DFE3E8', marginTop, marginBottom }: StyledDividerProps) {
  return <View style={{ width: '100%', height: 0.6, backgroundColor: color, marginTop, marginBottom }} />;
}
