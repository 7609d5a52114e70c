import { generateTestId } from 'kad-engine';
import { LinearGradient } from 'kad-platform/linear-gradient';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { KS_COLORS, KS_VOUCHER_COLORS } from '../colors';
import { VoucherBrand } from '../constants';
import { formatCardNumberToFourDigitsSpaces } from '../format/cardNumber';
import { ChevronDown, ChevronUp } from '../icons/arrows';
import { BrindleVoucherLogo, PurseletIcon } from '../icons/vouchers';
import { fitFontSize } from '../ui/fitFontSize';
import { GradientCard } from '../ui/GradientCard';
import { MY_VOUCHERS_COPY } from './copy';
import { QrCode } from './QrCode';
import { getNextAvailableCopy, getVoucherFinePrint, isRedeemed, type Voucher } from './voucher';

const { colors } = theme;

interface KsVoucherCardProps {
  voucher: Voucher;
  isExpanded: boolean;
  onToggle: (id: Voucher['id']) => void;
}

const testIdOf = ({ id }: Voucher, suffix = '') => generateTestId(`ks-voucher-card-${id}${suffix}`);

export function KsVoucherCard({ voucher, isExpanded, onToggle }: KsVoucherCardProps) {
  if (isRedeemed(voucher)) return <RedeemedVoucher voucher={voucher} />;

  const { Frame, Offer, ink, spaceAbove } = looks[voucher.brand];
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={isExpanded}
      activeOpacity={0.85}
      onPress={() => onToggle(voucher.id)}
      testID={testIdOf(voucher)}
    >
      <Frame>
        <View style={[styles.header, isExpanded ? { paddingTop: spaceAbove, paddingBottom: 8 } : styles.closed]}>
          <Logo brand={voucher.brand} fillColor={ink} />
          <Offer voucher={voucher} />
          <Chevron width={isExpanded ? 16 : 17} height={17} fillColor={ink} />
        </View>
        {isExpanded && (
          <View style={styles.details}>
            <ScanPanel voucher={voucher} />
            <CustomText
              value={voucher.finePrint || getVoucherFinePrint(voucher.brand, voucher.cardNumber)}
              fontSize={12}
              fontColor={ink}
              textAlign="center"
              style={styles.finePrint}
              testID={testIdOf(voucher, '-fine-print')}
            />
          </View>
        )}
      </Frame>
    </TouchableOpacity>
  );
}

const looks = {
  purselet: { Frame: PurseletFrame, Offer: PurseletBalance, ink: colors.charcoalbase, spaceAbove: 16 },
  brindle: { Frame: BrindleFrame, Offer: BrindleOffer, ink: colors.white, spaceAbove: 27 },
};

function Logo({ brand, fillColor }: { brand: VoucherBrand; fillColor: string }) {
  const isPurselet = brand === VoucherBrand.Purselet;
  return (
    <View accessible role="img" aria-label={isPurselet ? 'Purselet' : 'Brindle'}>
      {isPurselet ? <PurseletIcon width={104} height={40} /> : <BrindleVoucherLogo fillColor={fillColor} />}
    </View>
  );
}

function PurseletFrame({ children }: { children: ReactNode }) {
  const { purseletBorderGradient, purseletGradient } = KS_VOUCHER_COLORS;
  return (
    <GradientCard border={purseletBorderGradient} borderWidth={1} fill={purseletGradient} radius={15} hasShadow>
      {children}
    </GradientCard>
  );
}

function BrindleFrame({ children }: { children: ReactNode }) {
  return (
    <LinearGradient {...KS_VOUCHER_COLORS.brindleGradient} style={styles.rounded}>
      {children}
    </LinearGradient>
  );
}

function PurseletBalance({ voucher }: { voucher: Voucher }) {
  return (
    <CustomText
      value={voucher.balance}
      fontSize={24}
      fontFamily={Fonts.OpenSansExtraBold800}
      fontColor={KS_COLORS.purseletRandValue}
      numberOfLines={1}
      style={styles.trailing}
      testID={testIdOf(voucher, '-balance')}
    />
  );
}

function BrindleOffer() {
  const offer = `${MY_VOUCHERS_COPY.saveAmount} ${MY_VOUCHERS_COPY.saveLocation}`;
  const fontSize = fitFontSize(offer, 18, useWindowDimensions().width - 172);
  return (
    <Text allowFontScaling={false} numberOfLines={1} style={[styles.trailing, styles.offer, { fontSize }]}>
      <Text style={styles.saving}>{`${MY_VOUCHERS_COPY.saveAmount} `}</Text>
      {MY_VOUCHERS_COPY.saveLocation}
    </Text>
  );
}

function ScanPanel({ voucher }: { voucher: Voucher }) {
  const lettering = { fontFamily: Fonts.OpenSansBold700, fontColor: colors.charcoalbase, fontSize: 14 };
  return (
    <View style={styles.panel}>
      <CustomText {...lettering} value={MY_VOUCHERS_COPY.scanToRedeem} textTransform="uppercase" letterSpacing={1.8} />
      <QrCode value={voucher.qrValue} color={colors.charcoalbase} testID={testIdOf(voucher, '-qr-code')} />
      <CustomText {...lettering} value={formatCardNumberToFourDigitsSpaces(voucher.code)} letterSpacing={2.5517} />
    </View>
  );
}

function RedeemedVoucher({ voucher }: { voucher: Voucher }) {
  const grey = { fontColor: colors.greyLightest, textAlign: 'right' } as const;
  return (
    <View
      style={[styles.header, styles.closed, styles.rounded, styles.redeemed]}
      testID={testIdOf(voucher, '-redeemed')}
    >
      <Logo brand={voucher.brand} fillColor={colors.greyLightest} />
      <View style={styles.fill}>
        <CustomText {...grey} value={MY_VOUCHERS_COPY.redeemed} fontSize={14} fontFamily={Fonts.OpenSansBold700} />
        {voucher.nextAvailableFrom ? (
          <CustomText
            {...grey}
            value={getNextAvailableCopy(voucher.nextAvailableFrom)}
            fontSize={12}
            testID={testIdOf(voucher, '-next-available')}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  rounded: { borderRadius: 15 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  closed: { height: 72 },
  redeemed: { backgroundColor: colors.skyLight },
  trailing: { flex: 1, textAlign: 'right' },
  offer: { color: colors.white, fontFamily: Fonts.OpenSansSemiBold600 },
  saving: { fontFamily: Fonts.OpenSansExtraBold800 },
  details: { alignItems: 'center', gap: 16, paddingTop: 8, paddingBottom: 16 },
  panel: {
    width: 271,
    height: 309,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    borderRadius: 16.645,
    backgroundColor: colors.white,
  },
  finePrint: { maxWidth: 303, paddingHorizontal: 16 },
});
