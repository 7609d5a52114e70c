/*
 * Shows the chosen products as a return card, a credit card or both, and submits them together or
 * one kind at a time. useSummary supplies what is still to be sent, and useSubmission sends it and
 * says which sheet to show. Sent products drop out of the summary, so a snapshot taken at each
 * press keeps the page filled once nothing is left. The title, button and cards all follow from
 * which kinds are present.
 */
import { generateTestId, getFormattedAmount, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, ScrollViewWithFooter, TouchRoom, theme } from 'kad-ui-library';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ReturnEligibility } from '../../../customer/returns/constants';
import { DeleteIcon } from '../../../icons/basketIcons';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { FeedbackThanksModal } from '../../credits/request/FeedbackThanksModal';
import { getTotalInRands, type ReturnSelectionGroup } from '../selection';
import { GroupBadge } from '../ui/GroupBadge';
import { StepFrame, stepStyles } from '../ui/StepFrame';
import { text } from '../ui/textStyles';
import { ReturnRequestSummary } from './ReturnRequestSummary';
import { ReturnSubmittedModal } from './ReturnSubmittedModal';
import { ReturnSummary } from './ReturnSummary';
import { type Submitted, useSubmission } from './useSubmission';
import { type Summary, useSummary } from './useSummary';

/**
 * Used for the page title and the main button alike: "Request & Return Summary" and "Submit
 * Request & Return".
 */
const labels: Record<Submitted, string> = { both: 'Request & Return', return: 'Return', credit: 'Request' };

export function ReturnAndCreditSummary({ route, navigation }: ScreenProps<'kad-module-rushko-ReturnAndCreditSummary'>) {
  const summary = useSummary(route.params);
  const { submit, sheet, closeSheet } = useSubmission(summary);
  const listed = listedIn(summary);
  const hasBoth = listed === 'both';

  // With nothing left, the last title stays.
  useLayoutEffect(() => {
    // Set in a layout effect, so the title is in place before the screen is painted. It changes
    // again when one of two kinds has been sent.
    if (listed) navigation.setOptions({ title: `${labels[listed]} Summary` });
  }, [listed, navigation]);

  // What was sent has left the summary, but the page stays as it was behind the good news.
  const [sent, setSent] = useState(summary);
  // With both kinds listed, sending the return leaves the credit, and the live summary is shown.
  // Sending the credit then empties the summary, and the snapshot with that credit stays on view.
  const shown = listed ? summary : sent;
  const send = (what: Submitted) => {
    // Taken before submitting, while the summary still contains the products about to be sent.
    setSent(summary);
    submit(what);
  };

  // Describes what is on view, while listed describes what can still be sent. After the last
  // submission the button keeps its title through shownKind, but a press does nothing because
  // listed is undefined.
  const shownKind = listedIn(shown);
  // Changes the button's title and look, not its press: submit is called with the listed kind
  // either way.
  const missing = missingStep(summary);
  const footer = (
    <Button
      variant={missing ? 'primary' : 'ecommerce'}
      title={missing ?? (shownKind ? `Submit ${labels[shownKind]}` : 'Submit')}
      testID={generateTestId('cta-button')}
      disabled={!shownKind}
      onPress={() => listed && send(listed)}
    />
  );

  return (
    <StepFrame>
      <ScrollViewWithFooter
        testID={generateTestId('return-order-list')}
        contentContainerStyle={stepStyles.cards}
        footer={footer}
        footerStyle={stepStyles.footer}
      >
        {shown.groups.map((group) => (
          <GroupCard key={group.name} group={group} showsTotal={!hasBoth}>
            {group.name === ReturnEligibility.Return ? (
              <ReturnSummary summary={shown} onSubmit={hasBoth ? () => send('return') : undefined} />
            ) : (
              <ReturnRequestSummary summary={shown} onSubmit={hasBoth ? () => send('credit') : undefined} />
            )}
          </GroupCard>
        ))}
      </ScrollViewWithFooter>
      <ReturnSubmittedModal
        isVisible={sheet === 'return submitted'}
        onDismissModal={closeSheet}
        onPrimaryButtonPress={() => {
          // Closed first, so that the sheet is not left open over the home screen.
          closeSheet();
          safeNavigate('kad-module-rushko-Home', { showReturnSubmittedModal: false });
        }}
      />
      <FeedbackThanksModal
        visible={sheet === 'thanks'}
        onContinue={listed && closeSheet}
        onCloseButtonPress={() => {
          closeSheet();
          // While the other kind is still unsent, closing the sheet leaves the customer on this
          // page to finish it. Only an empty summary leads home, and then the sheet gets no
          // onContinue either.
          if (!listed) safeNavigate('kad-module-rushko-Home');
        }}
      />
    </StepFrame>
  );
}

/**
 * Undefined means that neither kind has products, which the page treats as everything sent.
 */
function listedIn({ returnProducts, creditProducts }: Summary): Submitted | undefined {
  if (returnProducts.length > 0) return creditProducts.length > 0 ? 'both' : 'return';
  return creditProducts.length > 0 ? 'credit' : undefined;
}

/**
 * Names the first open step, the address before the time slot. Both concern the collection, so a
 * summary with credits alone has nothing missing.
 */
function missingStep({ returnProducts, isAddressConfirmed, slot }: Summary) {
  if (returnProducts.length === 0) return undefined;
  if (!isAddressConfirmed) return 'Confirm Collection Address';
  return slot ? undefined : 'Choose Time Slot';
}

interface GroupCardProps {
  group: ReturnSelectionGroup;
  /**
   * Off while both kinds are listed.
   */
  showsTotal: boolean;
  children: ReactNode;
}

/**
 * The total counts an item without a chosen quantity as one unit. The discard button removes
 * nothing itself; it only opens the choice of an order.
 */
function GroupCard({ group: { name, products }, showsTotal, children }: GroupCardProps) {
  return (
    <View testID={generateTestId('return-order-list-item')} style={styles.card}>
      <View style={styles.head}>
        <GroupBadge name={name} />
        <View style={styles.total}>
          {showsTotal && (
            <CustomText value={`Total ${getFormattedAmount(getTotalInRands(products))}`} style={text.bold} />
          )}
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Discard and choose an order again"
          testID={generateTestId('cancel-button')}
          onPress={() => safeNavigate('kad-module-rushko-ReturnChooseOrder')}
        >
          <TouchRoom />
          <DeleteIcon />
        </TouchableOpacity>
      </View>
      <HorizontalLineDivider marginBottom={12} />
      {children}
    </View>
  );
}

/**
 * The total's flexible space is rendered even when no total is shown, which keeps the discard
 * button at the right edge.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, borderRadius: 15, backgroundColor: theme.colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, paddingRight: 8 },
  total: { flex: 1, alignItems: 'flex-end' },
});
