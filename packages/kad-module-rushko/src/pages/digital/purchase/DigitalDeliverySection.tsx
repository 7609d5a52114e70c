import { Image } from 'expo-image';
import type { SavedRecipient } from 'kad-contracts/recipients';
import { getFormattedAmount } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DeleteIcon } from '../../../icons/basketIcons';
import { getImageURIUsingDimensions } from '../../../shop/catalogue/images';
import type { Product } from '../../../shop/catalogue/product';
import { CART_PRODUCT_HEIGHT, CART_PRODUCT_WIDTH } from '../../../shop/catalogue/sizes';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { BoldText } from '../../../ui/text/StyledText';
import { QuantitySetter } from '../../product-cards/card/QuantitySetter';
import type { DigitalFulfilmentPatternId } from '../constants';
import { DigitalBadge } from '../DigitalBadge';
import { BillIcon, InformationIcon, TopUpIcon, VoucherCodeIcon } from '../icons';
import { text } from '../textStyles';

const { colors } = theme;

const SAMPLE_BILL_REFERENCE = '400512345678901';

interface Fulfilment {
  promise: [subject: string, rest: string];
  Icon: typeof BillIcon;
  title: string;
  /** Without it the line is left out. */
  describe: (recipient?: SavedRecipient) => string | undefined;
}

const voucher: Fulfilment = {
  promise: ['Voucher codes', 'are issued instantly after payment and sent via WhatsApp and email.'],
  Icon: VoucherCodeIcon,
  title: 'Voucher code',
  describe: () => 'WhatsApp & emailed to you',
};

const FULFILMENTS: Record<DigitalFulfilmentPatternId, Fulfilment> = {
  'airtime-direct-top-up': {
    promise: ['Direct top-ups', 'are issued instantly after payment and redeemed automatically.'],
    Icon: TopUpIcon,
    title: 'Direct top-up',
    describe: (recipient) => recipient && `For ${recipient.name}`,
  },
  'bill-payment': {
    promise: ['Bill Payments', 'are processed instantly after payment'],
    Icon: BillIcon,
    title: 'Bill payment',
    describe: () => SAMPLE_BILL_REFERENCE,
  },
  'single-use-voucher-code': voucher,
  'airtime-voucher-code': voucher,
};

interface DigitalDeliverySectionProps {
  product: Product;
  recipient?: SavedRecipient;
  onDeleteDigitalItem: () => void;
}

/** What is bought, and how it will reach the customer. */
export function DigitalDeliverySection({ product, recipient, onDeleteDigitalItem }: DigitalDeliverySectionProps) {
  const fulfilment = product.fulfilmentPattern && FULFILMENTS[product.fulfilmentPattern];
  const description = fulfilment?.describe(recipient);
  const picture = getImageURIUsingDimensions(CART_PRODUCT_HEIGHT, CART_PRODUCT_WIDTH, product.imageId);
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <View style={styles.header}>
          <DigitalBadge />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Remove digital delivery."
            onPress={onDeleteDigitalItem}
            style={styles.remove}
          >
            <DeleteIcon size={23} />
          </TouchableOpacity>
        </View>
        <HorizontalLineDivider />
        {fulfilment && <DigitalFulfilmentInfo promise={fulfilment.promise} />}
        <View style={styles.row}>
          <Image
            accessibilityLabel=""
            source={picture ? { uri: `${picture}?thumbnail` } : undefined}
            contentFit="contain"
            style={styles.picture}
          />
          <View style={styles.product}>
            <View style={styles.row}>
              <CustomText value={product.name} style={[text.semiBold, styles.fill]} />
              <CustomText value={getFormattedAmount(product.price)} style={[text.bold, text.large]} />
            </View>
            <View style={styles.stepper}>
              <QuantitySetter
                quantity={1}
                isActive
                disableAdd
                productId={product.id}
                onDecreasePress={onDeleteDigitalItem}
              />
            </View>
            {fulfilment && !!description && (
              <View accessible style={styles.fulfilment}>
                <fulfilment.Icon size={16} color={colors.brindleTeal} />
                <View style={styles.fill}>
                  <CustomText value={fulfilment.title} style={[text.semiBold, text.small, styles.teal]} />
                  <CustomText value={description} style={[text.regular, text.small]} />
                </View>
              </View>
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

function DigitalFulfilmentInfo({ promise: [subject, rest] }: Pick<Fulfilment, 'promise'>) {
  return (
    <View style={styles.info}>
      <InformationIcon color={colors.brindleDarker} />
      <Text style={[text.regular, styles.fill]}>
        <BoldText>{subject}</BoldText>
        {` ${rest}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: 8, backgroundColor: colors.skyLight },
  card: { gap: 12, padding: 12, paddingBottom: 16, borderRadius: 15, backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  remove: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: colors.skyLighter,
  },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.brindleLight,
  },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  picture: { width: 61, height: 61 },
  product: { flex: 1, gap: 8 },
  stepper: { width: 117 },
  fulfilment: { flexDirection: 'row', gap: 8 },
  teal: { color: colors.brindleTeal },
});
