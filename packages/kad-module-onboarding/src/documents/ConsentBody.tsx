/*
 * Shows one legal text with a single button beneath it. The title decides three things at once:
 * the document to fetch, the message if that fails and the heading in the navigation bar. The
 * button's wording decides only its colours; what a press does is up to the caller, and Consent
 * passes the way back.
 */
import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, DocumentPage, generateTestId, RenderMarkdownRules, screenHeader } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConsentTitle } from '../constants';

interface ConsentBodyProps {
  title: ConsentTitle;
  buttonTitle: 'Accept Terms' | 'Close';
  onPress: () => void;
}

/** The terms or the privacy policy, with one button under them. */
export function ConsentBody({ title, buttonTitle, onPress }: ConsentBodyProps) {
  const navigation = useNavigation<AppNavigation>();
  // A layout effect runs before the screen is painted, so the title from the route's options, such
  // as "Consent", does not show first.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: true, title, header: screenHeader({ back: null }) });
  }, [navigation, title]);

  // "Accept Terms" is white on teal, "Close" dark on white. The test ID is the same for both.
  const isAcceptance = buttonTitle === 'Accept Terms';
  return (
    <DocumentPage
      {...documents[title]}
      rules={RenderMarkdownRules(navigation.navigate, 'module-onboarding-MarkdownCategories')}
    >
      <View style={styles.buttonBar}>
        <Button
          title={buttonTitle}
          onPress={onPress}
          testID={generateTestId('onboarding-accept-terms-and-conditions')}
          width="100%"
          fontSize={14}
          fontFamily={Fonts.OpenSansExtraBold800}
          borderRadius={15}
          borderWidth={1}
          borderColor={theme.colors.skyDark}
          buttonColor={isAcceptance ? theme.colors.brindleTeal : theme.colors.white}
          titleColor={isAcceptance ? theme.colors.white : theme.colors.charcoalDark}
        />
      </View>
    </DocumentPage>
  );
}

/**
 * A title added to ConsentTitle needs an entry here too, because the page takes its document id
 * and failure message from this lookup.
 */
const documents = {
  [ConsentTitle.TermsAndConditions]: {
    documentId: 'legal-terms-and-conditions',
    failureMessage: "Sorry, we couldn't fetch Terms & Conditions content",
  },
  [ConsentTitle.PrivacyPolicy]: {
    documentId: 'legal-privacy-policy',
    failureMessage: "Sorry, we couldn't fetch Privacy Policy content",
  },
};

const styles = StyleSheet.create({
  buttonBar: {
    paddingHorizontal: 31,
    paddingBottom: 16,
    backgroundColor: theme.colors.white,
    // The text fades out above the button.
    boxShadow: `0px -12px 16px ${theme.colors.white}`,
  },
});
