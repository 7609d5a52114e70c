/*
 * Shows a message in the middle of an otherwise empty page, with an optional heading above it. The
 * message is centred in the space that the heading leaves, not in the whole page.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { HorizontalLineDivider } from './dividers';

const { colors } = theme;

/** In place of a page whose data did not come. */
export function EmptyScreenPlaceholder({ headingText, bodyText }: { headingText?: string; bodyText?: string }) {
  // An empty heading takes its divider and padding away too. The double negation matters: a bare
  // empty string would be drawn as text outside a text element, which React Native doesn't allow.
  return (
    <View style={styles.page}>
      {!!headingText && (
        <View style={styles.heading}>
          <CustomText
            value={headingText}
            accessibilityRole="header"
            fontFamily={Fonts.OpenSansExtraBold800}
            fontSize={28}
            fontColor={colors.black80}
            textTransform="uppercase"
          />
          <HorizontalLineDivider />
        </View>
      )}
      <View style={styles.body}>
        <CustomText
          value={bodyText}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize={20}
          lineHeight={28}
          fontColor={colors.greyLighter}
          textAlign="center"
        />
      </View>
    </View>
  );
}

/**
 * The body's side padding is four times that of the heading, which keeps the message in a narrow
 * column.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  heading: { paddingTop: theme.padding, paddingHorizontal: theme.padding },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: theme.padding * 4 },
});
