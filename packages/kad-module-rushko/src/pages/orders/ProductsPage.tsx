/*
 * Lays out a page for an order's products: a fixed header, a scrolling middle and a footer outside
 * the scrolled content. The page holds no state.
 */
import { ScrollViewWithFooter, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenContainer } from '../../ui/ScreenContainer';

const { white, skyLighter } = theme.colors;

/** An order's products between a header and buttons that stay in view. */
export function ProductsPage({ header, footer, children }: Record<'header' | 'footer' | 'children', ReactNode>) {
  return (
    <ScreenContainer backgroundColour={white} topColour={white} renderHeaderComponent={() => header}>
      <ScrollViewWithFooter
        style={styles.page}
        contentContainerStyle={styles.content}
        footer={footer}
        footerStyle={styles.footer}
      >
        {children}
      </ScrollViewWithFooter>
    </ScreenContainer>
  );
}

/**
 * `flexGrow` lets short content fill the height of the page, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: skyLighter },
  content: { flexGrow: 1, paddingBottom: 8 },
  footer: { gap: 8, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: white },
});
