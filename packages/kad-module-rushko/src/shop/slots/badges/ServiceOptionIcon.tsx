import { CustomText, Fonts, theme } from 'kad-ui-library';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { lookOf } from '../serviceOptionConfig';
import { removeWeekDayFromTimeslot } from '../slotText';
import { type BadgeOption, getServiceIconTextColor, getServiceOptionIconColor } from './colors';

export interface BadgeSizes {
  /** Of the icon. */
  size?: number;
  fontSize?: number;
  height?: number;
  width?: DimensionValue;
  border?: number;
  borderRadius?: number;
}

export interface ServiceOptionIconProps extends BadgeSizes {
  serviceOption?: BadgeOption;
  /** Shows the option's name, or `customText`. */
  withText?: boolean;
  customText?: string;
  timeslot?: string;
  timeSlotTextColor?: string;
  deliverySlotWeekday?: string;
  /** Leaves the short weekday in the slot's text, in place of a line above it. */
  showDeliverySlotWeekdayInline?: boolean;
  /** Keeps a badge without a slot in colour. */
  showDeliveryServiceOptions?: boolean;
  selected?: boolean;
  active?: boolean;
}

/** The badge of the first slot display, for a slot that is already a text. */
export function ServiceOptionIcon(props: ServiceOptionIconProps) {
  const { withText, customText, deliverySlotWeekday, showDeliverySlotWeekdayInline: isWeekdayInline } = props;
  const { selected, active = true, timeslot = '', size = 24, fontSize = 14 } = props;
  const { height = 40, width, border = 2, borderRadius = 40 } = props;
  const { icon: Icon, iconPosition, defaultText, supportsTimeslot, color } = lookOf(props.serviceOption);
  const deliverySlot = isWeekdayInline ? timeslot : removeWeekDayFromTimeslot(timeslot);
  const state = { ...props, active, deliverySlot };
  const iconColor = getServiceOptionIconColor(state);
  const borderColor = getServiceOptionIconColor({ ...state, selected: false });

  const icon = (
    <View style={styles.icon}>
      <Icon size={size} color={iconColor} />
    </View>
  );
  return (
    <View
      style={[
        styles.badge,
        { height, width, borderWidth: border, borderRadius, borderColor },
        selected && { backgroundColor: color },
      ]}
    >
      {iconPosition === 'left' && icon}
      {withText && (
        <CustomText
          value={customText || defaultText}
          fontFamily={Fonts.OpenSansBold700}
          fontSize={fontSize}
          fontColor={iconColor}
          style={{ marginLeft: iconPosition === 'right' ? 8 : 4 }}
        />
      )}
      {iconPosition === 'right' && icon}
      {supportsTimeslot && !!deliverySlot && (
        <View style={styles.slot}>
          {!!deliverySlotWeekday && !isWeekdayInline && (
            <CustomText value={deliverySlotWeekday} fontColor={iconColor} style={styles.weekday} />
          )}
          <CustomText
            value={deliverySlot}
            numberOfLines={1}
            fontFamily={Fonts.OpenSansBold700}
            fontSize={fontSize}
            fontColor={getServiceIconTextColor(state)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: theme.padding / 2,
    marginRight: theme.margin / 4,
  },
  icon: { marginLeft: 8 },
  slot: { marginLeft: 4 },
  weekday: { marginBottom: -3, fontFamily: Fonts.OpenSansBold700, fontSize: 9 },
});
