/*
 * Draws a round button above the tab bar and handles its two presses. A tap reports the start and
 * opens the smart basket; a long press dims the screen and shows a menu that can switch the
 * customer's preference off. The store's flags and that preference decide whether anything is
 * drawn. A ref carries the long press over to the tap that may follow it.
 */
import { useStoreState } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { Dimensions, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useCustomerPreferences } from '../../preferences/useCustomerPreferences';
import { useAssistant } from '../../store';
import { NimbiMark } from '../../ui/NimbiMark';
import { trackStartNimbiEvent } from '../analytics';
import { openSmartBasket } from '../opening';

const { colors } = theme;
/** On a small phone the full size would lie over the prices of the second product. */
const [SIZE, MARGIN] = Dimensions.get('window').width < 360 ? [48, 8] : [64, 15];

/** Floats over Home and opens the smart basket. A long press offers to take it away. */
export function NimbiButton() {
  // The button gives way while the smart basket itself is showing.
  const isOffered = useAssistant(({ smartCart }) => smartCart.showNimbiButton && !smartCart.showSmartBasket);
  const tabBarHeight = useStoreState(({ ui }) => ui.tabBarHeight);
  const { nimbiSmartCartEnabled, updateNimbiSmartCart } = useCustomerPreferences();
  const [showOverlay, setShowOverlay] = useState(false);
  // Some phones end a long press with a tap.
  const wasLongPressed = useRef(false);
  // This return has to stay below the last hook, because React needs the same hooks in the same
  // order on every render.
  if (!isOffered || !nimbiSmartCartEnabled) return null;

  function open() {
    // The tap that ends a long press is used up here: it clears the flag and opens nothing, so the
    // menu stays and no start is reported.
    if (wasLongPressed.current) {
      wasLongPressed.current = false;
      return;
    }
    trackStartNimbiEvent();
    openSmartBasket();
  }

  function showMenu() {
    wasLongPressed.current = true;
    setShowOverlay(true);
  }

  function removeFromHome() {
    setShowOverlay(false);
    updateNimbiSmartCart(false);
  }

  function cancel() {
    // On a phone that sends no tap after a long press the flag is still set, and without this
    // reset the customer's next tap would be swallowed.
    wasLongPressed.current = false;
    setShowOverlay(false);
  }

  // The layer fills its parent but lets touches through to what lies beneath. With the menu open,
  // the dimmed style takes them itself.
  return (
    <View style={[styles.layer, showOverlay && styles.dimmed]}>
      <View style={[styles.holder, { bottom: tabBarHeight + MARGIN }]}>
        {showOverlay && <Menu onPrimary={removeFromHome} onCancel={cancel} />}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Nimbi smart basket"
          testID="nimbi-button"
          activeOpacity={0.8}
          onPress={open}
          onLongPress={showMenu}
          style={styles.button}
        >
          <NimbiMark size={SIZE} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

function Menu({ onPrimary, onCancel }: { onPrimary: () => void; onCancel: () => void }) {
  return (
    <View style={styles.menu}>
      <TouchableOpacity accessibilityRole="button" onPress={onPrimary} style={styles.primary}>
        <CustomText
          value="Remove From Home"
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={colors.white}
          style={styles.choice}
        />
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={styles.cancel}>
        <TouchRoom />
        <CustomText
          value="Cancel"
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalDark}
          style={styles.choice}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Half of SIZE as radius makes the button a circle: 32 for a size of 64, 24 for 48.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  dimmed: { backgroundColor: colors.modalBackground, pointerEvents: 'auto' },
  holder: { position: 'absolute', right: MARGIN, alignItems: 'flex-end', gap: 11 },
  button: { borderRadius: SIZE / 2, boxShadow: '0 4px 12px rgba(22, 28, 35, 0.3)' },
  menu: {
    width: 270,
    height: 120,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: colors.skyBase,
  },
  primary: { height: 60, justifyContent: 'center', borderRadius: 15, backgroundColor: colors.brindleTeal },
  cancel: { marginTop: 16 },
  choice: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
