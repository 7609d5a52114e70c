import { CustomText, Fonts, theme } from 'kad-ui-library';
import { alertLine, Drawing, Line } from 'kad-ui-library/artwork';
import { StyleSheet, Text, View } from 'react-native';
import { serviceOptionId } from '../../serviceOptions';
import { ShippingMethodIndicator } from './badges/ShippingMethodIndicator';
import { lookOf } from './serviceOptionConfig';

const { colors } = theme;
const { SixtyMinute, OneDay, AllDeliveries } = serviceOptionId;

const LABELS = { [SixtyMinute]: '60 MIN', [OneDay]: 'HYPER', [AllDeliveries]: 'ALL ORDERS' };

interface NoCapacityPopupProps {
  /** The delivery that is full. */
  serviceOption: keyof typeof LABELS;
  servicesSixtyMin: boolean;
  servicesOneDay: boolean;
}

export function NoCapacityPopup({ serviceOption, servicesSixtyMin, servicesOneDay }: NoCapacityPopupProps) {
  const areAllFull = serviceOption === AllDeliveries;
  const label = LABELS[serviceOption];
  const { icon: Icon, color } = lookOf(serviceOption);
  return (
    <View style={styles.popup}>
      <View style={styles.header}>
        {areAllFull ? <WarningSign /> : <Icon size={ICON_SIZE} />}
        <Text accessibilityRole="header" allowFontScaling={false} style={styles.heading}>
          <Text style={{ color }}>{label}</Text>
          {areAllFull ? ' HAVE' : ' ORDERS HAVE'}
          {' REACHED THEIR LIMIT FOR THE DAY'}
        </Text>
      </View>
      <Text allowFontScaling={false} style={styles.text}>
        We’ll be
        <Text style={styles.bold}>{` open for new${areAllFull ? '' : ` ${label}`} orders tomorrow morning.`}</Text>
        {' You’re welcome to browse our catalogue and create your basket in the meantime.'}
      </Text>
      {!areAllFull && servicesSixtyMin && servicesOneDay && (
        <View style={styles.otherDelivery}>
          <ShippingMethodIndicator
            serviceOption={serviceOption === SixtyMinute ? OneDay : SixtyMinute}
            withText
            height={35}
            size={20}
          />
          <CustomText value=" orders are still available!" fontFamily={Fonts.OpenSansBold700} fontSize={14} />
        </View>
      )}
    </View>
  );
}

const ICON_SIZE = 60;

const WarningSign = () => (
  <Drawing width={ICON_SIZE} height={ICON_SIZE} viewBox="0 0 24 24">
    <Line d={alertLine} stroke={colors.errorBase} />
  </Drawing>
);

const styles = StyleSheet.create({
  popup: { alignItems: 'center', paddingBottom: theme.margin },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: theme.margin },
  heading: {
    flexShrink: 1,
    maxWidth: 210,
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 18,
    lineHeight: 20,
    color: colors.black80,
  },
  text: {
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    lineHeight: 22,
    color: colors.greyLight,
    textAlign: 'center',
  },
  bold: { fontFamily: Fonts.OpenSansBold700, color: colors.black80 },
  otherDelivery: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 10,
    marginBottom: -theme.margin / 2,
  },
});
