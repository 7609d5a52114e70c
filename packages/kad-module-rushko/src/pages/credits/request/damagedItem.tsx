import type { OrderItem } from 'kad-contracts/orders';
import { ask, showToast, ToastyType, withLoader } from 'kad-engine';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { WalletIcon } from '../../../icons/profileIcons';
import { deliveryActions } from '../../../store';
import { getMonetaryValue } from '../../../text/money';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { BoldText } from '../../../ui/text/StyledText';
import { DialogMessage } from '../ui/ModalText';
import { claimDamagedItem } from './submission';

export function explainStoreReturn(storeName?: string) {
  ask({
    title: 'These items are not eligible for a return collection',
    message: storeName ? (
      <DialogMessage>
        To request a refund, please return this product to <BoldText>{storeName}.</BoldText>
      </DialogMessage>
    ) : (
      'Please return this product to your nearest Brindle store to request a refund.'
    ),
    primary: ['Got It'],
    secondary: ['Call Us', callHelpCentre],
  });
}

export function offerDamagedItemCredit(storeName: string | undefined, onAccept: () => void) {
  ask({
    title: 'This item is not eligible for a return collection',
    message: (
      <DialogMessage>
        To request a refund, please return this product to{' '}
        <BoldText>{storeName ?? 'your nearest Brindle store'}</BoldText>. In the meantime, tap{' '}
        <BoldText>Credit My Wallet</BoldText> for a reimbursement of R35 to use towards your next delivery.{'\n\n'}For a
        defective or damaged item, please accept our apologies.
      </DialogMessage>
    ),
    primary: ['Credit my wallet', onAccept],
    secondary: ['Cancel'],
  });
}

export async function creditDamagedItem(_attempt: unknown, item: OrderItem) {
  const outcome = await withLoader(() => claimDamagedItem(item));
  if (outcome === 'signed out') return;
  if (outcome?.state !== 'done') return tellChangeFailed(outcome);
  deliveryActions().creditRequest.markDeliveryFeeRefunded(item.orderId ?? '');
  showToast({
    type: ToastyType.Info,
    message: `Your wallet has been credited with ${getMonetaryValue(outcome.result.item?.totalAmountCredited ?? 0)}.`,
    customIcon: <WalletIcon />,
    hasDismissButton: true,
  });
}
