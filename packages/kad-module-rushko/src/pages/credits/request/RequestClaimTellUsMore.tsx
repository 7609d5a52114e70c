import type { ClaimReason } from 'kad-contracts/claims';
import type { OrderItem } from 'kad-contracts/orders';
import { CouldNotLoad, handleApiError, type ScreenProps, safeNavigate, useLoad } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { deliveryActions, deliveryState, useDelivery } from '../../../store';
import { getClaimReasons } from '../api';
import { showBackupPrompt } from '../backupPrompt';
import { ClaimReasonList } from '../reasons/ClaimReasonList';
import { ProductMediaUploader } from '../reasons/ProductMediaUploader';
import { ReturnProductHeaderSection } from '../reasons/ReturnProductHeaderSection';
import { creditRequestItemsWithClaimReason, getClaimedItemName, getDeliveredQuantity } from '../rules/claimableItems';
import type { CreditRequestItem } from '../slice';
import { LightPage } from '../ui/LightPage';
import { useClaim } from './useClaim';

export function RequestClaimTellUsMore({ route, navigation }: ScreenProps<'kad-module-rushko-RequestClaimTellUsMore'>) {
  const { creditRequestItemIndex = 0, isEditClaimReason } = route.params ?? {};
  useClaim();
  const items = useDelivery(({ creditRequest }) => creditRequest.creditRequestItems) ?? [];
  const [wantedIndex, setIndex] = useState(creditRequestItemIndex);
  const index = Math.min(wantedIndex, items.length - 1);
  const item = items[index];
  if (!item) return null;
  const isLast = index === items.length - 1;

  function moveOn() {
    if (!isLast && !isEditClaimReason) return setIndex(index + 1);
    const answered = creditRequestItemsWithClaimReason(deliveryState().creditRequest.creditRequestItems);
    safeNavigate(
      answered?.length ? 'kad-module-rushko-RequestClaimProductReview' : 'kad-module-rushko-RequestClaimChooseProducts',
    );
  }

  function moveBack() {
    if (isEditClaimReason) safeNavigate('kad-module-rushko-RequestClaimProductReview');
    else if (index === 0) navigation.goBack();
    else setIndex(index - 1);
  }

  return (
    // With the key, nothing that was chosen or loaded for one product reaches the next.
    <ProductStep
      key={item.orderItem.id}
      item={item}
      position={`Product ${index + 1} of ${items.length}`}
      buttonTitle={isLast ? 'Continue' : 'Next'}
      onMoveOn={moveOn}
      onBack={moveBack}
    />
  );
}

interface ProductStepProps {
  item: CreditRequestItem;
  position: string;
  buttonTitle: string;
  onMoveOn: () => void;
  onBack: () => void;
}

function ProductStep({ item, position, buttonTitle, onMoveOn, onBack }: ProductStepProps) {
  const { orderItem, availableCreditRequestReasons: reasons } = item;
  const [reason, setReason] = useState(item.selectedCreditRequestReason);
  const [photos, setPhotos] = useState(item.damagedProductImageInfo ?? []);
  const { failure, reload } = useLoad(['claim reasons', orderItem.id], () => getCreditRequestReasons(orderItem), {
    enabled: !reasons,
  });
  const page = useRef<ScrollView>(null);

  function choose(chosen: ClaimReason) {
    setReason(chosen);
    if (!chosen.pictureRequired) setPhotos([]);
  }

  function leave() {
    if (reason?.code === 'poor-backup-product') showBackupPrompt(orderItem.productId, undefined, 'Backup Selections');
    onMoveOn();
  }

  function save() {
    deliveryActions().creditRequest.changeCreditRequestItem({
      id: orderItem.id,
      selectedCreditRequestReason: reason,
      damagedProductImageInfo: photos,
    });
    leave();
  }

  function skip() {
    setReason(item.selectedCreditRequestReason);
    setPhotos(item.damagedProductImageInfo ?? []);
    leave();
  }

  return (
    <LightPage
      heading="Tell Us More"
      subHeading={position}
      onBack={onBack}
      scrollViewRef={page}
      footer={
        <>
          <Button variant="primary" title={buttonTitle} disabled={!reason} onPress={save} />
          <Button variant="secondary" negative title="Skip This Product" onPress={skip} />
        </>
      }
    >
      <ReturnProductHeaderSection
        product={{
          imageId: orderItem.requestCreditProductInfo?.imageId,
          name: getClaimedItemName(orderItem),
          quantity: getDeliveredQuantity(orderItem),
        }}
      />
      {failure && !reasons ? (
        <CouldNotLoad onRetry={reload} />
      ) : (
        <ClaimReasonList reasons={reasons ?? []} selectedReason={reason} onReasonSelected={choose} ignoresDates />
      )}
      {reason?.pictureRequired && (
        <ProductMediaUploader
          images={photos}
          onImagesChange={setPhotos}
          scrollToUploadImage={() => page.current?.scrollToEnd({ animated: true })}
        />
      )}
    </LightPage>
  );
}

/** Stores the reasons on their own item, whichever product is shown by the time they come. */
async function getCreditRequestReasons({ id, orderId = '' }: OrderItem) {
  const response = await getClaimReasons(orderId, id, true);
  if (!response.ok) return response;
  const { success, items } = response.result;
  if (!success || !items?.length) return handleApiError({ message: 'No claim reasons' });
  deliveryActions().creditRequest.changeCreditRequestItem({ id, availableCreditRequestReasons: items });
  return response;
}
