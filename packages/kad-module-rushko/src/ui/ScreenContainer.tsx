import { useNavigation } from '@react-navigation/native';
import { FocusAwareStatusBar } from 'kad-engine';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { ActiveProductProvider } from './activeProduct';
import { GrabBar } from './GrabBar';

interface ScreenContainerProps {
  children?: ReactNode;
  backgroundColour?: string;
  /** Behind everything: it shows at the bottom edge and around rounded corners. */
  bottomColour?: string;
  /** Behind the phone's status bar. */
  topColour?: string;
  bottomInsetColour?: string;
  disableBottomSafeAreaInset?: boolean;
  /** The tab bar keeps the bottom edge free. */
  screenShowsAppBottomNav?: boolean;
  renderHeaderComponent?: () => ReactNode;
  hideHeaderComponent?: boolean;
  showDragToCloseIndicator?: boolean;
  onClose?: () => void;
  /** Rounds header and content as one; without it only the header is rounded. */
  topSectionBorderRadius?: number;
  renderFAB?: () => ReactNode;
  hideFAB?: boolean;
}

/** The frame of every screen of the package. */
export function ScreenContainer({
  children,
  backgroundColour,
  bottomColour,
  topColour,
  bottomInsetColour,
  disableBottomSafeAreaInset = false,
  screenShowsAppBottomNav = false,
  renderHeaderComponent,
  hideHeaderComponent = false,
  showDragToCloseIndicator = false,
  onClose,
  topSectionBorderRadius,
  renderFAB,
  hideFAB = false,
}: ScreenContainerProps) {
  const navigation = useNavigation();
  const edges: Edge[] = screenShowsAppBottomNav || disableBottomSafeAreaInset ? ['top'] : ['top', 'bottom'];
  const isRoundedAsOne = topSectionBorderRadius !== undefined;
  const close = () => {
    onClose?.();
    navigation.goBack();
  };
  return (
    <ActiveProductProvider>
      <SafeAreaView edges={edges} style={[styles.screen, { backgroundColor: bottomColour ?? backgroundColour }]}>
        <View style={[styles.page, isRoundedAsOne && roundedTop(topSectionBorderRadius)]}>
          <View
            style={[
              { backgroundColor: backgroundColour ?? theme.colors.white },
              !isRoundedAsOne && roundedTop(HEADER_RADIUS),
            ]}
          >
            {showDragToCloseIndicator && <GrabBar onRelease={close} />}
            {!hideHeaderComponent && renderHeaderComponent?.()}
          </View>
          <View style={styles.page}>{children}</View>
        </View>
        {renderFAB && !hideFAB && <View style={styles.floatingButton}>{renderFAB()}</View>}
      </SafeAreaView>
      <FocusAwareStatusBar
        barStyle={isDark(topColour ?? bottomColour ?? backgroundColour) ? 'light-content' : 'dark-content'}
      />
      {/* As high as its padding: below the status bar, as in a card on an iPhone, it has none. */}
      {topColour && <SafeAreaView edges={['top']} style={[styles.inset, { top: 0, backgroundColor: topColour }]} />}
      {bottomInsetColour && !disableBottomSafeAreaInset && (
        <SafeAreaView edges={['bottom']} style={[styles.inset, { bottom: 0, backgroundColor: bottomInsetColour }]} />
      )}
    </ActiveProductProvider>
  );
}

/** By perceived brightness, in which green counts most. */
function isDark(colour: string = theme.colors.white) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue < 150;
}

const HEADER_RADIUS = 30;
const roundedTop = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, overflow: 'hidden' },
  floatingButton: { position: 'absolute', right: 16, bottom: 0, padding: 8, zIndex: 20 },
  inset: { position: 'absolute', left: 0, right: 0 },
});
