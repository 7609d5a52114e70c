import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Parts that belong together, under their name. */
export function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ gap: 12 }}>
      <CustomText
        value={title}
        accessibilityRole="header"
        fontSize={12}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={theme.colors.greyLighter}
      />
      {children}
    </View>
  );
}
