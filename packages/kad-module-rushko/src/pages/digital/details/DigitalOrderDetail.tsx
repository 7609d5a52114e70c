/*
 * Loads one digital order by the id in the route and shows it as a page with a heading, a delivery
 * card, the payment method and the totals. A single state value says which sheet lies over the
 * page, the purchase details or the invoice request, so the two can't be open together. Reordering
 * from the card and from the details sheet runs the same function.
 */
import type { DigitalPaymentDetails, DigitalSubOrder } from 'kad-contracts/digital';
import { CouldNotLoad, formatDateAs, type ScreenProps, useLoad, usePageLoader } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_AMOUNT_FACTOR } from '../../../constants';
import { TotalsToDisplay } from '../../../customer/orders/constants';
import { getUsedPaymentMethodDisplayText } from '../../../customer/payments/rules/methods';
import { PaymentMethodTypeIcon } from '../../../customer/payments/ui/PaymentCardIcon';
import { ShoppingBagIcon } from '../../../icons/checkoutIcons';
import { ProductImageListItem } from '../../../shop/catalogue/ProductImageList';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { PageContentContainer } from '../../../ui/PageContentContainer';
import { RequestInvoiceModal } from '../../orders/documents/RequestInvoiceModal';
import { FinancialSummarySection } from '../../orders/totals/FinancialSummarySection';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { fetchDigitalSubOrder, requestDigitalInvoiceEmail } from '../api';
import { retryDigitalOrder, tellToTryLater } from '../buyAgain';
import { DigitalBadge } from '../DigitalBadge';
import { Page } from '../Page';
import { text } from '../textStyles';
import { DigitalDeliveryDetailsModal } from './DigitalDeliveryDetailsModal';

const { colors } = theme;

/** A purchase as it opens from My Orders. */
export function DigitalOrderDetail({ route }: ScreenProps<'kad-module-rushko-DigitalOrderDetail'>) {
  const { digitalOrderId: id, orderReference, orderDate } = route.params;
  // The id is part of the key, so that two orders don't share one. The same reload serves the
  // retry button and the refresh of the page.
  const { data: order, isLoading, failure, reload } = useLoad(['digital order', id], () => fetchDigitalSubOrder(id));
  const [sheet, setSheet] = useState<'details' | 'invoice'>();
  usePageLoader(isLoading);

  // A failure shows only while there is no order. Once an order is on hand the page keeps showing
  // it, and the code below can rely on it being set.
  if (!order) return <Page heading="Order Details">{failure && <CouldNotLoad onRetry={reload} />}</Page>;

  const { amount } = order;
  // The date from the route goes first, then the creation time, and an empty string is passed over
  // like a missing one. With neither, the text is empty and the heading drops it together with the
  // bullet.
  const placed = formatDateAs(orderDate || order.createdAt || null, 'd MMM, h:mm a', '');
  const close = () => setSheet(undefined);
  // Gives no close text, so a failure message has the default "Okay" button.
  const reorder = () => retryDigitalOrder(order.productId);
  // Needs an explicit true: without permissions, or with the flag unset, the page offers no
  // invoice.
  const invoiceButton = order.permissions?.canRequestInvoice === true && (
    <Button variant="primary" title="Request an Invoice" onPress={() => setSheet('invoice')} />
  );

  // An order here is a single product, so its one amount stands as cart total, total owing and
  // total payable alike. The amount is passed undivided, with the factor beside it.
  return (
    <Page heading="Order Details" buttons={invoiceButton}>
      <PageContentContainer backgroundColour={colors.white} onRefresh={reload}>
        <View style={styles.heading}>
          <CustomText
            value={[`Order No. ${orderReference || order.id}`, placed].filter(Boolean).join(' • ')}
            selectable
            style={text.semiBold}
          />
          <CustomText value="1 Digital" style={text.bold} />
        </View>
        <DeliveryCard order={order} onView={() => setSheet('details')} onReorder={reorder} />
        <PaymentSection payment={order.paymentDetails} />
        <FinancialSummarySection
          summaryDescription="Payment Amount"
          totals={{ cartTotal: amount, totalOwing: amount, totalPayable: amount, priceFactor: DEFAULT_AMOUNT_FACTOR }}
          totalsToDisplay={TotalsToDisplay.DigitalTotals}
        />
      </PageContentContainer>
      <DigitalDeliveryDetailsModal visible={sheet === 'details'} order={order} onBuyAgain={reorder} onClose={close} />
      <RequestInvoiceModal
        visible={sheet === 'invoice'}
        orderId={order.id}
        onClose={close}
        onConfirm={(email) => requestInvoice(order.id, email)}
      />
    </Page>
  );
}

