/*
 * Draws one row of the live shopping list: the product's picture and name, the picked and ordered
 * counts and, for a backup, the product it stands in for. Whether `replacedOrderItem` is given
 * switches the row to its backup form, which adds the icon on the picture, the line saying who
 * selected it and a smaller second row. When `awaitsBackup` holds for the item, a prompt follows
 * whose button hands that item to `onChooseBackup`. The row keeps no state and does no navigation
 * of its own.
 */
import type { OrderItem } from 'kad-contracts/orders';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  awaitsBackup,
  getProductNameWithWeight,
  isShoppingCompleteForOrderItem,
} from '../../../customer/orders/rules/picking';
import { ReplaceIcon } from '../../../icons/backupIcons';
import { ProductPicture } from '../../credits/ui/ProductPicture';
import { OutOfStockPill } from '../../product-cards/card/badges';

const { colors } = theme;

interface LiveShoppingProductListItemProps {
  orderItem: OrderItem;
  /** The item for which this one is the backup. */
  replacedOrderItem?: OrderItem;
  hasDivider: boolean;
  /**
   * Gets the row's own `orderItem`, not the replaced one.
   */
  onChooseBackup: (item: OrderItem) => void;
}

/**
 * `memo` compares the props shallowly, so a row skips its parent's render only while both items
 * and `onChooseBackup` keep their identity. An inline callback made anew at each render would undo
 * this for the whole list.
 */
export const LiveShoppingProductListItem = memo(function LiveShoppingProductListItem({
  orderItem: item,
  replacedOrderItem: replaced,
  hasDivider,
  onChooseBackup,
}: LiveShoppingProductListItemProps) {
  // A missing count reads as 0, so an item with quantity 3 and no `resolved` shows 0/3. The slash
  // is hard to follow when read aloud, hence the label "0 of 3 picked" on the same text.
  const [picked, ordered] = [item.resolved ?? 0, item.quantity ?? 0];
  return (
    <View testID="shopping-list-item" style={[styles.item, hasDivider && styles.divided]}>
      <View style={styles.row}>
        <View>
          <ProductPicture imageId={item.productMinInfo?.imageId} size={56} />
          {replaced && (
            <View style={styles.badge}>
              <ReplaceIcon hasBackgroundColor color={colors.white} colorSecondary={colors.brindleTeal} />
            </View>
          )}
        </View>
        <View style={styles.texts}>
          {replaced && (
            <CustomText
              value={item.isAnAutoInjectedReplacement ? 'We selected' : 'You selected'}
              fontSize={12}
              fontFamily={Fonts.OpenSansSemiBold600}
              fontColor={colors.brindleDark}
            />
          )}
          <CustomText
            value={getProductNameWithWeight(item.productMinInfo?.name, item.productMinInfo?.variableWeightOptions)}
            fontSize={14}
            fontColor={colors.charcoalDark}
          />
          {!!item.missing && !replaced && <OutOfStockPill text="Out of Stock" />}
        </View>
        <CustomText
          value={`${picked}/${ordered}`}
          accessibilityLabel={`${picked} of ${ordered} picked`}
          fontSize={16}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={isShoppingCompleteForOrderItem(item) ? colors.brindleTeal : colors.greyLightest}
        />
      </View>
      {replaced && (
        <View style={[styles.row, styles.replaced]}>
          <ProductPicture imageId={replaced.productMinInfo?.imageId} size={32} />
          <View style={styles.texts}>
            <CustomText value={replaced.productMinInfo?.name} fontSize={12} fontColor={colors.greyLighter} />
            <OutOfStockPill text="Out of Stock" fontSize={10} paddingVertical={3} />
          </View>
        </View>
      )}
      {awaitsBackup(item) && <BackupPrompt onPress={() => onChooseBackup(item)} />}
    </View>
  );
});

/**
 * Can appear while the list is already open, when an item runs out. The polite live region lets
 * Android's screen reader announce it then, without cutting off what is being read.
 */
function BackupPrompt({ onPress }: { onPress: () => void }) {
  return (
    <View style={[styles.row, styles.prompt]} accessibilityLiveRegion="polite">
      <CustomText
        value="This product is currently out of stock, please choose a backup."
        fontSize={12}
        fontColor={colors.charcoalDark}
        style={styles.promptText}
      />
      <Button
        title="Choose Backup"
        width="auto"
        height={36}
        paddingHorizontal={14}
        borderRadius={18}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        titleColor={colors.white}
        buttonColor={colors.brindleTeal}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * `replaced` is indented by 68, which is the main picture's 56 plus the row's gap of 12, so the
 * small picture starts right under the product's name. Change the picture size or the gap and this
 * number has to follow. `flex: 1` on `texts` makes long names wrap and keeps the count at the
 * right edge.
 */
const styles = StyleSheet.create({
  item: { gap: 8, marginHorizontal: theme.margin, paddingVertical: 10 },
  divided: { borderBottomWidth: 1, borderColor: colors.skyBase },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { position: 'absolute', right: -4, bottom: -4 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  replaced: { marginLeft: 68 },
  prompt: { padding: 12, borderRadius: theme.borderRadius, backgroundColor: colors.raDerizuFauxSalmonLighter },
  promptText: { flex: 1 },
});
