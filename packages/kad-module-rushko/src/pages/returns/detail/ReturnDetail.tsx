import { type Routes, type ScreenProps, showToast, ToastyType } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LightPage } from '../../credits/ui/LightPage';
import { RequestCreditNoteModal } from '../../orders/documents/RequestCreditNoteModal';
import { ReturnHeading } from '../ui/ReturnHeading';
import { text } from '../ui/textStyles';
import { CollectionCard } from './CollectionCard';
import { ContactRows } from './ContactRows';
import { LOAD_FAILED, useReturnDetail } from './useReturnDetail';

const HEADING = 'Return Details';

export function ReturnDetail({ route: { params } }: ScreenProps<'kad-module-rushko-ReturnDetail'>) {
  // The page may be handed another return, which keeps nothing of this one.
  if (params?.returnId) return <OneReturn key={params.returnId} {...params} />;
  return (
    <LightPage heading={HEADING}>
      <CustomText value="Return ID not found" style={text.alone} />
    </LightPage>
  );
}

function OneReturn({ returnId, returnGroupId, ...knownTimes }: Routes['kad-module-rushko-ReturnDetail']) {
  const { record, tracking, hasFailed, change, cancel } = useReturnDetail(returnId, knownTimes);
  if (!record) {
    return (
      <LightPage heading={HEADING}>{hasFailed && <CustomText value={LOAD_FAILED} style={text.alone} />}</LightPage>
    );
  }

  const groupId = tracking?.returnGroupId ?? returnGroupId ?? record.orderGroupId;
  return (
    <LightPage heading={HEADING} footer={record.hasApprovedItems && <CreditNoteButton returnGroupId={groupId} />}>
      <ReturnHeading returnNumber={record.returnNumber} returnDate={record.returnDate} />
      <ContactRows record={record} statusCode={tracking?.currentStatus?.statusCode} onChange={change} />
      <View style={styles.band}>
        <CollectionCard record={record} tracking={tracking} onChange={change} onCancel={cancel} />
      </View>
      <View style={styles.totals}>
        <Total label="Product Total" amount={record.productTotal} />
        <Total label="Collection fee paid" amount={record.collectionFee} />
      </View>
    </LightPage>
  );
}

const Total = ({ label, amount }: { label: string; amount: string }) => (
  <View accessible style={styles.total}>
    <CustomText value={label} style={text.regular} />
    <CustomText value={amount} style={text.bold} />
  </View>
);

function CreditNoteButton({ returnGroupId }: { returnGroupId?: string }) {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Button
        variant="primary"
        title="Request Credit Note"
        testID="request-credit-note-button"
        onPress={() => setIsAsking(true)}
      />
      <RequestCreditNoteModal
        visible={isAsking}
        returnGroupId={returnGroupId}
        creditNoteDomain="returns"
        onClose={() => setIsAsking(false)}
        onSuccess={() => showToast({ type: ToastyType.Success, message: "We've emailed your credit note" })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: { marginTop: 16, paddingVertical: 16, paddingHorizontal: 8, backgroundColor: theme.colors.skyLight },
  totals: { gap: 8, padding: 24 },
  total: { flexDirection: 'row', justifyContent: 'space-between' },
});
