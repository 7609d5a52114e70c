import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Pressable } from 'react-native';

interface TextLinkProps {
  title: string;
  onPress: () => void;
  testID: string;
}

/** A centred text button, for the "Why do you need …?" questions. */
export function TextLink({ title, onPress, testID }: TextLinkProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={generateTestId(testID)}
      onPress={onPress}
      style={{ minHeight: 44, alignSelf: 'center', justifyContent: 'center' }}
    >
      <CustomText
        value={title}
        accessibilityRole="none"
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.brindleTeal}
        textAlign="center"
      />
    </Pressable>
  );
}
