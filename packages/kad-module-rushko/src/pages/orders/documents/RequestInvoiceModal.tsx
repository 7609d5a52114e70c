import { useSendOnce } from 'kad-engine';
import { useState } from 'react';
import { requestInvoiceForOrder } from '../../../customer/orders/api';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { useUser } from '../../../session/selectors';
import { EmailSheet } from './EmailSheet';

interface RequestInvoiceModalProps {
  visible: boolean;
  onClose: () => void;
  orderId: string;
  /** Sends the invoice in place of the orders service, and tells its own failures. */
  onConfirm?: (email: string) => unknown;
}

/** Keeps what was typed from one opening to the next. */
export function RequestInvoiceModal({ visible, onClose, orderId, onConfirm }: RequestInvoiceModalProps) {
  const savedEmail = useUser()?.email;
  const [email, setEmail] = useState(savedEmail ?? '');
  const { send } = useSendOnce(async () => {
    onClose();
    if (onConfirm) return void (await onConfirm(email));
    const outcome = await requestInvoiceForOrder({ orderId, email });
    if (outcome !== 'signed out' && outcome.state !== 'done') tellChangeFailed(outcome);
  });

  return (
    <EmailSheet
      visible={visible}
      heading="Request Invoice"
      prompt="Please confirm the email address for your invoice."
      label="Email Address"
      keyboardType="default"
      textInputValue={email}
      handleOnChange={setEmail}
      onSend={send}
      onClose={onClose}
    />
  );
}
