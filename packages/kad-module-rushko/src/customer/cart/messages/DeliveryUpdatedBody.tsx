import { Image } from 'expo-image';
import type { DeliverySlotTime } from 'kad-contracts/capacity';
import { RightArrow, theme } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { serviceOptionId } from '../../../serviceOptions';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { BoldMarkdownStyledText } from '../../../ui/text/BoldMarkdownStyledText';

interface Props {
  /** What stands between asterisks is bold. */
  text: string;
  imageId?: string;
  /** The delivery that the product goes to, with its slot as a text and as a record. */
  serviceOption: serviceOptionId;
  timeslot: string;
  slot?: DeliverySlotTime;
  showsSlotsV2: boolean;
}

export function DeliveryUpdatedBody({ text, imageId, serviceOption, timeslot, slot, showsSlotsV2 }: Props) {
  const { width } = useWindowDimensions();
  const { charcoalDark: charcoal, brindleHyperGreen, brindleTeal } = theme.colors;
  return (
    <View style={styles.body}>
      <BoldMarkdownStyledText
        text={text}
        fontColor={charcoal}
        size={16}
        lineHeight={20}
        style={{ maxWidth: width * 0.8 }}
      />
      <View style={styles.move}>
        {!!imageId && (
          <Image
            source={`${getImageURIFromFileId(imageId)}?thumbnail`}
            accessibilityLabel=""
            contentFit="contain"
            style={styles.picture}
          />
        )}
        <RightArrow color={charcoal} />
        {showsSlotsV2 ? (
          <ServiceOptionIndicator serviceOption={serviceOption} timeslot={slot} />
        ) : (
          <ShippingMethodIndicator
            serviceOption={serviceOption}
            withText
            withTimeslot
            timeslot={timeslot}
            timeSlotTextColor={serviceOption === serviceOptionId.OneDay ? brindleHyperGreen : brindleTeal}
            height={35}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  move: { height: 104, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 61, height: 61 },
});
