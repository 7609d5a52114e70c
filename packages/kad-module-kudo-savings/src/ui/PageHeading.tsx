import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

/** Capitals over a rule, at the top of the plan's pages. */
export function PageHeading({ value, testID }: { value: string; testID?: string }) {
  return (
    <View style={styles.heading}>
      <CustomText
        value={value}
        accessibilityRole="header"
        headingLevel={1}
        fontSize={28}
        lineHeight={28}
        fontFamily={Fonts.OpenSansExtraBold800}
        textTransform="uppercase"
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The text begins where `ScreenBodyTitle` has it on the pages beside these.
  heading: {
    marginHorizontal: 16,
    paddingHorizontal: 10,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderColor: theme.colors.skyBase,
  },
});
