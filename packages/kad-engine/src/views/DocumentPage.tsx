import type { RenderRules } from '@ronradtke/react-native-markdown-display';
import { ScreenWrapper, theme } from 'kad-ui-library';
import { type ReactNode, Suspense, useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { lazyScreen } from '../core/lazyScreen';
import { useMarkdown } from '../help/useMarkdown';
import { withLoader } from '../managers/withLoader';
import { useStoreActions } from '../store/hooks';

const MarkdownView = lazyScreen(async () => (await import('./MarkdownView')).MarkdownView);

interface DocumentPageProps {
  documentId: string;
  rules: RenderRules;
  /** What the customer reads when the document does not come. */
  failureMessage: string;
  /** Stands below the text and does not scroll with it. */
  children?: ReactNode;
}

/** A help or legal text of the content service, on a page of its own. */
export function DocumentPage({ documentId, rules, failureMessage, children }: DocumentPageProps) {
  const { content, failed, getMarkdownContent } = useMarkdown();
  const { showModal, hideModal } = useStoreActions((actions) => actions.ui.modal);

  const load = () => withLoader(() => getMarkdownContent(documentId));
  const loadFirst = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document is another load
  useEffect(() => void loadFirst(), [documentId]);

  const offerRetry = useEffectEvent(() =>
    showModal({
      title: 'Something went wrong',
      message: failureMessage,
      primaryActionText: 'Retry',
      primaryAction: () => {
        hideModal();
        load();
      },
      secondaryActionText: 'Cancel',
      secondaryAction: () => hideModal(),
    }),
  );
  useEffect(() => {
    if (failed) offerRetry();
  }, [failed]);

  return (
    <ScreenWrapper backgroundColor={theme.colors.coreWhite}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 50 }}>
        <Suspense fallback={null}>
          <MarkdownView content={content} rules={rules} />
        </Suspense>
      </ScrollView>
      {children}
    </ScreenWrapper>
  );
}
