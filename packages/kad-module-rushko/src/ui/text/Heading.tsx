import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

/** The grey band over a section of a page. */
export function Heading({ text }: { text?: string }) {
  return (
    <View style={styles.band}>
      <CustomText
        value={text}
        accessibilityRole="header"
        fontFamily={Fonts.OpenSansSemiBold600}
        fontSize={12}
        lineHeight={16}
        fontColor={theme.colors.charcoalbase}
        textTransform="uppercase"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: theme.padding, paddingBottom: 5, backgroundColor: theme.colors.skyLight },
});
