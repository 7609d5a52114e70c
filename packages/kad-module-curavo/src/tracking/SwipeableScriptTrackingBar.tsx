import type { TrackingScript } from 'kad-contracts/pharmacy';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { type AccessibilityActionEvent, Platform, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { getPatientFullName } from '../patients/displayName';
import { isAddToBasketState } from './rules';
import { ScriptTracker } from './ScriptTracker';
import { type RowSwipe, useRowSwipe } from './useRowSwipe';

const { colors } = theme;
const isBrowser = Platform.OS === 'web';

const ACCESSIBILITY_ACTIONS = [
  { name: 'activate', label: 'Open My Scripts' },
  { name: 'dismiss', label: 'Dismiss script' },
];

interface SwipeableBarProps extends RowSwipe {
  script: TrackingScript;
  onPress: () => void;
  testID: string;
}

export function SwipeableScriptTrackingBar({ script, onPress, testID, ...swipe }: SwipeableBarProps) {
  const { pan, rowStyle, chipStyle, setChipWidth, takeDrag, open } = useRowSwipe(swipe);
  const { patient, state, message } = script;

  // A browser ends a drag with a click.
  const press = () => (isBrowser && takeDrag()) || onPress();

  // Browsers have no accessibility actions: there the keyboard reaches the bar, its button and the chip one by one.
  const accessibility = isBrowser
    ? ({ role: 'group' } as const)
    : ({
        accessible: true,
        accessibilityRole: 'button',
        accessibilityActions: ACCESSIBILITY_ACTIONS,
        onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
          nativeEvent.actionName === 'dismiss' ? swipe.onDismiss() : onPress(),
      } as const);

  return (
    <View style={styles.row}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View
          {...accessibility}
          accessibilityLabel={[getPatientFullName(patient), state, message].filter(Boolean).join('. ')}
          testID={testID}
          style={[styles.bar, rowStyle]}
        >
          <ScriptTracker
            testID={testID}
            title={state ?? ''}
            patient={patient}
            onTrackerPress={press}
            {...(isAddToBasketState(state)
              ? { primaryButton: { variant: 'add-to-basket', onPress: press } }
              : { eta: message ?? '' })}
          />
        </Animated.View>
      </GestureDetector>
      <Animated.View aria-hidden={!isBrowser && !swipe.isOpen} style={[styles.behind, chipStyle]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Dismiss"
          accessibilityHint="Removes this script from the list"
          onLayout={({ nativeEvent }) => setChipWidth(nativeEvent.layout.width)}
          onFocus={open}
          onBlur={() => swipe.onOpenChange(false)}
          onPress={swipe.onDismiss}
          style={styles.chip}
        >
          <CustomText value="Dismiss" style={styles.chipLabel} />
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  bar: { zIndex: 1, marginHorizontal: 16, borderRadius: 20, backgroundColor: colors.white },
  behind: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center' },
  chip: {
    height: 56,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 20,
    backgroundColor: colors.skyLighter,
  },
  chipLabel: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, lineHeight: 18, color: colors.greyLight },
});
