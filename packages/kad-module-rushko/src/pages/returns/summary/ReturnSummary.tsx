import { useNavigation } from '@react-navigation/native';
import { generateTestId } from 'kad-engine';
import { CustomText, parsePhoneNumber, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { getShortAddress } from '../../../customer/addresses/address';
import { CreditRequestResolutionOption as Resolution } from '../../../customer/orders/constants';
import { ClockIcon, NoteIcon, PhoneIcon } from '../../../icons/checkoutIcons';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { ReturnRefundIcon } from '../../../icons/returnIcons';
import { useDelivery } from '../../../store';
import { VeiledView } from '../../../ui/VeiledView';
import { AddressPinIcon } from '../../addresses/icons';
import { NoteSheet } from '../../orders/sheets/NoteSheet';
import { REFUND_EXPLANATION, ResolutionOptionsModal } from '../ui/ResolutionOptionsModal';
import { ReturnAndCreditItem, ROW_ICON_SIZE } from '../ui/ReturnAndCreditItem';
import { text } from '../ui/textStyles';
import { formatTimeWindow } from './collectionSlots';
import { ItemsRow, SubTotalRow, type SummaryHalfProps } from './summaryRows';

const { colors } = theme;

/** The half about the collection. */
export function ReturnSummary({ summary, onSubmit }: SummaryHalfProps) {
  const { returnProducts, isAddressConfirmed, slot } = summary;
  const navigation = useNavigation();
  const mobile = useDelivery(({ user }) => user.user?.mobile);
  const [sheet, setSheet] = useState<'refund' | 'note'>();
  const closeSheet = () => setSheet(undefined);
  return (
    <>
      <ReturnAndCreditItem
        title="Change collection address"
        description={getShortAddress(summary.place.address)}
        icon={<AddressPinIcon size={ROW_ICON_SIZE} />}
        noSpace={!isAddressConfirmed}
        testID={generateTestId('change-collection-address')}
        onPress={summary.changeAddress}
      />
      {!isAddressConfirmed && (
        <ReturnSnackbar title="Check this is the correct collection address" onPress={summary.confirmAddress} />
      )}
      <VeiledView isVeiled={!isAddressConfirmed}>
        <ReturnAndCreditItem
          title="Update contact number"
          description={parsePhoneNumber(mobile ?? '')?.formatInternational()}
          icon={<PhoneIcon size={25} />}
          testID={generateTestId('update-contact-number')}
        />
        <ReturnAndCreditItem
          title={slot && 'View or change collection time'}
          description={slot ? formatTimeWindow(slot.start, slot.end) : 'Choose a time slot'}
          variant={slot ? 'default' : 'solid'}
          icon={<ClockIcon />}
          testID={generateTestId('collection-time')}
          onPress={summary.chooseTime}
        />
        <ItemsRow
          compact
          title="View or edit your return items"
          products={returnProducts}
          onPress={navigation.goBack}
        />
        <ReturnAndCreditItem
          title="Preferred refund method"
          description={summary.refundChoice}
          icon={<ReturnRefundIcon />}
          testID={generateTestId('preferred-refund-method')}
          onPress={() => setSheet('refund')}
        />
        <ReturnAndCreditItem
          title="Update collection note"
          description={summary.collectionNote}
          icon={<NoteIcon size={25} />}
          testID={generateTestId('update-collection-note')}
          onPress={() => setSheet('note')}
        />
        <SubTotalRow
          products={returnProducts}
          title="Submit Return"
          width={150}
          disabled={!slot}
          testID={generateTestId('submit-return-button')}
          onPress={onSubmit}
        />
      </VeiledView>
      <ResolutionOptionsModal
        title="Refund Method"
        description={REFUND_EXPLANATION}
        options={[Resolution.REQUIRE_CREDIT, Resolution.REFUND_TO_ORIGINAL]}
        isVisible={sheet === 'refund'}
        onPress={summary.setRefundChoice}
        onClose={closeSheet}
      />
      {sheet === 'note' && (
        <CollectionNoteModal
          defaultNotes={summary.collectionNote}
          onSubmit={summary.setCollectionNote}
          onClose={closeSheet}
        />
      )}
    </>
  );
}

function ReturnSnackbar({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`snackbar-${generateTestId('confirm-address')}`}
      onPress={onPress}
      style={styles.snackbar}
    >
      <CustomText value={title} style={[text.bold, styles.prompt]} />
      <CloseButtonIcon size={35} color={colors.white} />
    </TouchableOpacity>
  );
}

interface CollectionNoteModalProps {
  defaultNotes: string;
  onSubmit: (note: string) => void;
  onClose: () => void;
}

function CollectionNoteModal({ defaultNotes, onSubmit, onClose }: CollectionNoteModalProps) {
  const [note, setNote] = useState(defaultNotes);
  return (
    <NoteSheet
      visible
      mayBeEmpty
      heading="Add collection note"
      label="Collection note"
      text={note}
      onChangeText={setNote}
      onCloseButtonPress={onClose}
      onUpdate={() => {
        onSubmit(note);
        onClose();
      }}
    />
  );
}

const styles = StyleSheet.create({
  snackbar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 4,
    marginBottom: 12,
    padding: 8,
    paddingLeft: 16,
    borderRadius: 15,
    backgroundColor: colors.brindleDark,
  },
  prompt: { flex: 1, color: colors.white },
});
