/*
 * Shows the full-screen voice search dialog and hands the recognised phrase to its parent. The
 * parent owns visibility through activated, while useVoiceSearch owns the recognition status and
 * the words heard so far. The status picks the wording from texts and decides which icon, disc
 * style and button appear. A final phrase closes the dialog and goes out through
 * onVoiceRecognized; a failed attempt leaves the dialog open and offers a retry.
 */
import { Button, CustomText, Fonts, ModalLayer, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VoiceNoResults, VoiceSearchIcon } from '../../icons/help';
import { Close } from '../../icons/navigation';
import { ListeningRing } from './ListeningRing';
import { useVoiceSearch } from './useVoiceSearch';
import { VoiceRecognitionStatus, VoiceSearchStatus } from './voiceStatus';

const { colors } = theme;

/**
 * The Record type demands an entry for each status, so a new status does not compile until it has
 * a headline. A missing invitation or hint simply leaves that line out of the dialog.
 */
const texts: Record<VoiceSearchStatus, { headline: string; invitation?: string; hint?: string }> = {
  [VoiceSearchStatus.Idle]: {
    headline: VoiceRecognitionStatus.VOICE_SEARCH,
    invitation: 'Try saying something...',
    hint: 'Voice search converts audio to text and shares the text with this app',
  },
  [VoiceSearchStatus.Listening]: { headline: VoiceRecognitionStatus.LISTENING },
  [VoiceSearchStatus.NoResults]: {
    headline: VoiceRecognitionStatus.WE_DID_NOT_HEAR,
    hint: "Tap to try again and speak \n clearly into your phone's mic.",
  },
};

interface VoiceSearchProps {
  activated: boolean;
  /**
   * Called here only with false; turning the dialog on is up to the parent.
   */
  setVoiceSearchActive: (isActive: boolean) => void;
  onVoiceRecognized: (phrase: string) => void;
}

export function VoiceSearch({ activated, setVoiceSearchActive, onVoiceRecognized }: VoiceSearchProps) {
  const { top } = useSafeAreaInsets();
  const close = () => setVoiceSearchActive(false);
  // The dialog is asked to close before the phrase is delivered, so whatever the parent does with
  // the phrase comes after its own visibility update.
  const { voiceSearchStatus, phrase, retryVoiceSearch } = useVoiceSearch(activated, (heard) => {
    close();
    onVoiceRecognized(heard);
  });
  const { headline, invitation, hint } = texts[voiceSearchStatus];
  // Idle has an invitation, which wins. Listening has none, so the partial phrase shows and
  // changes as the customer speaks. With NoResults the phrase is an empty string, and the
  // truthiness test in the markup then draws no line at all.
  const line = invitation ?? phrase;
  const isListening = voiceSearchStatus === VoiceSearchStatus.Listening;
  const heardNothing = voiceSearchStatus === VoiceSearchStatus.NoResults;

  return (
    <ModalLayer visible={activated} transparent aria-label="Voice search" onRequestClose={close}>
      <View style={styles.backdrop}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={close}
          style={[styles.close, { top: top + 20 }]}
        >
          <TouchRoom />
          <Close />
        </TouchableOpacity>
        <CustomText
          value={headline}
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
          fontSize={24}
          {...heavy}
        />
        <View style={[styles.disc, isListening && styles.listeningDisc]}>
          {isListening && <ListeningRing />}
          {heardNothing ? (
            <VoiceNoResults />
          ) : (
            <VoiceSearchIcon width={110} height={110} fillColor={colors.charcoalDark} />
          )}
        </View>
        {line ? <CustomText value={line} fontSize={22} {...heavy} /> : null}
        {hint ? <CustomText value={hint} fontSize={18} {...heavy} fontFamily={Fonts.OpenSansRegular400} /> : null}
        {heardNothing && (
          <Button
            title="Try Again"
            width={200}
            marginTop={16}
            borderRadius={15}
            buttonColor={colors.brindleTeal}
            titleColor={colors.white}
            fontSize={16}
            fontFamily={Fonts.OpenSansExtraBold800}
            onPress={retryVoiceSearch}
          />
        )}
      </View>
    </ModalLayer>
  );
}

/**
 * Spread into the texts during render, by which time the module has been evaluated, so it can be
 * declared below the component. The const assertion keeps 'center' a literal type instead of
 * widening it to string.
 */
const heavy = { fontFamily: Fonts.OpenSansExtraBold800, fontColor: colors.white, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    padding: 15,
    backgroundColor: 'rgba(22,28,35,0.8)',
  },
  close: {
    position: 'absolute',
    right: 20,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: `${colors.greyLighter}99`,
  },
  disc: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: colors.white,
  },
  listeningDisc: { backgroundColor: 'rgba(255,255,255,0.2)' },
});
