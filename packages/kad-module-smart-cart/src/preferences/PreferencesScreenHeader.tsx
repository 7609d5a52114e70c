/*
 * Puts a help button beside the page's title and opens the swipe tutorial over the page. One piece
 * of state, isOpen, drives the modal. The tutorial's own close and the system's request to close,
 * such as Android's back button, both end in the same function.
 */
import { CustomText, Fonts, ModalLayer, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { InfoIcon } from '../icons/smartBasket';
import { SwipeTutorialOverlay } from '../smart-basket/help/SwipeTutorialOverlay';

const { brindleTeal, charcoalbase } = theme.colors;
/**
 * Also names the modal for screen readers, so the button and what it opens are announced alike.
 */
const TITLE = 'How does Nimbi work?';

/** For the page's title beside it, which would break within the word. */
const TITLE_ROOM = 170;

export function PreferencesScreenHeader() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const { width } = useWindowDimensions();
  // The button gets what the title leaves: on a window 390 wide, 390 − 170 = 220. The text may
  // shrink, so it wraps inside that width instead of pushing past it.
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={[styles.button, { maxWidth: width - TITLE_ROOM }]}
      >
        <TouchRoom />
        <InfoIcon width={24} height={24} color={brindleTeal} />
        <CustomText
          value={TITLE}
          fontSize={14}
          fontFamily={Fonts.OpenSansSemiBold600}
          fontColor={brindleTeal}
          style={styles.text}
        />
      </TouchableOpacity>
      <ModalLayer visible={isOpen} transparent fades aria-label={TITLE} onRequestClose={close}>
        <View style={styles.backdrop}>
          <SwipeTutorialOverlay onClose={close} />
        </View>
      </ModalLayer>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  // Opaque, or the switches' texts would show between those of the tutorial.
  backdrop: { flex: 1, backgroundColor: charcoalbase },
});
