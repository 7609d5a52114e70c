import { CouldNotLoad, generateTestId, MessagePage, useIsFirstPageShown } from 'kad-engine';
import { List, theme } from 'kad-ui-library';
import { magnifierLine } from 'kad-ui-library/artwork';
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { type FilledSection, isEmptyRail, lacksFirstProducts } from '../../../shop/catalogue/pageSections';
import { CouldNotLoadMore } from '../../product-cards/grid/CouldNotLoadMore';
import { PageSkeleton } from '../../product-cards/PageSkeleton';
import { ScreenSection } from '../sections/ScreenSection';

interface AppScreenViewProps {
  /** Scrolls with the sections. */
  header?: ReactNode;
  /** Lies over the top of the list and does not scroll. */
  stickyOverlay?: ReactNode;
  /** This and the next four come from `usePagesScreen`. */
  sections?: FilledSection[];
  loading?: boolean;
  failed?: boolean;
  loadData?: () => void;
  retry?: () => void;
  previousPageName?: string;
  /** A page without content says so. */
  showNoDataFallback?: boolean;
  /** With one selected, the empty page suggests clearing it. */
  selectedServiceOptions?: string[];
  contentPaddingTop?: number;
}

const DRAW_DISTANCE = 250;

/** The sections of a merchandised page. */
export function AppScreenView(props: AppScreenViewProps) {
  const { header, stickyOverlay, sections, loading, failed, loadData, previousPageName } = props;
  const [overlayHeight, setOverlayHeight] = useState<number>();
  const isFirstPageShown = useIsFirstPageShown();
  const overlayRoom = (stickyOverlay && overlayHeight) || 0;
  const paddingTop = (props.contentPaddingTop ?? theme.padding) + overlayRoom;
  const retry = () => props.retry?.();

  let body: ReactNode;
  if (failed && !sections) {
    body = (
      <ScrollView contentContainerStyle={[styles.failure, { paddingTop: overlayRoom }]}>
        {header}
        <CouldNotLoad onRetry={retry} />
      </ScrollView>
    );
  } else if (props.showNoDataFallback && !loading && !failed && sections?.every(isEmptyRail)) {
    const hint = props.selectedServiceOptions?.length ? 'Try changing or clearing your filters.' : '';
    body = <MessagePage drawing={magnifierLine} title="No results found" text={hint} />;
  } else {
    body = (
      <List
        testID={generateTestId('app-screen-sections-list')}
        data={sections}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        getItemType={({ componentTypeId }) => componentTypeId}
        // What lies below the screen waits until the first products stand.
        drawDistance={isFirstPageShown && !(sections && lacksFirstProducts(sections)) ? DRAW_DISTANCE : 0}
        renderItem={({ item, index }) => (
          // With a key of its own, a recycled row does not hand its slide or scroll position to another section.
          <ScreenSection key={`${item.id}-${index}`} section={item} previousPageName={previousPageName} />
        )}
        ListHeaderComponent={<View style={{ paddingTop }}>{header}</View>}
        ListFooterComponent={
          failed ? (
            <View style={styles.end}>
              <CouldNotLoadMore onRetry={retry} />
            </View>
          ) : (
            <Footer isFirstLoad={!sections} isLoading={loading} />
          )
        }
        onEndReached={() => sections?.length && !loading && loadData?.()}
        onEndReachedThreshold={1.5}
        showsVerticalScrollIndicator={false}
      />
    );
  }

  return (
    <View style={styles.page}>
      {!!stickyOverlay && (
        <View style={styles.overlay} onLayout={({ nativeEvent }) => setOverlayHeight(nativeEvent.layout.height)}>
          {stickyOverlay}
        </View>
      )}
      {/* Drawn before the overlay is measured, the page would jump down by its height. */}
      <View style={[styles.page, !!stickyOverlay && overlayHeight === undefined && styles.unplaced]}>{body}</View>
    </View>
  );
}

function Footer({ isFirstLoad, isLoading }: { isFirstLoad: boolean; isLoading?: boolean }) {
  const testID = generateTestId('app-screen-sections-footer-loader');
  if (isFirstLoad) return <PageSkeleton testID={testID} />;
  if (!isLoading) return null;
  return <ActivityIndicator testID={testID} aria-label="Loading" color={theme.colors.brindleDark} style={styles.end} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  unplaced: { opacity: 0 },
  failure: { flexGrow: 1 },
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  end: { margin: theme.margin },
});
