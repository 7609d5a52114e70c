import { useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '../../../icons/kitIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { getFirstDeliverySlot } from '../../../shop/slots/firstSlots';
import { formatDateMultiCartPopup12Hour } from '../../../shop/slots/slotText';
import { useDelivery } from '../../../store';
import { useCartOf } from '../selectors';

const MULTICARTMODALNOTE = 'Please take note that the product you\nhave added has created a second delivery.';

export function MultipleCartsCreatedBody() {
  return (
    <View style={styles.body}>
      <CustomText
        value={MULTICARTMODALNOTE}
        fontColor={theme.colors.greyLight}
        fontFamily={Fonts.OpenSansRegular400}
        fontSize={16}
        lineHeight={18}
        textAlign="center"
      />
      <View style={styles.deliveries}>
        <Delivery option={serviceOptionId.SixtyMinute} />
        <PlusIcon size={30} color={theme.colors.greyLight} strokeWidth={1} />
        <Delivery option={serviceOptionId.OneDay} />
      </View>
    </View>
  );
}

function Delivery({ option }: { option: serviceOptionId }) {
  const showsSlotsV2 = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const firstSlot = useDelivery(({ catalogue }) => getFirstDeliverySlot(option, catalogue.firstDeliverySlot));
  const { slot } = useCartOf(option);
  if (showsSlotsV2 && slot) return <ServiceOptionIndicator serviceOption={option} timeslot={slot} />;
  return (
    <ShippingMethodIndicator
      serviceOption={option}
      withTimeslot
      timeslot={firstSlot && formatDateMultiCartPopup12Hour(firstSlot, option, true, true)}
      showDeliverySlotWeekdayInline
      fontSize={10}
      height={25}
      size={20}
    />
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16 },
  deliveries: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
