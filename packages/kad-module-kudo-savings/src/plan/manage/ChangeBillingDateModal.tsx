/*
 * Lets the customer pick a billing day in a sheet and asks for consent to the fee before anything
 * is sent. The picked day lives in the state of DayChoice; saving hands it to confirm, which
 * closes the sheet and opens the plan dialog. The change itself starts when Continue is pressed
 * there, through the function from useBillingDateFlow, which also tells how it went.
 */
import { generateTestId, KadModal } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBillingDay, getNumberWithOrdinal } from '../../format/dates';
import { DialogText, ExtraBold, RichText } from '../../ui/RichText';
import { askAboutPlan } from '../planDialog';
import { useKsPlusSubscriptionStatus } from '../useSubscriptionStatus';
import { BILLING_DAYS, ChangeBillingDateList } from './ChangeBillingDateList';
import { useBillingDateFlow } from './useBillingDateFlow';

interface ChangeBillingDateModalProps {
  isVisible: boolean;
  onClosePress: () => void;
}

export function ChangeBillingDateModal({ isVisible, onClosePress }: ChangeBillingDateModalProps) {
  const moveBillingDay = useBillingDateFlow();

  // Closes the sheet before asking, so that the two are not on show together. The day is kept in
  // the closure of the Continue action, because the state of DayChoice is gone once the sheet has
  // closed.
  const confirm = (day: number) => {
    onClosePress();
    askAboutPlan({
      title: 'Change your billing date',
      bodyContent: (
        <DialogText>
          A pro-rata fee will be charged when you change your billing date. Your new billing date will be on the{' '}
          <ExtraBold>{getNumberWithOrdinal(day)}</ExtraBold> of each month.
        </DialogText>
      ),
      primary: ['Continue', () => moveBillingDay(day)],
      secondary: ['No, thank you'],
    });
  };

  return (
    <KadModal
      title="Change Billing Date"
      isModalVisible={isVisible}
      handleCloseButton={onClosePress}
      isModalTransparent
      disableDragDownToClose
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
    >
      <DayChoice onSave={confirm} onClosePress={onClosePress} />
    </KadModal>
  );
}

/** Mounted only while the sheet shows, so that each opening starts at the current day. */
function DayChoice({ onSave, onClosePress }: { onSave: (day: number) => void; onClosePress: () => void }) {
  // A day that is not above zero counts as unknown, and the line with the current billing date is
  // then left out.
  const currentDay = getBillingDay(useKsPlusSubscriptionStatus().subscription?.nextBillingAt);
  // The list offers the days 1 to 30. With a current day of 12 the choice starts at 12 and Save
  // stays disabled until another day is picked; with 31 it starts at 1, and Save is enabled at
  // once because 1 differs from 31. The start value is read at mount, so a later change of the
  // subscription does not move the choice.
  const [day, setDay] = useState(BILLING_DAYS.includes(currentDay) ? currentDay : 1);
  return (
    <View style={styles.body}>
      <RichText>Choose your preferred billing date.</RichText>
      {currentDay > 0 && (
        <RichText style={styles.current}>
          Current billing date: <ExtraBold>{`${getNumberWithOrdinal(currentDay)} of each month.`}</ExtraBold>
        </RichText>
      )}
      <ChangeBillingDateList selectedDay={day} onBillingDateChange={setDay} />
      <Button
        variant="primary"
        title="Save New Billing Date"
        disabled={day === currentDay}
        onPress={() => onSave(day)}
        marginTop={16}
        testID={generateTestId('save-new-billing-date-btn')}
      />
      <Button
        variant="primary"
        negative
        title="I'll Do This later"
        onPress={onClosePress}
        testID={generateTestId('do-this-later-btn')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8 },
  current: { marginTop: 4, marginBottom: 16 },
});
