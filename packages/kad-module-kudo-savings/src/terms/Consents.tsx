/*
 * Prints the bundled introduction and clauses in a scrolling page, without any request. Headings
 * serve as React keys, so they must stay unique, and a clause without a body shows its heading
 * alone. The close button stands outside the scroll area, so it stays in view however long the
 * text is.
 */
import { FocusAwareStatusBar, type ScreenProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ExtraBold, RichText } from '../ui/RichText';
import { CloseButton } from './CloseButton';
import { clauses, introduction } from './termsAndConditions';

/** The terms that come with the app, for reading without the content service. */
export function Consents({ navigation }: ScreenProps<'module-kudo-savings-Consents'>) {
  // Pads the whole page, so that the button at its foot stays above the system's bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <ScrollView contentContainerStyle={styles.content}>
        <RichText>{introduction}</RichText>
        {clauses.map(({ heading, body }) => (
          <View key={heading}>
            <RichText role="heading">
              <ExtraBold>{heading}</ExtraBold>
            </RichText>
            {body ? <RichText>{body}</RichText> : null}
          </View>
        ))}
      </ScrollView>
      <CloseButton onPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  content: { gap: 16, padding: 16 },
});
