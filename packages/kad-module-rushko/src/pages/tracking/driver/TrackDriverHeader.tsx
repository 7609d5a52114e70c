import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { serviceOptionId } from '../../../serviceOptions';

const { colors } = theme;

const MESSAGE_COLORS = new Map<string | undefined, string>([
  [serviceOptionId.SixtyMinute, colors.brindleTeal],
  [serviceOptionId.OneDay, colors.brindleHyperGreen],
]);

interface TrackDriverHeaderProps {
  trackingStatus?: string;
  customerFacingStatusMessage?: string;
  /** "ETA 2:35 PM" */
  eta?: string;
  canShowEta: boolean;
  serviceOption?: serviceOptionId;
  /** Given for returns only. Once the items are collected, only the title shows. */
  statusCode?: string;
}

export function TrackDriverHeader(props: TrackDriverHeaderProps) {
  const { trackingStatus, customerFacingStatusMessage, eta, canShowEta, serviceOption, statusCode } = props;
  return (
    <View style={styles.header}>
      <CustomText
        value={trackingStatus}
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
        numberOfLines={1}
        adjustsFontSizeToFit
        fontSize={28}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={colors.charcoalDark}
        textTransform="uppercase"
        style={styles.title}
      />
      {statusCode !== 'return-collected' && (
        <View style={styles.details}>
          {canShowEta && !!eta && (
            <CustomText
              value={eta}
              numberOfLines={1}
              fontSize={15}
              fontFamily={Fonts.OpenSansBold700}
              fontColor={colors.charcoalDark}
              textAlign="right"
            />
          )}
          <CustomText
            value={customerFacingStatusMessage}
            numberOfLines={2}
            fontSize={13}
            fontFamily={Fonts.OpenSansSemiBold600}
            fontColor={MESSAGE_COLORS.get(serviceOption) ?? colors.black}
            textAlign="right"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its fullest form, so that the map keeps its size while the texts come and go.
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    marginHorizontal: theme.margin,
    marginBottom: 12,
    paddingTop: 8,
    borderBottomWidth: 1,
    borderColor: colors.skyBase,
  },
  title: { flex: 1 },
  details: { maxWidth: '36%' },
});
