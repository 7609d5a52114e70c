import { serviceOptionId } from '../../../serviceOptions';
import type { BadgeSizes } from './ServiceOptionIcon';
import { ServiceOptionPill, type ServiceOptionPillProps } from './ServiceOptionPill';
import { ShippingMethodIndicator, StyledShippingMethodIndicator } from './ShippingMethodIndicator';

/** The sizes are the digital badge's; a pill's size is its `variant`. */
type ServiceOptionIndicatorProps = ServiceOptionPillProps & Pick<BadgeSizes, 'size' | 'fontSize' | 'height'>;

/** Names a way of delivery and its slot in the second slot display. */
export function ServiceOptionIndicator({ timeslot, ...props }: ServiceOptionIndicatorProps) {
  if (props.serviceOption === serviceOptionId.Digital) return <ShippingMethodIndicator {...props} />;
  return (
    <StyledShippingMethodIndicator>
      <ServiceOptionPill {...props} timeslot={timeslot} />
    </StyledShippingMethodIndicator>
  );
}
