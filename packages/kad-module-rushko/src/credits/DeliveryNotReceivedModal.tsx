import { unbuilt } from 'kad-engine';

export interface DeliveryNotReceivedData {
  orderTotal?: number;
  orderServiceOptionId?: string;
  dnrPromiseTimeInMinutes?: number;
}

export interface DeliveryNotReceivedModalProps {
  visible: boolean;
  dnrData: DeliveryNotReceivedData;
  onCloseButtonPress: () => void;
}

export function DeliveryNotReceivedModal(_props: DeliveryNotReceivedModalProps) {
  unbuilt('credits/DeliveryNotReceivedModal');
  return null;
}
