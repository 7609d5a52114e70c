/*
 * Shows documents by id through `DocumentPage`, with one set of markdown rules for both pages.
 * `TermsConditions` has a fixed id and its own close button; links within the text push
 * `MarkdownCategories`, which reads its id from the route.
 */
import { DocumentPage, RenderMarkdownRules, type ScreenProps, safePush } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { CloseButton } from './CloseButton';

/** Each inner link opens a page on top, so that "back" retraces them. */
const rules = RenderMarkdownRules(safePush, 'module-kudo-savings-MarkdownCategories');

export function TermsConditions({ navigation }: ScreenProps<'module-kudo-savings-TermsConditions'>) {
  return (
    <DocumentPage
      documentId="legal-terms-and-conditions-kudosavingsplus"
      rules={rules}
      failureMessage="Sorry, we couldn't fetch Terms & Conditions content"
    >
      <CloseButton onPress={() => navigation.goBack()} />
    </DocumentPage>
  );
}

export function MarkdownCategories({ route }: ScreenProps<'module-kudo-savings-MarkdownCategories'>) {
  // The params may be undefined, and without them there is no document to ask for, so the page
  // stays blank.
  if (!route.params) return <ScreenWrapper />;
  return (
    <DocumentPage
      documentId={route.params.categoryPath}
      rules={rules}
      failureMessage="Sorry, we couldn't fetch content"
    />
  );
}
