/*
 * Fills the shared action modal with the wording, icon and test ids for reactivating the plan. It
 * keeps no state of its own: the caller decides through the visible prop whether it shows, and
 * receives both the reactivate and the close callback.
 */
import { KudoSavingsPlusFull } from '../../icons/membership';
import { KsPlusActionModal } from '../../ui/KsPlusActionModal';

interface ReactivateKsPlusModalProps {
  visible: boolean;
  onClose: () => void;
  onReactivate: () => void;
}

export function ReactivateKsPlusModal({ visible, onClose, onReactivate }: ReactivateKsPlusModalProps) {
  return (
    <KsPlusActionModal
      visible={visible}
      icon={<KudoSavingsPlusFull width={53} height={42} />}
      title="Reactivate your Kudo Savings Plus plan"
      message="Reactivate your Kudo Savings Plus plan to start enjoying all your benefits again!"
      primaryActionText="Reactivate My Plan"
      primaryActionTestId="reactivate-ks-plus-btn"
      onPrimaryAction={onReactivate}
      secondaryActionText="I’ll Do This Later"
      secondaryActionTestId="reactivate-ks-plus-later-btn"
      onClose={onClose}
      testIdPrefix="reactivate-ks-plus"
    />
  );
}