/**
 * Trims the typed address before sending it. Success and a signed-out customer end without a
 * message here; other outcomes get "try again later".
 */
async function requestInvoice(id: string, email: string) {
  const outcome = await requestDigitalInvoiceEmail({ id, email: email.trim() });
  // 'signed out' is a plain string with no state to read, so it has to be ruled out before
  // outcome.state is looked at.
  if (outcome !== 'signed out' && outcome.state !== 'done') tellToTryLater();
}

/**
 * Keeps no state: the products row and the button call back to the page, which owns the sheets and
 * the reorder.
 */
function DeliveryCard({ order, onView, onReorder }: { order: DigitalSubOrder; onView(): void; onReorder(): void }) {
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <View style={styles.badge}>
          <DigitalBadge />
        </View>
        <HorizontalLineDivider />
        <OrderInfoSection
          headerText="View your products"
          bodyText="1 Item"
          leftIcon={<ShoppingBagIcon />}
          onPress={onView}
        />
        <View style={styles.products}>
          <ProductImageListItem product={{ imageId: order.productImageId }} />
          <Button
            title="Reorder"
            testID="reorder-digital-product-btn"
            width={88}
            height={32}
            borderRadius={16}
            fontSize={14}
            fontFamily={Fonts.OpenSansBold700}
            buttonColor={colors.brindleTeal}
            titleColor={colors.white}
            activeOpacity={0.8}
            onPress={onReorder}
            style={styles.reorder}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Takes the description of the latest payment method first and falls back to the plain
 * paymentMethodType. If the helper has no text for the method, the body reads "Card payment".
 */
function PaymentSection({ payment }: { payment?: DigitalPaymentDetails }) {
  const used = payment?.latestPaymentMethodDescription;
  const type = used?.type ?? payment?.paymentMethodType;
  // Without a type there is no text or icon to choose, so the section goes, and its divider with
  // it.
  if (!type) return null;
  // The masked identifier is preferred, then the display identifier. Only null and undefined fall
  // through, so an empty masked identifier is kept.
  const maskedCardNumber = used?.maskedOptionDisplayIdentifier ?? used?.displayIdentifier ?? '';
  // One object feeds both the text and the icon, so the two describe the same method. A missing
  // token becomes an empty string.
  const method = { type, options: { token: used?.identifier ?? '', maskedCardNumber } };
  return (
    <>
      <OrderInfoSection
        headerText="Payment details"
        bodyText={getUsedPaymentMethodDisplayText(method) || 'Card payment'}
        leftIcon={<PaymentMethodTypeIcon paymentMethod={method} />}
        hideRightIcon
      />
      <HorizontalLineDivider height={8} color={colors.skyLight} marginTop={theme.margin} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: theme.margin, paddingBottom: theme.margin },
  band: { padding: 8, backgroundColor: colors.skyLight },
  card: { borderRadius: theme.borderRadius, backgroundColor: colors.white },
  badge: { flexDirection: 'row', padding: theme.margin },
  products: { flexDirection: 'row', alignItems: 'center', padding: theme.margin, paddingTop: 8, paddingLeft: 64 },
  reorder: { marginLeft: 'auto' },
});
