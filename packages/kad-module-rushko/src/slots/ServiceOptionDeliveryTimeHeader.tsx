import { unbuilt } from 'kad-engine';
import type { serviceOptionId } from './constants';

interface ServiceOptionDeliveryTimeHeaderProps {
  onPress: (option: serviceOptionId) => void;
  selectedServiceOption: serviceOptionId[];
  showDeliveryServiceOptions?: boolean;
}

export function ServiceOptionDeliveryTimeHeader(_props: ServiceOptionDeliveryTimeHeaderProps) {
  unbuilt('slots/ServiceOptionDeliveryTimeHeader');
  return null;
}
