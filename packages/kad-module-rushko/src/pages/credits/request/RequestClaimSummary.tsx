import { useIsFocused } from '@react-navigation/native';
import type { OrderItem } from 'kad-contracts/orders';
import { ask, pluralize, safePush } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CreditRequestResolutionOption } from '../../../customer/orders/constants';
import { calculateCreditRequestItemsTotal } from '../../../customer/orders/rules/itemPrices';
import { ShoppingBagIcon } from '../../../icons/checkoutIcons';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { ReturnRefundIcon } from '../../../icons/returnIcons';
import { deliveryActions, useDelivery } from '../../../store';
import type { ClaimedOrderGroup } from '../slice';
import { CustomCtaButton } from '../ui/CustomCtaButton';
import { LightPage } from '../ui/LightPage';
import { ModalText } from '../ui/ModalText';
import { ItemPictures } from '../ui/ProductPicture';
import { CreditRequestTotalHeader } from './CreditRequestTotalHeader';
import { CreditResolutionModal } from './CreditResolutionModal';
import { useClaimItems } from './claimItems';
import { FeedbackThanksModal } from './FeedbackThanksModal';
import { cancelClaim, useClaim } from './useClaim';
import { leaveForHome, useClaimSubmission } from './useClaimSubmission';

export function RequestClaimSummary() {
  const claim = useClaim();
  const items = useClaimItems();
  const resolution = useDelivery(({ creditRequest }) => creditRequest.creditRequestResolution);
  const isFeedback = resolution === CreditRequestResolutionOption.NO_CREDIT_REQUIRED;
  const { submit, isThanked, closeThanks } = useClaimSubmission(items, isFeedback);
  const [isChoosingResolution, setIsChoosingResolution] = useState(false);
  // What was credited has left the request, but the page stays as it was behind the good news.
  const [sent, setSent] = useState<typeof items>([]);
  const shown = items.length > 0 ? items : sent;

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) deliveryActions().creditRequest.updateIsFromRequestSummary(false);
  }, [isFocused]);

  return (
    <LightPage
      heading="Request Summary"
      isGrey
      footer={
        <Button
          variant="primary"
          title={isFeedback ? 'Submit Feedback' : 'Submit Request'}
          disabled={!resolution || !items.length}
          onPress={() => {
            setSent(items);
            submit();
          }}
        />
      }
    >
      {claim && shown.length > 0 && (
        <View style={styles.card}>
          <CreditRequestTotalHeader
            total={calculateCreditRequestItemsTotal(shown, 'delivered')}
            onDeleteButtonPress={() => confirmCancel(claim)}
          />
          <CreditRequestItemsSection lineItems={shown.map(({ orderItem }) => orderItem)} />
          <CustomCtaButton
            icon={<ReturnRefundIcon />}
            title="How can we make it right?"
            body={resolution}
            onPress={() => setIsChoosingResolution(true)}
          />
        </View>
      )}
      <CreditResolutionModal
        visible={isChoosingResolution}
        onCloseButtonPress={() => setIsChoosingResolution(false)}
        onOptionPress={(option) => {
          deliveryActions().creditRequest.updateCreditRequestResolution(option);
          setIsChoosingResolution(false);
        }}
      />
      <FeedbackThanksModal
        visible={isThanked}
        onCloseButtonPress={() => {
          closeThanks();
          leaveForHome();
        }}
      />
    </LightPage>
  );
}

function CreditRequestItemsSection({ lineItems }: { lineItems: OrderItem[] }) {
  function viewOrEdit() {
    deliveryActions().creditRequest.updateIsFromRequestSummary(true);
    safePush('kad-module-rushko-RequestClaimProductReview');
  }
  return (
    <View>
      <TouchableOpacity accessibilityRole="button" onPress={viewOrEdit} style={styles.row}>
        <ShoppingBagIcon size={25} />
        <View style={styles.texts}>
          <ModalText fontSize={14}>View or edit your items</ModalText>
          <ModalText fontFamily={Fonts.OpenSansBold700}>
            {`${lineItems.length} ${pluralize('Item', lineItems.length)}`}
          </ModalText>
        </View>
        <ChevronRightIcon size={10} />
      </TouchableOpacity>
      <View style={styles.pictures}>
        <ItemPictures items={lineItems} size={55} />
      </View>
    </View>
  );
}

const confirmCancel = (claim: ClaimedOrderGroup) =>
  ask({
    title: 'Cancel Credit Request',
    message: 'Are you sure you want to cancel your request?',
    primary: ['Yes', () => cancelClaim(claim)],
    secondary: ['No'],
  });

const styles = StyleSheet.create({
  card: { gap: 16, margin: 16, padding: 16, borderRadius: 15, backgroundColor: theme.colors.white },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: theme.padding },
  texts: { flex: 1 },
  pictures: { marginTop: 8, marginLeft: 48 },
});
