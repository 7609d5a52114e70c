import { View } from 'react-native';

interface StyledDividerProps {
  color?: string;
  marginTop?: number;
  marginBottom?: number;
}

export function StyledDivider({ color = '#DFE3E8', marginTop, marginBottom }: StyledDividerProps) {
  // A border: a view of this height would vanish where its edges round to the same pixel.
  return <View style={{ width: '100%', borderTopWidth: 0.6, borderTopColor: color, marginTop, marginBottom }} />;
}
