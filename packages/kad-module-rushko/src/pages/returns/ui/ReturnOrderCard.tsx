/*
 * Draws a pressable card for an order group or a return, in one of two layouts chosen by whether
 * progress is given. Without progress there is a line of texts and pills above a panel with
 * product pictures. With it that line is dropped, the panel shows the date and reference, and a
 * status strip is added below. Item count and amount appear in both. The card holds no state, and
 * a press anywhere on the panel calls onPress without arguments.
 */
import type { ServiceOption } from 'kad-contracts/common';
import { formatDateAs, generateTestId, getFormattedAmount } from 'kad-engine';
import { CustomText, Touchable, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { ReturnIcon } from '../../../icons/returnIcons';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { type CollectionSlot, formatInProgressEtaFromEta, formatInProgressEtaFromSlot } from '../collectionTimes';
import { itemCountText } from '../selection';
import { ReturnOrderItems } from './ReturnOrderItems';
import { text } from './textStyles';

const { colors } = theme;

/**
 * Status details of a return. They are spread into the status strip, which reads the title, slot
 * and eta; the date and reference are read by the card.
 */
interface Progress {
  createdAt?: number;
  reference: string;
  statusTitle?: string;
  /**
   * Takes precedence over eta when it has both a start and an end.
   */
  collectionSlot?: CollectionSlot;
  eta?: number;
}

interface ReturnOrderCardProps {
  primaryText?: string;
  secondaryText?: string;
  /**
   * An option without an entry in the pill map draws nothing.
   */
  serviceOptionIds?: ServiceOption[];
  returnIcon?: boolean;
  /** Of a return that is under way. It takes the place of the pictures. */
  progress?: Progress;
  /**
   * An undefined entry still takes a place in the strip. Ignored when progress is given.
   */
  imageIds?: (string | undefined)[];
  itemCount: number;
  totalPrice: number;
  /**
   * The number that totalPrice is divided by before formatting: 12550 with a factor of 100 gives
   * 125.5. It must not be 0, as the division would then give Infinity or NaN.
   */
  priceFactor: number;
  onPress: () => void;
}

/** An order group of which products can be returned, or a return. */
export function ReturnOrderCard(props: ReturnOrderCardProps) {
  const { primaryText, secondaryText, serviceOptionIds, returnIcon, progress, imageIds, onPress } = props;
  // Count and amount are worked out once, because the visible sums and the spoken label both use
  // them. The label is built for the layout without progress.
  const count = itemCountText(props.itemCount);
  const amount = getFormattedAmount(props.totalPrice / props.priceFactor);
  return (
    <View style={styles.card}>
      {!progress && (
        <View style={styles.topLine}>
          <View style={styles.fill}>
            <CustomText value={primaryText} style={text.bold} />
            <CustomText value={secondaryText} style={text.quiet} />
          </View>
          {serviceOptionIds?.map((option, position) => (
            <DeliveryPill key={position} option={option} />
          ))}
          {returnIcon && (
            <View testID={generateTestId('returnIcon')} style={styles.pill}>
              <ReturnIcon width={20} height={20} />
            </View>
          )}
        </View>
      )}
      <Touchable
        accessibilityLabel={progress ? undefined : [primaryText, secondaryText, count, amount].join(', ')}
        testID={generateTestId('returnOrder')}
        onPress={() => onPress()}
        style={styles.panel}
      >
        <View style={styles.contents}>
          <View style={styles.fill}>
            {progress ? (
              <>
                <CustomText
                  value={formatDateAs(progress.createdAt, 'd MMM yyyy', '')}
                  style={[text.bold, styles.grey]}
                />
                <CustomText value={`Return no. ${progress.reference}`} style={[text.regular, styles.grey]} />
              </>
            ) : (
              <ReturnOrderItems orderItems={imageIds} testID={generateTestId('returnOrderItemsImage')} />
            )}
          </View>
          <Text allowFontScaling={false} style={styles.sums}>
            <Text style={[text.regular, styles.grey]}>{count}</Text>
            {'\n'}
            <Text style={[text.bold, progress && styles.grey]}>{amount}</Text>
          </Text>
          <ChevronRightIcon size={12} />
        </View>
        {progress && <StatusStrip {...progress} />}
      </Touchable>
    </View>
  );
}

/**
 * Decides which delivery options get a pill as well as the test id of each. An option added here
 * also needs an icon and a colour from lookOf.
 */
const pillTestIds = new Map([
  ['sixty-min-delivery', 'sixty-minute-icon'],
  ['one-day-delivery', 'one-day-icon'],
]);

function DeliveryPill({ option }: { option: ServiceOption }) {
  const testId = pillTestIds.get(option);
  // Leaves before lookOf is called, so that options outside the map are not looked up.
  if (!testId) return null;
  const { icon: Icon, color } = lookOf(option);
  return (
    <View testID={generateTestId(testId)} style={[styles.pill, { borderColor: color }]}>
      <Icon size={20} />
    </View>
  );
}

/**
 * The foot of a card with progress. An empty or missing title becomes "Return Placed", and the ETA
 * text is left out when the formatter gives nothing.
 */
function StatusStrip({ statusTitle, collectionSlot: slot, eta }: Progress) {
  // A slot with just one of its two ends cannot be shown as a range, so it falls back to eta,
  // which may itself be undefined.
  const time = slot?.start && slot.end ? formatInProgressEtaFromSlot(slot) : formatInProgressEtaFromEta(eta);
  return (
    <View style={styles.strip}>
      <View testID={generateTestId('return-icon-inprogress')}>
        <ReturnIcon width={20} height={20} color={colors.brindleDarker} />
      </View>
      <CustomText value={statusTitle || 'Return Placed'} style={[text.bold, styles.grey, styles.fill]} />
      {time && <CustomText value={`ETA ${time}`} style={text.small} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  topLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  pill: {
    width: 40,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: colors.skyDark,
  },
  panel: { overflow: 'hidden', borderRadius: 15, backgroundColor: colors.skyLighter },
  contents: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  sums: { textAlign: 'right' },
  grey: { color: colors.greyLight },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.brindleLight,
  },
});
