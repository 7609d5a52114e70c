import type { ScreenProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ExtraBold, RichText } from '../ui/RichText';
import { CloseButton } from './CloseButton';
import { termsAndConditions } from './termsAndConditions';

/** The terms that come with the app, for reading without the content service. */
export function Consents({ navigation }: ScreenProps<'module-kudo-savings-Consents'>) {
  return (
    <>
      <StatusBar barStyle="light-content" />
      <DisplayTermsAndConditions onClosePress={() => navigation.goBack()} />
    </>
  );
}

function DisplayTermsAndConditions({ onClosePress }: { onClosePress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.content}>
        {termsAndConditions.content.map(({ accordionHeader, body, subsection }) => (
          <View key={accordionHeader} style={styles.section}>
            <RichText>{body}</RichText>
            {subsection.map((clause) => (
              <View key={clause.heading}>
                <RichText role="heading">
                  <ExtraBold>{clause.heading}</ExtraBold>
                </RichText>
                {clause.body ? <RichText>{clause.body}</RichText> : null}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <CloseButton onPress={onClosePress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  content: { padding: 16 },
  section: { gap: 16 },
});
