import { DocumentPage, RenderMarkdownRules, type ScreenProps } from 'kad-engine';
import { useLayoutEffect } from 'react';

/** A text that another one links to. Its own links open further pages on top. */
export function MarkdownCategories({ navigation, route }: ScreenProps<'module-onboarding-MarkdownCategories'>) {
  const { categoryPath, categoryName } = route.params;
  // A page pushed on top shows this title beside its back arrow.
  useLayoutEffect(() => navigation.setOptions({ title: categoryName }), [navigation, categoryName]);
  return (
    <DocumentPage
      documentId={categoryPath}
      rules={RenderMarkdownRules(navigation.push, 'module-onboarding-MarkdownCategories')}
      failureMessage="Sorry, we couldn't fetch content"
    />
  );
}
