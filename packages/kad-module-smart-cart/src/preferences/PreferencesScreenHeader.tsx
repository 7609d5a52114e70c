import { CustomText, Fonts, ModalLayer, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { InfoIcon } from '../icons/smartBasket';
import { SwipeTutorialOverlay } from '../smart-basket/help/SwipeTutorialOverlay';

const { brindleTeal, raDerizuMidnight } = theme.colors;
const TITLE = 'How does Nimbi work?';

export function PreferencesScreenHeader() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <TouchableOpacity accessibilityRole="button" onPress={() => setIsOpen(true)} style={styles.button}>
        <TouchRoom />
        <InfoIcon width={24} height={24} color={brindleTeal} />
        <CustomText value={TITLE} fontSize={14} fontFamily={Fonts.OpenSansSemiBold600} fontColor={brindleTeal} />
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
  // Opaque, or the switches' texts would show between those of the tutorial.
  backdrop: { flex: 1, backgroundColor: raDerizuMidnight },
});
