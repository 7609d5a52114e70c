import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { ask, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isReturnCalledOff, isReturnCancellable, isReturnInspected } from '../../../customer/returns/status';
import { ClockIcon, NoteIcon, ShoppingBagIcon } from '../../../icons/checkoutIcons';
import { ReturnRefundIcon } from '../../../icons/returnIcons';
import { ProductImageList } from '../../../shop/catalogue/ProductImageList';
import { StyledDivider } from '../../../ui/dividers';
import { DustbinButton } from '../../credits/ui/DustbinButton';
import { CollectionInstructionModal } from '../../orders/sheets/CollectionInstructionModal';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { ReturnCollectionSlotBadge } from '../tracking/ReturnCollectionSlotBadge';
import { RefundMethodModal } from '../ui/RefundMethodModal';
import { text } from '../ui/textStyles';
import { hasRefund, type ReturnDetailData } from './returnDetailData';
import { TrackReturnRow } from './TrackReturnRow';
import type { ChangeReturn } from './useReturnDetail';

const { colors } = theme;

interface CollectionCardProps {
  record: ReturnDetailData;
  /** Until it has come, the return can be neither tracked nor cancelled. */
  tracking?: ReturnTrackingStatus;
  onChange: ChangeReturn;
  onCancel: () => void;
}

export function CollectionCard({ record, tracking, onChange, onCancel }: CollectionCardProps) {
  const code = tracking?.currentStatus?.statusCode;
  const { returnItems } = record;
  const itemsScreen = isReturnInspected(code) ? 'kad-module-rushko-ViewReturnItems' : 'kad-module-rushko-ReturnedItems';
  const confirmCancel = () =>
    ask({
      title: 'Are you sure you want to cancel your return?',
      primary: ['Cancel Return', onCancel],
      secondary: ['Ignore'],
    });

  return (
    <View style={styles.card}>
      <View style={styles.slotLine}>
        <View>
          <ReturnCollectionSlotBadge slot={record.collectionSlot} />
        </View>
        <CustomText value={timeText(record, code)} style={[text.bold, styles.time]} />
        {isReturnCancellable(code) && <DustbinButton label="Cancel collection" onPress={confirmCancel} />}
      </View>
      <StyledDivider />
      <TrackReturnRow status={code === 'failed' ? 'Return Failed' : record.returnStatus} tracking={tracking} />
      <OrderInfoSection
        headerText={isReturnCalledOff(code) ? 'Collection time' : 'View your collection time'}
        bodyText={record.collectionTime}
        leftIcon={<ClockIcon />}
        hideRightIcon
      />
      <OrderInfoSection
        headerText="View your return items"
        bodyText={`${returnItems.length} Items`}
        testID="view-return-items-section"
        leftIcon={<ShoppingBagIcon />}
        sectionBodyComponent={
          <View style={styles.pictures}>
            <ProductImageList products={returnItems} />
          </View>
        }
        onPress={() => safeNavigate(itemsScreen, { returnItems })}
      />
      <RefundMethodRow record={record} code={code} onChange={onChange} />
      <NoteRow record={record} code={code} onChange={onChange} />
    </View>
  );
}

function timeText({ cancelledTime, eta }: ReturnDetailData, code?: string) {
  if (code === 'failed') return 'Return Failed';
  if (code === 'cancelled') return cancelledTime && `Cancelled ${cancelledTime}`;
  return eta && `ETA ${eta}`;
}

const isProcessing = (code?: string) => code === 'return-processing-in-progress' || code === 'return-complete';

interface RowProps extends Pick<CollectionCardProps, 'record' | 'onChange'> {
  code?: string;
}

function RefundMethodRow({ record, code, onChange }: RowProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const isLocked = isProcessing(code);
  return (
    <>
      <OrderInfoSection
        headerText={isLocked || isReturnCalledOff(code) ? 'Preferred refund method' : 'Change preferred refund method'}
        bodyText={record.paymentMethod}
        leftIcon={<ReturnRefundIcon />}
        hideRightIcon={isLocked || code === 'cancelled'}
        shouldDisableCTA={code === 'cancelled'}
        onPress={isLocked ? undefined : () => setIsChoosing(true)}
        hintBodyComponent={code === 'return-complete' && hasRefund(record) && <ViewRefundButton />}
      />
      <RefundMethodModal
        isVisible={isChoosing}
        selectedOption={record.paymentMethod}
        onPress={(option) => onChange('paymentMethod', option)}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}

const ViewRefundButton = () => (
  <Button
    title="View Refund"
    testID="view-refund-button"
    width={128}
    height={36}
    marginTop={8}
    borderRadius={18}
    fontSize={14}
    fontFamily={Fonts.OpenSansBold700}
    titleColor={colors.white}
    onPress={() => safeNavigate('kad-module-rushko-WalletBalance')}
  />
);

function NoteRow({ record: { collectionNote: note }, code, onChange }: RowProps) {
  const [isEditing, setIsEditing] = useState(false);
  const isLocked = isProcessing(code) || isReturnCalledOff(code);
  const texts = isLocked
    ? { headerText: 'Collection note', bodyText: note }
    : { headerText: note && 'Update collection note', bodyText: note || 'Add Collection Note' };
  return (
    <>
      <OrderInfoSection
        {...texts}
        leftIcon={<NoteIcon />}
        hideRightIcon={isLocked}
        onPress={isLocked ? undefined : () => setIsEditing(true)}
      />
      {isEditing && (
        <CollectionInstructionModal
          visible
          collectionNote={note}
          onUpdateComplete={(typed) => {
            setIsEditing(false);
            onChange('collectionNote', typed);
          }}
          onCloseButtonPress={() => setIsEditing(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 16, borderRadius: 15, backgroundColor: colors.white },
  slotLine: { minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  time: { flex: 1, textAlign: 'right' },
  pictures: { marginTop: 8, marginLeft: 66 },
});
