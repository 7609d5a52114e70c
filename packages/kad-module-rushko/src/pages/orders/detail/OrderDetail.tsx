/*
 * Lays out the page for one order group: heading, address, contact number, a section per delivery,
 * payment and the document buttons at the bottom. The outer component handles the header and the
 * result of an amendment payment, which arrives through the route's parameters. The inner page
 * gets its group from useShownOrderGroup and draws the sections once there is one. Route
 * parameters can also name an order, which the page scrolls to and whose driver tip modal it can
 * open.
 */
import { CouldNotLoad, type ScreenProps } from 'kad-engine';
import { Spacer, theme } from 'kad-ui-library';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../../ui/HeaderWithHeading';
import { PageContentContainer } from '../../../ui/PageContentContainer';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { OrderDetailDeliverySection } from '../delivery/OrderDetailDeliverySection';
import { AddressInstructionsSection, AddressSection } from './AddressSections';
import { ContactNumberSection } from './ContactNumberSection';
import { OrderDetailBottomActionButtons } from './OrderDetailBottomActionButtons';
import { OrderHeading } from './OrderHeading';
import { OrderPayment } from './OrderPayment';
import { reportAmendmentResult } from './reportAmendmentResult';
import { useShownOrderGroup } from './useShownOrderGroup';

const { white } = theme.colors;

type OrderDetailProps = ScreenProps<'kad-module-rushko-OrderDetail'>;

export function OrderDetail({ route: { params }, navigation }: OrderDetailProps) {
  const { orderGroupId, amendPaymentResult, onGoBack } = params;

  useEffect(() => {
    // Clearing the parameter below makes the effect run once more and stop here. Left in place,
    // the same result would be reported again when the screen is mounted anew with these
    // parameters.
    if (!amendPaymentResult) return;
    reportAmendmentResult(orderGroupId, amendPaymentResult);
    navigation.setParams({ amendPaymentResult: undefined });
  }, [orderGroupId, amendPaymentResult, navigation]);

  // The key mounts a new OrderPage when the group changes, so neither the copy kept by
  // useShownOrderGroup nor the measured positions carry over from one group to the next.
  return (
    <ScreenContainer backgroundColour={white} topColour={white}>
      <HeaderWithHeading
        heading="Order Details"
        fontSize={28}
        headerTheme={HeaderWithHeadingTheme.Light}
        customGoBack={onGoBack}
      />
      <OrderPage key={orderGroupId} {...params} />
    </ScreenContainer>
  );
}

function OrderPage({ orderGroupId, orderId, showDriverTipModal }: OrderDetailProps['route']['params']) {
  const { orderGroup, hasFailed, retry } = useShownOrderGroup(orderGroupId);
  const page = useRef<ScrollView>(null);
  // Until a group is there the page stays blank, and the retry view replaces the blank once a load
  // has failed. A group that is already shown stays even if a later load fails.
  if (!orderGroup) return hasFailed && <CouldNotLoad onRetry={retry} />;
  const orders = orderGroup.orders ?? [];

  // Each order is handed down as a copy with its group's id added. Numbers start from 1, so the
  // order at index 0 of two becomes delivery 1 of 2.
  return (
    <>
      <PageContentContainer
        backgroundColour={white}
        scrollViewRef={page}
        onRefresh={() => refreshOrderGroup(orderGroupId)}
      >
        <OrderHeading orderGroup={orderGroup} />
        <AddressSection orderGroup={orderGroup} />
        <AddressInstructionsSection orderGroup={orderGroup} />
        <ContactNumberSection orderGroup={orderGroup} />
        <Spacer marginTop={16} />
        {orders.map((order, index) => (
          <ScrollTarget key={order.id} page={page} isWanted={order.id === orderId}>
            <HorizontalLineDivider />
            <OrderDetailDeliverySection
              order={{ ...order, orderGroupId }}
              deliveryNumber={index + 1}
              totalDeliveries={orders.length}
              showDriverTipModal={!!showDriverTipModal && order.id === orderId}
            />
          </ScrollTarget>
        ))}
        <HorizontalLineDivider />
        <OrderPayment orderGroup={orderGroup} />
      </PageContentContainer>
      <OrderDetailBottomActionButtons orderGroup={orderGroup} />
    </>
  );
}

interface ScrollTargetProps {
  page: RefObject<ScrollView | null>;
  isWanted: boolean;
  children: ReactNode;
}

/** Only the first layout counts: a later one must not move the page under the customer's finger. */
function ScrollTarget({ page, isWanted, children }: ScrollTargetProps) {
  // Undefined means not laid out yet. A position of 0 is valid, which is why the checks compare
  // with undefined instead of testing for truth.
  const [top, setTop] = useState<number>();
  // Runs when the position first becomes known, and again if this order becomes the wanted one
  // later, then with the position already measured.
  useEffect(() => {
    if (isWanted && top !== undefined) page.current?.scrollTo({ y: top, animated: true });
  }, [page, isWanted, top]);
  // If the first layout gives 480 and a later one 560, top stays 480 and the effect does not run
  // again. The y is measured from the parent view, so it serves as a scroll offset only while
  // these views sit directly in the scrolled content.
  return <View onLayout={({ nativeEvent }) => setTop(top ?? nativeEvent.layout.y)}>{children}</View>;
}
