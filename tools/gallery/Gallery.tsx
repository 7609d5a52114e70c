import { useAppFonts } from 'kad-platform/fonts';
import { Chip, theme } from 'kad-ui-library';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ButtonsPage } from './pages/ButtonsPage';
import { CardsPage } from './pages/CardsPage';
import { CarouselPage } from './pages/CarouselPage';
import { ClaimPicturesPage } from './pages/ClaimPicturesPage';
import { DocumentsPage } from './pages/DocumentsPage';
import { EnginePage } from './pages/EnginePage';
import { FieldsPage } from './pages/FieldsPage';
import { IconsPage } from './pages/IconsPage';
import { ListsPage } from './pages/ListsPage';
import { MessagesPage } from './pages/MessagesPage';
import { OrderOverviewPage } from './pages/OrderOverviewPage';
import { OrderRowsPage } from './pages/OrderRowsPage';
import { PacksPage } from './pages/PacksPage';
import { ProductCardsPage } from './pages/ProductCardsPage';
import { ScreensPage } from './pages/ScreensPage';
import { SheetsPage } from './pages/SheetsPage';
import { SpeechAndSharingPage } from './pages/SpeechAndSharingPage';
import { TextsPage } from './pages/TextsPage';
import { WebViewPage } from './pages/WebViewPage';

const pages: Record<string, () => ReactNode> = {
  texts: TextsPage,
  buttons: ButtonsPage,
  fields: FieldsPage,
  sheets: SheetsPage,
  screens: ScreensPage,
  cards: CardsPage,
  products: ProductCardsPage,
  packs: PacksPage,
  orders: OrderOverviewPage,
  'order rows': OrderRowsPage,
  'returns and credits': ClaimPicturesPage,
  carousel: CarouselPage,
  messages: MessagesPage,
  engine: EnginePage,
  'web view': WebViewPage,
  documents: DocumentsPage,
  'speech and sharing': SpeechAndSharingPage,
  lists: ListsPage,
  icons: IconsPage,
};

/** Every part of the design system in its states. A page opens by its address too: `/?page=buttons`. */
export function Gallery() {
  const areFontsLoaded = useAppFonts();
  const [name, setName] = useState(new URLSearchParams(location.search).get('page') ?? 'texts');
  const Page = pages[name] ?? TextsPage;

  const open = (page: string) => {
    history.replaceState(null, '', `?page=${page}`);
    setName(page);
  };

  if (!areFontsLoaded) return null;
  return (
    <SafeAreaProvider>
      <View style={styles.ground}>
        <View role="navigation" style={styles.menu}>
          {Object.keys(pages).map((page) => (
            <Chip
              key={page}
              value={page}
              backgroundColor={page === name ? theme.colors.brindleTeal : undefined}
              fontColor={page === name ? theme.colors.white : undefined}
              fontSize={13}
              onPress={() => open(page)}
            />
          ))}
        </View>
        <View style={[styles.phone, name === 'icons' && styles.wide]}>
          <ScrollView key={name} contentContainerStyle={styles.page}>
            <Page />
          </ScrollView>
        </View>
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: theme.colors.skyBase },
  menu: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', padding: 8 },
  phone: { flex: 1, width: '100%', maxWidth: 430, alignSelf: 'center', backgroundColor: theme.colors.white },
  wide: { maxWidth: 1600 },
  page: { padding: 16, paddingBottom: 64, gap: 24 },
});
