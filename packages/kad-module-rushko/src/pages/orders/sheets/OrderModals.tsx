import type { DeliverySlot } from 'kad-contracts/capacity';
import { useState } from 'react';
import { MAXIMUM_TIP_AMOUNT } from '../../../constants';
import { getCartByServiceOption } from '../../../customer/cart/rules/carts';
import { NO_TIP } from '../../../customer/orders/rules/tips';
import type { serviceOptionId } from '../../../serviceOptions';
import { DeliverySlotModal } from '../../../shop/slots/DeliverySlotModal';
import { offersImmediateDelivery } from '../../../shop/slots/firstSlots';
import { useDelivery } from '../../../store';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import type { Checkout } from '../../checkout/session/useCheckout';
import { ConfirmDriverTipPopupBody } from '../rating/ConfirmDriverTipPopupBody';
import { AddressInstructionModal } from './AddressInstructionModal';
import { CustomDriverTipModal } from './CustomDriverTipModal';
import { DeliveryInstructionsModal } from './DeliveryInstructionsModal';
import { DiscountCodeModal } from './DiscountCodeModal';
import { UpdateContactNumberModal } from './UpdateContactNumberModal';

/** The Order Summary's one open sheet or question. */
export type ActiveModal =
  | { key: 'updateContactNumber' | 'addressInstructions' | 'discountCode'; option?: undefined }
  | { key: 'deliverySlot' | 'deliveryInstructions' | 'customDriverTip' | 'confirmDriverTip'; option: serviceOptionId };

interface OrderModalsProps {
  checkout: Checkout;
  activeModal?: ActiveModal;
  setActiveModal: (modal?: ActiveModal) => void;
}

interface SlotPick {
  slot: DeliverySlot;
  isNow: boolean;
}

export function OrderModals({ checkout: { session, visit, basket }, activeModal, setActiveModal }: OrderModalsProps) {
  const addressInstruction = useDelivery(({ deliveryAddress }) => deliveryAddress.deliveryAddress?.addressInstruction);
  // A slot that was tapped is still marked when the chooser opens again, confirmed or not.
  const [picks, setPicks] = useState<Partial<Record<serviceOptionId, SlotPick>>>({});
  const close = () => setActiveModal(undefined);
  const sheet = { visible: true, onCloseButtonPress: close };

  switch (activeModal?.key) {
    case 'deliverySlot': {
      const { option } = activeModal;
      const cart = getCartByServiceOption(option, basket.sixtyMinCart, basket.oneDayCart);
      const list = visit.quote?.deliverySlots?.[cart.id];
      const pick = picks[option];
      const isNow =
        !!(pick?.isNow ?? cart.deliverySlot?.immediateDeliverySelected) && offersImmediateDelivery(list, option);
      return (
        <DeliverySlotModal
          {...sheet}
          serviceOption={option}
          deliverySlots={list}
          selectedDeliverySlot={isNow ? list?.slots?.[0] : list?.slots?.find(({ start }) => start === pick?.slot.start)}
          immediateDeliveryIsSelected={isNow}
          onImmediateDeliverySelected={(slot) => setPicks({ ...picks, [option]: { slot, isNow: true } })}
          onDeliverySlotSelected={(slot) => setPicks({ ...picks, [option]: { slot, isNow: false } })}
          onConfirmButtonPress={(slot) => session.chooseSlot(option, slot, isNow)}
        />
      );
    }

    case 'customDriverTip': {
      const { option } = activeModal;
      const tip = visit.tips[option] ?? NO_TIP;
      const update = (amount: number) => {
        // Here the present amount means "keep it"; among the chips it means "remove it".
        const isChanged = amount === 0 || amount !== tip.amount;
        if (isChanged) session.chooseTip(amount, option);
        setActiveModal(isChanged && amount > MAXIMUM_TIP_AMOUNT ? { key: 'confirmDriverTip', option } : undefined);
      };
      return (
        <CustomDriverTipModal
          {...sheet}
          serviceOption={option}
          tipAmount={tip.custom}
          minimumTipAmount={visit.driverTipAmounts?.driverTipAmounts[0]}
          amountFactor={visit.driverTipAmounts?.amountFactor || undefined}
          onTipAmountUpdate={update}
        />
      );
    }

    case 'confirmDriverTip': {
      const { option } = activeModal;
      const { amount } = visit.tips[option] ?? NO_TIP;
      return (
        <GenericPopup
          visible
          heading="Confirmation of Driver Tip Amount"
          popupBodyComponent={
            <ConfirmDriverTipPopupBody tipAmount={amount} amountFactor={visit.driverTipAmounts?.amountFactor} />
          }
          primaryButtonText="Yes, sure!"
          primaryButtonOnSelected={close}
          secondaryButtonText="No, let me try again"
          secondaryButtonOnSelected={() => {
            session.chooseTip(0, option);
            close();
          }}
        />
      );
    }

    case 'deliveryInstructions':
      return (
        <DeliveryInstructionsModal
          {...sheet}
          serviceOption={activeModal.option}
          sixtyMinDeliveryInstruction={basket.sixtyMinCart.deliveryInstructions}
          oneDayDeliveryInstruction={basket.oneDayCart.deliveryInstructions}
          handleOrderInstructionUpdate={(note, option) => session.writeNote(note, option)}
        />
      );

    case 'updateContactNumber':
      return (
        <UpdateContactNumberModal
          {...sheet}
          contactNumber={visit.contactDetails?.phoneNumber}
          onUpdateButtonPress={(number) => session.changeContactNumber(number)}
        />
      );

    case 'addressInstructions':
      return <AddressInstructionModal {...sheet} addressInstruction={addressInstruction} />;

    case 'discountCode':
      return <DiscountCodeModal {...sheet} onDiscountCodeApplied={(code) => session.pricing.applyDiscountCode(code)} />;

    default:
      return null;
  }
}
