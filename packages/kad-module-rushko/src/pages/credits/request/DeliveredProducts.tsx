/*
 * Lists what was delivered for a claimed order group, in one block for each of the two service
 * options that has a delivery. Delivery sorts the products into those eligible for credit, those
 * to be returned to the store and those already credited, and builds their rows. The section
 * component puts a heading around the rows or disappears when there are none. Ticks and requests
 * to credit a damaged item go back to the owner through the props.
 */
import type { OrderItem } from 'kad-contracts/orders';
import { formatDateAs } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getOrderByServiceOptionId, getStoreWhereOrderWasPicked } from '../../../customer/orders/rules/groups';
import { InfoRingIcon } from '../../../icons/basketIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { ServiceOptions } from '../../orders/history/ServiceOptions';
import { getDeliveredItemsInfoByCartType, getRequestCreditFilteredOrderItems } from '../rules/claimableItems';
import { isDeliveredOrderEligibleToGetGratuity } from '../rules/claimWindows';
import type { ClaimedOrderGroup } from '../slice';
import { explainStoreReturn, offerDamagedItemCredit } from './damagedItem';
import { DamagedItemButton, ProductSelectItem } from './ProductSelectItem';

const { colors } = theme;

interface DeliveredProductsProps {
  claim: ClaimedOrderGroup;
  toggleOrderItem: (item: OrderItem) => void;
  onCreditDamagedItem: (item: OrderItem) => void;
}

/** The group's deliveries, each with its products sorted by what can be done about them. */
export function DeliveredProducts(props: DeliveredProductsProps) {
  return (
    <>
      <Delivery {...props} option={serviceOptionId.SixtyMinute} />
      <Delivery {...props} option={serviceOptionId.OneDay} />
    </>
  );
}

function Delivery(props: DeliveredProductsProps & { option: serviceOptionId }) {
  const { claim, option, toggleOrderItem, onCreditDamagedItem } = props;
  const order = getOrderByServiceOptionId(claim.orderGroup, option);
  const { deliveredAt, deliveredOrderItems } = getDeliveredItemsInfoByCartType(claim.orderGroup, option);
  // A service option that was not ordered, or has no delivery time yet, leaves no block at all.
  // The order is needed further down to decide whether the damaged item button works.
  if (!order || !deliveredAt) return null;

  const { eligible, notEligible, alreadyCredited } = getRequestCreditFilteredOrderItems(deliveredOrderItems);
  // The store may be unknown: the heading then says "the store", and the explanation behind the
  // info button receives undefined.
  const storeName = getStoreWhereOrderWasPicked(claim.orderGroup, option)?.name;
  // The clock is read during rendering, so a page left open changes its wording only at its next
  // render. At the exact moment of validUntil the note still says "Valid Until".
  const validity = `${Date.now() > claim.validUntil ? 'Expired On' : 'Valid Until'}: ${claim.validUntilTimestamp}`;

  // Rows are read-only and without a store unless the section says otherwise. The index starts
  // again in each section, so its first row has no line above it. The damaged item button needs a
  // product marked itemDamaged and a customer without a fraud flag; when the order's own time for
  // it is over, the button stays visible but disabled.
  const rows = (items: OrderItem[], { isTickable = false, store }: { isTickable?: boolean; store?: string } = {}) =>
    items.map((item, index) => (
      <ProductSelectItem
        key={item.id}
        orderItem={item}
        isFirst={index === 0}
        toggleOrderItem={isTickable ? toggleOrderItem : undefined}
        action={
          item.requestCreditProductInfo?.itemDamaged &&
          !claim.isFraudFlaggedUser && (
            <DamagedItemButton
              disabled={!isDeliveredOrderEligibleToGetGratuity(order)}
              onPress={() => offerDamagedItemCredit(store, () => onCreditDamagedItem(item))}
            />
          )
        }
      />
    ));

  // Ticks are offered only among the eligible products, and only while the claim allows them;
  // otherwise those rows are still listed, but read-only. The store name goes only to products
  // that must be returned, so a damaged item offer from another section is made without one.
  return (
    <View style={styles.delivery}>
      <DeliveredServiceOptionHeader option={option} deliveredAt={deliveredAt} />
      <CreditRequestProductSection heading="Products eligible for a credit request" note={validity}>
        {rows(eligible, { isTickable: claim.isClaimsAllowed })}
      </CreditRequestProductSection>
      <CreditRequestProductSection
        heading={`Products to be returned to ${storeName ?? 'the store'}`}
        onInfo={() => explainStoreReturn(storeName)}
      >
        {rows(notEligible, { store: storeName })}
      </CreditRequestProductSection>
      <CreditRequestProductSection heading="Products you’ve previously been credited for">
        {rows(alreadyCredited)}
      </CreditRequestProductSection>
    </View>
  );
}

/**
 * The time uses a twelve-hour clock with a leading zero, so five past two in the afternoon begins
 * with 02:05.
 */
const DeliveredServiceOptionHeader = ({ option, deliveredAt }: { option: serviceOptionId; deliveredAt: number }) => (
  <View style={styles.header}>
    <ServiceOptions orderServiceOptionId={option} />
    <CustomText value={`Delivered ${formatDateAs(deliveredAt, 'hh:mm a')}`} style={styles.bold} />
    <CustomText value={formatDateAs(deliveredAt, 'd MMM yyyy')} style={styles.quiet} />
  </View>
);

interface CreditRequestProductSectionProps {
  heading: string;
  /**
   * Stands under the heading in smaller type.
   */
  note?: string;
  /**
   * Without it the section has no info button.
   */
  onInfo?: () => void;
  /**
   * Must be an array, because the section judges by its length whether it is empty.
   */
  children: ReactNode[];
}

function CreditRequestProductSection({ heading, note, onInfo, children }: CreditRequestProductSectionProps) {
  // Without this an empty group would still show its heading, and perhaps a note, above nothing.
  if (!children.length) return null;
  return (
    <View style={styles.section}>
      <View style={styles.band}>
        <View style={styles.grow}>
          <CustomText value={heading} accessibilityRole="header" style={styles.heading} />
          {!!note && <CustomText value={note} style={styles.quiet} />}
        </View>
        {onInfo && (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="About returns to the store" onPress={onInfo}>
            <TouchRoom />
            <InfoRingIcon size={20} />
          </TouchableOpacity>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  delivery: { borderBottomWidth: 8, borderColor: colors.skyLight },
  header: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  section: { paddingHorizontal: 16, paddingBottom: 8 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 15,
    backgroundColor: colors.skyLighter,
  },
  grow: { flex: 1 },
  heading: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  bold: { flex: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  quiet: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLight },
});
