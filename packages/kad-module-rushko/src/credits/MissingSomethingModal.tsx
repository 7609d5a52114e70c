import { unbuilt } from 'kad-engine';

interface MissingSomethingModalProps {
  visible: boolean;
  onIsDnr: () => void;
  onIsRequestCredit: () => void;
  onCloseButtonPress: () => void;
}

export function MissingSomethingModal(_props: MissingSomethingModalProps) {
  unbuilt('credits/MissingSomethingModal');
  return null;
}
