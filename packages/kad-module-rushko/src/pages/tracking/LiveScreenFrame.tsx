import { useNavigation } from '@react-navigation/native';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackOrHome } from '../../navigation/resets';
import { CurvedPageContentContainer } from '../../ui/CurvedPageContentContainer';
import { HeaderWithHeading } from '../../ui/HeaderWithHeading';
import { ModalButtons } from '../../ui/modals/ModalButtons';
import { ScreenContainer } from '../../ui/ScreenContainer';

const { colors } = theme;

interface LiveScreenFrameProps {
  detailsTitle?: string;
  onOpenDetails: () => void;
  children: ReactNode;
}

/** The page of live shopping and of the drivers' maps, with the buttons that lead to the details and back. */
export function LiveScreenFrame({ detailsTitle = 'Order details', onOpenDetails, children }: LiveScreenFrameProps) {
  const navigation = useNavigation();
  return (
    <ScreenContainer
      backgroundColour={colors.charcoalbase}
      topColour={colors.charcoalbase}
      bottomInsetColour={colors.white}
      renderHeaderComponent={() => <HeaderWithHeading heading="Home" />}
    >
      <CurvedPageContentContainer isNotScrollView backgroundColour={colors.white}>
        <View style={styles.content}>{children}</View>
        <View style={styles.footer}>
          <ModalButtons
            primaryButtonText={detailsTitle}
            primaryButtonOnSelected={onOpenDetails}
            secondaryButtonText="Close"
            secondaryButtonOnSelected={() => goBackOrHome(navigation)}
          />
        </View>
      </CurvedPageContentContainer>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  footer: { padding: theme.padding, paddingBottom: 0 },
});
