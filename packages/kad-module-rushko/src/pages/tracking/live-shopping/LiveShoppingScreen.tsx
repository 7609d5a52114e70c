/*
 * Shows how far the picking of one order has come, as a header with the start time above a
 * scrolling list of sections. The order is read from the store by its id, so the list follows
 * changes made there; `useOrderRefresh` loads the order group again when needed. `pickingRows`
 * flattens the items into headings and item rows, and a press on a row's backup button goes to the
 * function from `useChooseBackup`. `useLeaveWhen` gets the condition under which the screen has
 * nothing more to show.
 */
import { getTime, type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pickingRows } from '../../../customer/orders/rules/picking';
import { useOrderById } from '../../../customer/orders/selectors';
import { isShoppingComplete } from '../../../customer/orders/status';
import { LiveScreenFrame } from '../LiveScreenFrame';
import { useLeaveWhen } from '../useLeaveWhen';
import { LiveShoppingProductListItem } from './LiveShoppingProductListItem';
import { useChooseBackup } from './useChooseBackup';
import { useOrderRefresh } from './useOrderRefresh';

const { colors } = theme;

export function LiveShoppingScreen({ route }: ScreenProps<'kad-module-rushko-LiveShoppingScreen'>) {
  const { orderId, orderGroupId } = route.params;
  const order = useOrderById(orderId);
  const chooseBackup = useChooseBackup(orderId);
  useOrderRefresh(order, orderGroupId);
  // An order that isn't in the store counts as a reason to leave, just like finished shopping. The
  // hook doesn't end this render, so the code below still has to cope with an undefined `order`.
  useLeaveWhen(!order || isShoppingComplete(order.status?.code));

  const openDetails = () =>
    safeNavigate('kad-module-rushko-OrderDetail', {
      orderId,
      orderGroupId: order?.orderGroupId ?? '',
      allowAddressChange: true,
    });

  // The start time is the time stamp of the order's `in-progress` action. It stays undefined while
  // the order, its actions or that action are absent, and the header then falls back to a time of
  // its own.
  return (
    <LiveScreenFrame onOpenDetails={openDetails}>
      <LiveShoppingHeader startedTime={order?.actions?.find(({ code }) => code === 'in-progress')?.timeStamp} />
      {/* No `List`: it would place every row in view anew each time one of them moves to the other section. */}
      <ScrollView>
        {pickingRows(order?.orderItems ?? []).map((row) =>
          'heading' in row ? (
            <LiveShoppingStatusHeader key={row.key} text={row.heading} />
          ) : (
            <LiveShoppingProductListItem
              key={row.key}
              orderItem={row.item}
              replacedOrderItem={row.replacedItem}
              hasDivider={row.hasDivider}
              onChooseBackup={chooseBackup}
            />
          ),
        )}
      </ScrollView>
    </LiveScreenFrame>
  );
}

function LiveShoppingHeader({ startedTime }: { startedTime?: number }) {
  // `Date.now` is passed, not called, so React runs it once, at mount. Read during each render
  // instead, the fallback would creep forward while the customer watches. A `startedTime` that
  // arrives later still takes its place.
  const [openedTime] = useState(Date.now);
  return (
    <View style={styles.header}>
      <CustomText
        value="Live Shopping"
        accessibilityRole="header"
        fontSize={24}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={colors.charcoalDark}
        textTransform="uppercase"
      />
      <View style={styles.started}>
        <CustomText
          value={`Started ${getTime(startedTime ?? openedTime)}`}
          fontSize={12}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.brindleDarker}
        />
      </View>
    </View>
  );
}

function LiveShoppingStatusHeader({ text }: { text: string }) {
  return (
    <View style={styles.band}>
      <CustomText
        value={text}
        accessibilityRole="header"
        headingLevel={3}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.charcoalDark}
      />
    </View>
  );
}

/**
 * `flexWrap` lets the start time drop below the title when the two don't fit side by side, as with
 * a large system font.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    marginHorizontal: theme.margin,
    paddingVertical: theme.margin,
    borderBottomWidth: 1,
    borderColor: colors.skyBase,
  },
  started: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16, backgroundColor: colors.brindleLight },
  band: {
    marginHorizontal: theme.margin,
    marginTop: theme.margin,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLighter,
  },
});
