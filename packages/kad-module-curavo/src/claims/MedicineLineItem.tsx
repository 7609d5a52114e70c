import { Image } from 'expo-image';
import { getFormattedAmount } from 'kad-engine';
import { Checkbox, CustomText, Fonts, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { type ClaimItem, randsOf } from './claim';
import { claimsLayoutStyles as shared } from './claimsLayoutStyles';

const { colors } = theme;

export type ClaimMode = 'selectable' | 'result';

interface MedicineLineItemProps {
  testID: string;
  item: ClaimItem;
  itemIndex: number;
  mode: ClaimMode;
  isSelected: boolean;
  onSelect?: (nappiCode: string, selected: boolean) => void;
}

export function MedicineLineItem({ testID, item, itemIndex, mode, isSelected, onSelect }: MedicineLineItemProps) {
  const { description, result } = item;
  const id = (part: string) => `${testID}-selectable-medicine-${part}`;
  const toggle = () => onSelect?.(item.nappiCode, !isSelected);
  const covered = getFormattedAmount(randsOf(result.covered));

  return (
    // The checkbox is the row's one stop for keyboard and screen reader.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={`${testID}-medicine-pressable-item`}
      disabled={mode === 'result'}
      onPress={toggle}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <View testID={`${testID}-medicine-line-item`} style={styles.line}>
        {mode === 'selectable' && (
          <View style={styles.checkbox}>
            <Checkbox
              testID={`select-medicine-claim-${itemIndex}`}
              accessibilityLabel={`Select ${description} for medical aid claim`}
              color={colors.curavoTeal}
              isChecked={isSelected}
              setIsChecked={toggle}
            />
          </View>
        )}
        <Image
          source={item.imageURL}
          testID={id('image')}
          accessibilityLabel={`Image of ${description}`}
          style={shared.picture}
        />
        <View testID={id('text')} style={shared.texts}>
          <CustomText value={description} numberOfLines={2} testID={id('name')} style={styles.name} />
          <CustomText value={`Qty: ${item.quantity}`} numberOfLines={1} testID={id('qty')} style={shared.quiet} />
          {mode === 'result' && (
            <View
              accessible
              role="group"
              accessibilityLabel={`Medical aid covers ${covered}`}
              testID={id('covers')}
              style={styles.covers}
            >
              <CustomText value="Medical aid covers:" testID={id('covers-label')} style={shared.quiet} />
              <CustomText value={covered} testID={id('covers-price')} style={shared.quietStrong} />
            </View>
          )}
          {result.reason ? (
            <CustomText value={result.reason} numberOfLines={2} testID={id('status')} style={styles.reason} />
          ) : null}
        </View>
        <CustomText value={getFormattedAmount(randsOf(item.amount))} testID={id('price')} style={shared.amount} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  checkbox: { width: 48, height: 48, marginHorizontal: -10, alignItems: 'center', justifyContent: 'center' },
  name: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 12, color: colors.charcoalbase },
  covers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  reason: { fontSize: 12, color: colors.errorBase },
});
