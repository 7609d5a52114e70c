import type { LoyaltyCard } from 'kad-contracts/gateway';
import { CustomText, Fonts } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { formatCardNumberToFourDigitsSpaces } from '../format/cardNumber';
import { Barcode } from './Barcode';
import { CARD_SIZE, CardPicture } from './cardArt';

/** `widest`: in a tablet's window the bars would outgrow the enlarged card's white field. */
const layouts = {
  tile: { height: 249.628, barsTop: 120, numberBottom: 45, shareOfWindow: 0.7, widest: Number.POSITIVE_INFINITY },
  enlarged: { height: CARD_SIZE.height, barsTop: 130, numberBottom: 55, shareOfWindow: 0.65, widest: 280 },
};

/** The card's picture with its bars and its number, as wide as its parent. */
export function PrintedCard({ card, layout }: { card: LoyaltyCard; layout: keyof typeof layouts }) {
  const { height, barsTop, numberBottom, shareOfWindow, widest } = layouts[layout];
  const barsWidth = Math.min(useWindowDimensions().width * shareOfWindow, widest);
  return (
    <View style={{ height }}>
      <CardPicture cardTheme={card.theme} />
      <View style={[styles.across, { top: barsTop }]}>
        <Barcode value={card.cardNumber} height={55} lineWidth={20} maxWidth={barsWidth} />
      </View>
      <CustomText
        value={formatCardNumberToFourDigitsSpaces(card.cardNumber)}
        fontSize={20}
        lineHeight={24}
        fontFamily={Fonts.OpenSansMedium500}
        textAlign="center"
        style={[styles.across, { bottom: numberBottom }]}
        testID="customerCardNumber"
      />
    </View>
  );
}

const styles = StyleSheet.create({ across: { position: 'absolute', left: 0, right: 0, alignItems: 'center' } });
