import { CustomText, createLoop, Fonts, theme, useReducedMotion } from 'kad-ui-library';
import { alertLine } from 'kad-ui-library/artwork';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isFailedOrderStatus } from '../../../customer/orders/status';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { LineIcon } from '../../../icons/LineIcon';
import { ReturnIcon } from '../../../icons/returnIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import type { TrackingEntry } from './trackingEntries';

const { colors } = theme;

/** On a small phone "Order placed" and a day with its time share one line only when both are smaller. */
const [STATUS_SIZE, ETA_SIZE] = SCREEN_WIDTH < 360 ? [14, 12] : [16, 14];

/** Status and detail take turns of 2.5 s: each rises into view, stays for a second and leaves upwards. */
const Turn = createLoop({
  durationMs: 5000,
  times: [0, 0.2, 0.4, 0.5, 1],
  opacity: [0, 1, 1, 0, 0],
  translateY: [10, 0, 0, -20, 10],
});

interface OrderTrackingButtonProps {
  order: TrackingEntry;
  /** The first of a list is filled, the second outlined. */
  index: number;
  onPress?: () => void;
}

export function OrderTrackingButton({ order, index, onPress }: OrderTrackingButtonProps) {
  const { title, eta, detail, code } = order;
  const isStill = useReducedMotion() || !detail;
  const isFirst = index === 0;
  const hasFailed = isFailedOrderStatus(code);
  const textColor = isFirst ? colors.greyLight : colors.white;
  const borderColor =
    order.serviceOptionId === serviceOptionId.SixtyMinute ? colors.brindleTeal : colors.brindleHyperGreen;

  const status = (
    <View style={styles.status}>
      <CustomText
        value={title}
        numberOfLines={isStill && detail ? 1 : 2}
        fontSize={STATUS_SIZE}
        lineHeight={19}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={hasFailed ? colors.errorBase : textColor}
        style={styles.title}
      />
      {!!eta && <CustomText value={eta} fontSize={ETA_SIZE} fontFamily={Fonts.OpenSansBold700} fontColor={textColor} />}
    </View>
  );
  const detailLine = !!detail && (
    <CustomText
      value={detail}
      numberOfLines={isStill ? 1 : 2}
      fontSize={12}
      fontColor={hasFailed ? colors.greyLighter : textColor}
    />
  );

  return (
    <TouchableOpacity
      testID="order-tracking-button"
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.row, isFirst ? styles.filled : { borderColor }]}
    >
      <EntryIcon {...order} />
      <View style={styles.texts}>
        {isStill ? status : <Turn style={styles.face}>{status}</Turn>}
        {isStill ? (
          detailLine
        ) : (
          <Turn phase={0.5} style={styles.face}>
            {detailLine}
          </Turn>
        )}
      </View>
      <ChevronRightIcon size={10} color={isFirst ? colors.charcoalbase : colors.white} />
    </TouchableOpacity>
  );
}

const ICON_SIZE = 26;

function EntryIcon({ code, serviceOptionId: option }: TrackingEntry) {
  const look = lookOf(option === serviceOptionId.OneDay ? option : serviceOptionId.SixtyMinute);
  if (code === 'delivery-not-received') return <LineIcon line={alertLine} size={ICON_SIZE} color={look.color} />;
  if (option === 'one-day-collection') return <ReturnIcon width={ICON_SIZE} height={ICON_SIZE} />;
  return <look.icon size={ICON_SIZE} />;
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 15,
    overflow: 'hidden',
  },
  filled: { borderColor: colors.white, backgroundColor: colors.white },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  face: { position: 'absolute', inset: 0, justifyContent: 'center' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
