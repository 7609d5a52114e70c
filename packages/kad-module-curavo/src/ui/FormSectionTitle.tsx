/*
 * Stacks a section's title, announced as a header, over an optional note. Both take their text
 * styles from the shared section styles.
 */
import { addPrefix, CustomText } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { sectionStyles } from './sectionStyles';

interface FormSectionTitleProps {
  title: string;
  /**
   * Undefined and an empty string both leave the note out, so no blank line or gap remains under
   * the title.
   */
  subTitle?: string;
  titleTestID?: string;
  subtitleTestID?: string;
}

export function FormSectionTitle({ title, subTitle, titleTestID, subtitleTestID }: FormSectionTitleProps) {
  return (
    <View style={styles.titles}>
      <CustomText
        value={title}
        accessibilityRole="header"
        testID={addPrefix('form-section-title', titleTestID)}
        style={sectionStyles.title}
      />
      {subTitle ? (
        <CustomText
          value={subTitle}
          testID={addPrefix('form-section-subtitle', subtitleTestID)}
          style={sectionStyles.note}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ titles: { gap: 8 } });
