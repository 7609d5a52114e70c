/*
 * Shows the legal documents. The screens differ in document id, failure message and the function
 * their links navigate with; loading and drawing are left to DocumentPage, and the markdown rules
 * are built anew at each render.
 */
import { DocumentPage, type ScreenProps, safeNavigate, safePush } from 'kad-engine';
import { markdownStyles, renderMarkdownRules } from './renderMarkdownRules';

export function TermsConditions() {
  return (
    <DocumentPage
      documentId="legal-terms-and-conditions"
      failureMessage="Sorry, we couldn't fetch Terms & Conditions content"
      rules={renderMarkdownRules(safeNavigate)}
      styles={markdownStyles}
    />
  );
}

export function PrivacyPolicy() {
  return (
    <DocumentPage
      documentId="legal-privacy-policy"
      failureMessage="Sorry, we couldn't fetch Privacy Policy content"
      rules={renderMarkdownRules(safeNavigate)}
      styles={markdownStyles}
    />
  );
}

/** Any further document. Its own links open pages on top. */
export function MarkdownCategories({ route }: ScreenProps<'module-profile-MarkdownCategories'>) {
  // The route's categoryPath serves directly as the document id, so whoever opens this screen must
  // supply one that DocumentPage can fetch.
  return (
    <DocumentPage
      documentId={route.params.categoryPath}
      failureMessage="Sorry, we couldn't fetch content"
      rules={renderMarkdownRules(safePush)}
      styles={markdownStyles}
      paddingTop={25}
    />
  );
}
