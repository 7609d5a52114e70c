import { generateTestId } from 'kad-engine';
import { Button, CustomText, createLoop, Fonts, ModalLayer, theme } from 'kad-ui-library';
import { Drawing } from 'kad-ui-library/artwork';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Circle } from 'react-native-svg';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { VoicePicture } from '../../../icons/searchIcons';
import { useVoiceSearch, VoiceSearchState } from './useVoiceSearch';

const { colors } = theme;

interface VoiceSearchModalProps {
  visible: boolean;
  onClosePressed: () => void;
  /** Searches for the phrase. */
  onSetNewSearchResult: (phrase: string) => void;
}

export function VoiceSearchModal({ visible, ...props }: VoiceSearchModalProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalLayer
      transparent
      visible={visible}
      aria-label="Voice search"
      testID={generateTestId('voice-search-modal')}
      onRequestClose={props.onClosePressed}
    >
      <View style={styles.backdrop}>
        {visible && <Listener {...props} />}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={props.onClosePressed}
          style={[styles.close, { top: top + theme.padding }]}
        >
          <CloseButtonIcon size={40} color={colors.white} />
        </TouchableOpacity>
      </View>
    </ModalLayer>
  );
}

function Listener({ onClosePressed, onSetNewSearchResult }: Omit<VoiceSearchModalProps, 'visible'>) {
  const { state, heardText, tryAgain } = useVoiceSearch({
    onPhrase: onSetNewSearchResult,
    onProductsFound: onClosePressed,
  });
  const isListening = state === VoiceSearchState.Listening;
  const hasGivenUp = state === VoiceSearchState.NoResults;
  const { headline, prompt, note } = texts[state];
  const secondLine = isListening ? heardText : prompt;

  return (
    <View accessibilityLiveRegion="polite" style={styles.column}>
      <CustomText {...boldLine} value={headline} accessibilityRole="header" fontSize={24} />
      <View style={[styles.disc, isListening && styles.listeningDisc]}>
        <VoicePicture
          size={hasGivenUp ? 100 : 110}
          color={isListening ? colors.brindleTeal : colors.charcoalDark}
          isStruckOut={hasGivenUp}
        />
        {isListening && <ProgressRing />}
      </View>
      {!!secondLine && <CustomText {...boldLine} value={secondLine} fontSize={22} />}
      {!!note && <CustomText value={note} fontSize={18} fontColor={colors.white} textAlign="center" />}
      {hasGivenUp && (
        <Button
          title="Try Again"
          testID={generateTestId('voice-search-modal-retry-button')}
          width={200}
          borderRadius={theme.borderRadius}
          fontFamily={Fonts.OpenSansExtraBold800}
          titleColor={colors.white}
          buttonColor={colors.brindleTeal}
          onPress={tryAgain}
        />
      )}
    </View>
  );
}

const Turning = createLoop({ durationMs: 2500, times: [0, 1], rotate: [0, 360] });

function ProgressRing() {
  return (
    <Turning style={styles.ring}>
      <Drawing width={130} height={130} viewBox="0 0 130 130">
        <Circle cx={65} cy={65} r={62} stroke={colors.white} strokeWidth={6} strokeDasharray="260 130" />
      </Drawing>
    </Turning>
  );
}

const texts: Record<VoiceSearchState, { headline: string; prompt?: string; note?: string }> = {
  [VoiceSearchState.Idle]: {
    headline: 'VOICE SEARCH',
    prompt: 'Try saying something...',
    note: 'Voice search converts audio to text and shares the text with this app',
  },
  [VoiceSearchState.Listening]: { headline: 'LISTENING...' },
  [VoiceSearchState.NoResults]: {
    headline: "WE DIDN'T QUITE HEAR THAT",
    note: "Tap to try again and speak clearly into your phone's mic.",
  },
};

const boldLine = { fontFamily: Fonts.OpenSansExtraBold800, fontColor: colors.white, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(22, 28, 35, 0.9)' },
  column: { alignItems: 'center', gap: theme.margin * 2, padding: theme.padding },
  close: {
    position: 'absolute',
    right: theme.padding,
    padding: theme.padding / 4,
    borderRadius: 15,
    backgroundColor: 'rgba(99, 115, 129, 0.7)',
  },
  disc: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: colors.white,
  },
  listeningDisc: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  ring: { position: 'absolute', top: -5, left: -5 },
});
