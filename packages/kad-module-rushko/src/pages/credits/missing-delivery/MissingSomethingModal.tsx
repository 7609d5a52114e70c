/*
 * Asks whether a whole delivery or just some items are missing, and reports the answer through one
 * of two callbacks.
 */
import { CustomCtaButton } from '../ui/CustomCtaButton';
import { ModalText } from '../ui/ModalText';
import { OptionsSheet } from '../ui/OptionsSheet';

interface MissingSomethingModalProps {
  visible: boolean;
  onIsDnr: () => void;
  onIsRequestCredit: () => void;
  onCloseButtonPress: () => void;
}

/**
 * Visibility and the close handler pass straight to the sheet. Choosing an option doesn't close
 * it, so the callbacks must see to that.
 */
export function MissingSomethingModal({ onIsDnr, onIsRequestCredit, ...sheet }: MissingSomethingModalProps) {
  return (
    <OptionsSheet {...sheet} heading="Missing Something?">
      <ModalText>Choose an option:</ModalText>
      <CustomCtaButton title="I didn't receive any of my items" onPress={onIsDnr} />
      <CustomCtaButton title="Some of my items are missing" onPress={onIsRequestCredit} />
    </OptionsSheet>
  );
}
