import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export function StyledScreenWrapper({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1, backgroundColor: theme.colors.white }}>{children}</View>;
}
