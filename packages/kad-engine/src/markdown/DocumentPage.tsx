import { Fonts, ScreenWrapper, theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { ask } from '../dialogs/ask';
import { usePageLoader } from '../loader/usePageLoader';
import { CouldNotLoad } from '../ui/CouldNotLoad';
import { Markdown } from './Markdown';
import type { MarkdownRules, MarkdownStyles } from './MarkdownView';
import { useMarkdown } from './useMarkdown';

interface DocumentPageProps {
  documentId: string;
  rules: MarkdownRules;
  /** What the customer reads when the document does not come. */
  failureMessage: string;
  styles?: MarkdownStyles;
  paddingTop?: number;
  /** Follows the text once that is there, and scrolls with it. */
  afterText?: ReactNode;
  /** Stands below the text and does not scroll with it. */
  children?: ReactNode;
}

/** A help or legal text of the content service, on a page of its own. */
export function DocumentPage({
  documentId,
  rules,
  failureMessage,
  styles,
  paddingTop,
  afterText,
  children,
}: DocumentPageProps) {
  const { content, failed, isLoading, getMarkdownContent } = useMarkdown();
  usePageLoader(isLoading);

  const load = () => getMarkdownContent(documentId);
  const loadFirst = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document is another load
  useEffect(() => void loadFirst(), [documentId]);

  const offerRetry = useEffectEvent(() =>
    ask({
      title: 'Something went wrong',
      message: failureMessage,
      primary: ['Retry', load],
      secondary: ['Cancel'],
    }),
  );
  useEffect(() => {
    if (failed) offerRetry();
  }, [failed]);

  return (
    <ScreenWrapper backgroundColor={theme.colors.white}>
      {failed && !content ? (
        <CouldNotLoad onRetry={load} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingTop, paddingBottom: 50 }}>
          <Markdown content={content} rules={rules} styles={styles ?? looks} />
          {content ? afterText : null}
        </ScrollView>
      )}
      {children}
    </ScreenWrapper>
  );
}

const looks: MarkdownStyles = {
  body: { color: 'black' },
  paragraph: { textAlign: 'justify' },
  s: { textDecorationLine: 'none' },
  link: {
    textAlign: 'left',
    textDecorationLine: 'none',
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 14,
    lineHeight: 16,
  },
};
