import { isEmailAddress, useWrite } from 'kad-engine';
import { useState } from 'react';
import { requestCreditNote } from '../../../customer/orders/api';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { useUser } from '../../../session/selectors';
import { EmailSheet } from './EmailSheet';

interface RequestCreditNoteModalProps {
  visible: boolean;
  onClose: () => void;
  onSuccess?: () => void;
  orderGroupId?: string;
  /** Wins over `orderGroupId`. */
  returnGroupId?: string;
  creditNoteDomain?: 'returns';
}

/** Every opening starts from the customer's own address. */
export function RequestCreditNoteModal(props: RequestCreditNoteModalProps) {
  const savedEmail = useUser()?.email ?? '';
  return props.visible && <CreditNoteSheet key={savedEmail} savedEmail={savedEmail} {...props} />;
}

function CreditNoteSheet({
  savedEmail,
  onClose,
  onSuccess,
  ...subject
}: RequestCreditNoteModalProps & { savedEmail: string }) {
  const [text, setText] = useState(savedEmail);
  const email = text.trim();
  const isValid = isEmailAddress(email);
  const id = subject.returnGroupId || subject.orderGroupId;

  const { send } = useWrite((id: string) => requestCreditNote({ id, email, domain: subject.creditNoteDomain }), {
    done() {
      onClose();
      onSuccess?.();
    },
    failed(failure) {
      onClose();
      tellChangeFailed(failure);
    },
  });

  return (
    <EmailSheet
      visible
      heading="Request Credit Note"
      prompt="Please confirm the email address for your credit note."
      testID="request-credit-note-email-input"
      label={email ? 'Email Address' : undefined}
      placeholder={email ? undefined : 'Enter email address'}
      keyboardType="email-address"
      textInputValue={text}
      handleOnChange={setText}
      isTouched={!!email}
      isValidated={isValid}
      error={email && !isValid ? 'Please enter a valid email address' : undefined}
      onSend={() => id && send(id)}
      onClose={onClose}
    />
  );
}
