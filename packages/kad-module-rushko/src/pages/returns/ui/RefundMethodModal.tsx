import { REFUND_TO_ORIGINAL_METHOD, REFUND_TO_WALLET } from '../../../customer/returns/constants';
import { WalletIcon } from '../../../icons/profileIcons';
import { ReturnRefundIcon } from '../../../icons/returnIcons';
import { REFUND_EXPLANATION, ResolutionOptionsModal } from './ResolutionOptionsModal';

interface RefundMethodModalProps {
  isVisible: boolean;
  onClose: () => void;
  selectedOption?: string;
  /** Gets the text of the option, also of the one that is selected already. */
  onPress: (option: string) => void;
}

/** Changes the refund method of a return that is under way. */
export function RefundMethodModal(props: RefundMethodModalProps) {
  return (
    <ResolutionOptionsModal
      {...props}
      title="REFUND METHOD"
      description={REFUND_EXPLANATION}
      subTitle="How would you like to proceed?"
      options={[REFUND_TO_WALLET, REFUND_TO_ORIGINAL_METHOD]}
      iconOf={(option) => (option === REFUND_TO_WALLET ? <WalletIcon /> : <ReturnRefundIcon />)}
    />
  );
}
