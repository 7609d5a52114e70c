/*
 * Draws the top of the page: the order number with the date it was placed, and a count of the
 * deliveries. Below them comes a notice when picking raised the price and the extra amount is
 * still unpaid. The count and the unpaid amount are worked out in orderTexts.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { formatDateAs } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { alertLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { LineIcon } from '../../../icons/LineIcon';
import { InfoComponent } from '../../../ui/text/InfoComponent';
import { BoldText, StyledText } from '../../../ui/text/StyledText';
import { getDeliveriesLabel, getUnpaidIncrease } from './orderTexts';

const { colors } = theme;

export function OrderHeading({ orderGroup }: { orderGroup: OrderGroup }) {
  const { reference, createdOn, orders } = orderGroup;
  // On a small phone the line breaks before the date, not within it.
  const placed = formatDateAs(createdOn ?? null, 'd MMM, h:mm a', '').replaceAll(' ', '\u00a0');
  // Already formatted as money, or undefined when there is nothing to tell. An increase of 0 also
  // gives undefined, so the notice never asks for a zero amount.
  const unpaid = getUnpaidIncrease(orderGroup);
  // Empty parts are filtered out before joining, so an order without a date shows its number with
  // no bullet trailing behind it.
  return (
    <>
      <View style={styles.heading}>
        <StyledText selectable fontSize={16} fontColor={colors.greyLight}>
          {[`Order No. ${reference ?? ''}`, placed].filter(Boolean).join(' • ')}
        </StyledText>
        <StyledText fontSize={16} fontWeight="700" fontColor={colors.charcoalDark}>
          {getDeliveriesLabel(orders ?? [])}
        </StyledText>
      </View>
      {unpaid && <AdditionalPaymentNotice amount={unpaid} />}
    </>
  );
}

/**
 * The same amount is named twice, as the increase and in the bold request to deposit it. The
 * sentences are strings in braces because JSX drops the spaces at the ends of plain text lines,
 * and the bold part would then stick to its neighbours.
 */
function AdditionalPaymentNotice({ amount }: { amount: string }) {
  return (
    <InfoComponent
      backgroundColor={colors.errorLight}
      margin={16}
      iconPosition="top"
      leftIcon={<LineIcon line={alertLine} size={24} color={colors.errorBase} />}
      headerComponent={
        <StyledText fontSize={16} fontWeight="700" fontColor={colors.charcoalbase} marginTop={-11}>
          Additional Payment Failed
        </StyledText>
      }
      bodyComponent={
        <StyledText fontWeight="400" fontColor={colors.charcoalbase}>
          {`Your order increased by ${amount} during picking. Payment for this additional amount failed due to insufficient funds. Delivery will continue, however `}
          <BoldText>{`please deposit ${amount} into your account as soon as possible.`}</BoldText>
          {' We will continue to attempt payment.'}
        </StyledText>
      }
    />
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 24 },
});
