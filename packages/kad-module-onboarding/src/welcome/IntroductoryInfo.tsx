import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

interface IntroductoryInfoProps {
  title: string;
  description: string;
  testId: string;
}

export function IntroductoryInfo({ title, description, testId }: IntroductoryInfoProps) {
  return (
    <View style={styles.info} accessibilityLiveRegion="polite">
      <CustomText
        value={title}
        accessibilityRole="header"
        headingLevel={1}
        accessibilityLabel={title}
        testID={generateTestId(testId)}
        fontSize={32}
        lineHeight={36}
        letterSpacing={-1}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={theme.colors.charcoalDark}
        textAlign="center"
      />
      <CustomText
        value={description}
        accessibilityLabel={description}
        testID={generateTestId(testId)}
        fontSize={16}
        lineHeight={20}
        fontColor={theme.colors.greyLight}
        textAlign="center"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: 25 },
});
