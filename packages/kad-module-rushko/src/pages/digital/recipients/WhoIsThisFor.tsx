/*
 * Lets the customer choose one saved recipient and carries it, with the product from the route, to
 * the order summary. Only the customer's own pick is stored; the selection is derived on each
 * render and falls back to the first recipient. A recipient created from this screen becomes the
 * pick.
 */
import { type ScreenProps, safeNavigate } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackOrHome } from '../../../navigation/resets';
import { Page } from '../Page';
import { SavedRecipientsList } from './SavedRecipientsList';
import { useSavedRecipients } from './useSavedRecipients';

/** Asks whose number gets a direct top-up. */
export function WhoIsThisFor({ route, navigation }: ScreenProps<'kad-module-rushko-WhoIsThisFor'>) {
  const product = route.params?.product;
  const [pickedId, setPickedId] = useState<string>();
  const recipients = useSavedRecipients(({ id }) => setPickedId(id));
  // The final empty string matters: it matches no recipient, yet keeps the rows radio options,
  // which undefined would not.
  const selectedId = pickedId ?? recipients.savedRecipients[0]?.id ?? '';
  // Undefined while nothing is loaded or the picked id isn't in the list, which disables Confirm.
  const recipient = recipients.savedRecipients.find(({ id }) => id === selectedId);

  const leave = () => goBackOrHome(navigation);
  const confirm = () =>
    product ? safeNavigate('kad-module-rushko-DigitalOrderSummary', { product, recipient }) : leave();

  const buttons = (
    <>
      <Button
        variant="primary"
        title="Confirm Recipient"
        testID="confirm-recipient-btn"
        disabled={!recipient}
        onPress={confirm}
      />
      <Button variant="primary" negative title="Cancel" testID="cancel-who-is-this-for-btn" onPress={leave} />
    </>
  );
  // Pressing the selected row clears the pick, and the first recipient takes over: with A first
  // and B picked, pressing B selects A, and pressing A again leaves A selected.
  return (
    <Page heading="WHO IS THIS FOR?" buttons={buttons}>
      <SavedRecipientsList
        testID="who-is-this-for-list"
        recipients={recipients}
        header={<View style={styles.space} />}
        selectedId={selectedId}
        onPress={({ id }) => setPickedId(id === selectedId ? undefined : id)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  space: { height: 16 },
});
