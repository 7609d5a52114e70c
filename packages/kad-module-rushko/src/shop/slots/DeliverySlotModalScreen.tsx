import { MessagePage, safeNavigate } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import { clockLine } from 'kad-ui-library/artwork';
import { ModalHeading } from '../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../ui/ScreenContainer';

/** Only links and pop-ups open this page. Slots are offered for a basket, so it leads there. */
export function DeliverySlotModalScreen() {
  return (
    <ScreenContainer
      showDragToCloseIndicator
      backgroundColour={theme.colors.white}
      renderHeaderComponent={() => <ModalHeading heading="CHOOSE A TIME SLOT" />}
    >
      <MessagePage drawing={clockLine} title="Choose your timeslot at checkout.">
        <Button variant="primary" title="Open Basket" onPress={() => safeNavigate('kad-module-rushko-Basket')} />
      </MessagePage>
    </ScreenContainer>
  );
}
