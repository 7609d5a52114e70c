/*
 * Tells the customer what follows after a missing delivery was reported: how long the search may
 * take and how much will be credited if it fails. The figures arrive in dnrData, and without a
 * positive total and a service option nothing is shown. The close button and the main button do
 * the same thing.
 */
import { getFormattedAmount } from 'kad-engine';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { SearchPicture } from '../../../icons/creditPictures';
import { serviceOptionId } from '../../../serviceOptions';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { BoldText } from '../../../ui/text/StyledText';
import { DialogMessage } from '../ui/ModalText';
import { beautifyDnrPromiseTime } from './promiseTime';

/** On a lower window the picture gives way to the text under it. */
const FULL_PICTURE_FROM = 680;

export interface DeliveryNotReceivedData {
  /** In rands. */
  orderTotal?: number;
  orderServiceOptionId?: string;
  /**
   * Up to 60 it is shown in minutes, above that in whole hours rounded down: 60 reads "60 minutes"
   * and 150 reads "2 hours".
   */
  dnrPromiseTimeInMinutes?: number;
}

interface DeliveryNotReceivedModalProps {
  visible: boolean;
  dnrData: DeliveryNotReceivedData;
  onCloseButtonPress: () => void;
}

export function DeliveryNotReceivedModal({ visible, dnrData, onCloseButtonPress }: DeliveryNotReceivedModalProps) {
  // Has to stay above the early return, since React needs the same hooks to run on each render. A
  // height of 667 gives the picture size 120, and 680 gives 200.
  const { height } = useWindowDimensions();
  // A missing total becomes 0 and is stopped by the next check. Missing minutes also become 0, but
  // they don't keep the modal from showing.
  const { orderTotal = 0, orderServiceOptionId, dnrPromiseTimeInMinutes = 0 } = dnrData;
  if (orderTotal <= 0 || !orderServiceOptionId) return null;
  return (
    <GenericModal
      visible={visible}
      heading="what happens next?"
      onCloseButtonPress={onCloseButtonPress}
      primaryButtonText="Thanks, Got It"
      primaryButtonOnSelected={onCloseButtonPress}
    >
      <StyledDivider />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <DialogMessage>We’re sorry about this. Our team is currently trying to locate your delivery.</DialogMessage>
        <DialogMessage>
          If we’re unable to find it within the next{' '}
          <BoldText>{beautifyDnrPromiseTime(dnrPromiseTimeInMinutes)}</BoldText>, we’ll credit your wallet with{' '}
          <BoldText>{getFormattedAmount(orderTotal)}</BoldText>.
        </DialogMessage>
        <SearchPicture
          size={height < FULL_PICTURE_FROM ? 120 : 200}
          isSixtyMinute={orderServiceOptionId === serviceOptionId.SixtyMinute}
        />
        <DialogMessage>
          We’ll notify you once the issue has been resolved. You can also track the progress in the{' '}
          <BoldText>My Credit Requests</BoldText> section.
        </DialogMessage>
      </ScrollView>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingTop: 16 },
});
