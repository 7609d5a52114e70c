import { useNavigation } from '@react-navigation/native';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { useDelivery, useDeliveryActions } from '../../../store';
import type { PillCenter } from '../../tracking/header/MainHeader';

const { colors } = theme;

/** While a way of delivery is full, gives the header its ribbon. Closed or left, it stays away until the app is opened again. */
export function useCapacityRibbon() {
  const navigation = useNavigation();
  const fullOptions = useDelivery(
    ({ catalogue }) => catalogue.noCapacityServiceOptions,
    (one, other) => one.join() === other.join(),
  );
  const wasShown = useDelivery(({ app }) => app.capacityRibbonShown);
  const { updateCapacityRibbonShown } = useDeliveryActions().app;
  const isShown = fullOptions.length > 0 && !wasShown;

  useEffect(() => {
    if (!isShown) return undefined;
    return navigation.addListener('blur', () => updateCapacityRibbonShown(true));
  }, [isShown, navigation, updateCapacityRibbonShown]);

  if (!isShown) return undefined;
  return (pills: PillCenter[]) => (
    <CapacityRibbon
      noCapacityServiceOptions={fullOptions}
      caretPositions={pills
        .filter(({ serviceOption }) => fullOptions.includes(serviceOption))
        .map(({ centerX }) => centerX)}
      onDismiss={() => updateCapacityRibbonShown(true)}
    />
  );
}

interface CapacityRibbonProps {
  noCapacityServiceOptions: string[];
  /** The middle of each full pill. */
  caretPositions: number[];
  onDismiss: () => void;
}

function CapacityRibbon({ noCapacityServiceOptions, caretPositions, onDismiss }: CapacityRibbonProps) {
  return (
    <View style={styles.ribbon}>
      {caretPositions.map((centerX) => (
        <View key={centerX} style={[styles.caret, { left: centerX - CARET_SIZE / 2 }]} />
      ))}
      <View style={styles.bar}>
        <CustomText
          testID="capacity-ribbon-message"
          value={
            noCapacityServiceOptions.length === 1
              ? 'Delivery option maxed out for today'
              : 'Delivery options maxed out for today'
          }
          accessibilityLiveRegion="polite"
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.white}
          style={styles.message}
        />
        <TouchableOpacity
          testID="capacity-ribbon-close-button"
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={onDismiss}
          style={styles.close}
        >
          <CloseButtonIcon size={14} color={colors.white} removePadding />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const CARET_SIZE = 13;

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', top: '100%', left: 0, right: 0, paddingTop: 7 },
  caret: {
    position: 'absolute',
    top: 2,
    width: CARET_SIZE,
    height: CARET_SIZE,
    backgroundColor: colors.raDerizuFauxSalmon,
    transform: [{ rotate: '45deg' }],
  },
  bar: { minHeight: 56, flexDirection: 'row', alignItems: 'center', backgroundColor: colors.raDerizuFauxSalmon },
  message: { flex: 1, marginLeft: theme.margin },
  close: { width: 48, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
