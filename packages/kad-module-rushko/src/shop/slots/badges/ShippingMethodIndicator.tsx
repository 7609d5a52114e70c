import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { serviceOptionId } from '../../../serviceOptions';
import { ServiceOptionIcon, type ServiceOptionIconProps } from './ServiceOptionIcon';

interface ShippingMethodIndicatorProps extends Omit<ServiceOptionIconProps, 'customText'> {
  withTimeslot?: boolean;
  /** In place of the option's name; the one-day badge always says "Hyper". */
  customLeftText?: string;
}

/** Names a way of delivery for customers without the second slot display. */
export function ShippingMethodIndicator(props: ShippingMethodIndicatorProps) {
  return (
    <StyledShippingMethodIndicator>
      <ServiceOptionIcon {...iconPropsOf(props)} />
    </StyledShippingMethodIndicator>
  );
}

function iconPropsOf({
  withTimeslot,
  timeslot,
  customLeftText,
  ...props
}: ShippingMethodIndicatorProps): ServiceOptionIconProps {
  const slot = withTimeslot ? timeslot : undefined;
  switch (props.serviceOption) {
    case serviceOptionId.SixtyMinute:
      return { ...props, timeslot: slot, customText: customLeftText };
    case serviceOptionId.OneDay:
      return { ...props, timeslot: slot };
    case serviceOptionId.Digital:
      return { ...props, withText: true, customText: customLeftText, selected: false, active: true };
    default:
      return { ...props, withText: true };
  }
}

export const StyledShippingMethodIndicator = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>{children}</View>
);

const styles = StyleSheet.create({
  frame: { minWidth: 36, minHeight: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
});
