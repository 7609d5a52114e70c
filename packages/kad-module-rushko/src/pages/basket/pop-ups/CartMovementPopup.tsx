import { useEffect } from 'react';
import { declineOpenQuestion } from '../../../customer/cart/messages/movement';
import { useDelivery } from '../../../store';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { LOUD_HEADING } from './popupParts';

/** Asks before a change of quantity moves a line to the other delivery. Leaving without an answer undoes it. */
export function CartMovementPopup() {
  const question = useDelivery(({ app }) => app.cartMovementResolutionPopup);
  useEffect(() => declineOpenQuestion, []);
  if (!question) return null;
  return (
    <GenericPopup
      visible
      heading={question.title}
      headingStyle={LOUD_HEADING}
      popupBodyComponent={question.message}
      primaryButtonText="Got it"
      primaryButtonOnSelected={question.onPrimaryAction}
      secondaryButtonText="Undo Quantity Change"
      secondaryButtonOnSelected={question.onSecondaryAction}
    />
  );
}
