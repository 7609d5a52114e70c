import { FocusAwareStatusBar } from 'kad-engine';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../../ui/HeaderWithHeading';
import { TITLE_SIZE } from './titleSize';

const { colors } = theme;

interface StepFrameProps {
  /** For a step that has its own way back, in place of the navigator's header. */
  header?: { heading: string; subHeading?: string; onBack: () => void };
  children: ReactNode;
}

/** The white page of a step between the order and the booked return. */
export function StepFrame({ header, children }: StepFrameProps) {
  return (
    <SafeAreaView edges={header ? ['top', 'bottom'] : ['bottom']} style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {header && (
        <View style={header.subHeading && styles.twoLines}>
          <HeaderWithHeading
            heading={header.heading}
            subHeading={header.subHeading}
            headerTheme={HeaderWithHeadingTheme.Light}
            fontSize={TITLE_SIZE}
            testID="go-back-button"
            customGoBack={header.onBack}
          />
        </View>
      )}
      {children}
    </SafeAreaView>
  );
}

/** For the step's `ScrollViewWithFooter`. */
export const stepStyles = StyleSheet.create({
  cards: { flexGrow: 1, gap: 12, padding: 12, backgroundColor: colors.skyLight },
  footer: { gap: 4, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 12, backgroundColor: colors.white },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  twoLines: { paddingBottom: 8 },
});
