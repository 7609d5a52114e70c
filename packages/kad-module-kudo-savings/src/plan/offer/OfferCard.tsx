/*
 * Lays out the plan's offer as a white card with prices, benefits and the possible saving,
 * followed by two buttons. All the texts of the card come in through `Offer`, while the button
 * titles come from the shared copy. The buttons navigate by themselves: one opens the payment
 * screen, the other the terms. The owner therefore supplies data and no handlers.
 */
import { generateTestId, safeNavigate } from 'kad-engine';
import { Button, CustomText, type CustomTextProps, Fonts, theme } from 'kad-ui-library';
import type { IconProps } from 'kad-ui-library/artwork';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowNote } from '../../ui/rowTexts';
import { KS_PLUS_SIGNUP_COPY } from '../copy';

const { colors } = theme;

interface OfferText {
  value: string;
  /**
   * Given without `generateTestId`, since `Capitals` applies it.
   */
  testID?: string;
}

/**
 * Everything the card shows. An owner can spread one constant of this shape into `OfferCard`.
 */
export interface Offer {
  launchOffer: OfferText;
  /**
   * The former price, drawn in grey with a red bar across it.
   */
  wasPrice: OfferText;
  /** Of the bar across `wasPrice`. */
  strikeWidth: number | '100%';
  price: OfferText;
  perMonth: OfferText;
  /**
   * The title is also the React key, so two benefits must not share one. `testIdStem` names both
   * texts of a benefit: a stem of `bike` leads to `bike-title-txt` and `bike-subtitle-txt`, each
   * passed through `generateTestId`.
   */
  benefits: { Icon: ComponentType<IconProps>; title: string; subtitle: string; testIdStem?: string }[];
  /** "Save up to", the amount, "Per month" */
  saving: [OfferText, OfferText, OfferText];
}

/** The white card and the two buttons of the plan's offer, for a panel in the plan's green. */
export function OfferCard({ launchOffer, wasPrice, strikeWidth, price, perMonth, benefits, saving }: Offer) {
  // The title's test ID goes to `Capitals` as a plain name, but the subtitle's is generated here
  // because `RowNote` gets it as it is. Payment is opened without a promo code, which that screen
  // reads as none given.
  return (
    <View style={styles.offer}>
      <View style={styles.card}>
        <View style={styles.priceBlock}>
          <Capitals {...launchOffer} />
          <View style={styles.wasPrice}>
            <Capitals {...wasPrice} fontSize={20} fontColor={colors.greyLighter} />
            <View style={[styles.strike, { width: strikeWidth }]} testID={generateTestId('was-price-line')} />
          </View>
          <Capitals {...price} fontSize={56} lineHeight={58} fontColor={colors.kudoSavings} />
          <Capitals {...perMonth} />
        </View>
        {benefits.map(({ Icon, title, subtitle, testIdStem }) => (
          <View key={title} style={styles.benefit}>
            <Icon width={36} height={36} />
            <View style={styles.benefitTexts}>
              <Capitals value={title} testID={testIdStem && `${testIdStem}-title-txt`} />
              <RowNote value={subtitle} testID={testIdStem && generateTestId(`${testIdStem}-subtitle-txt`)} />
            </View>
          </View>
        ))}
        <View style={styles.saving}>
          <Capitals {...saving[0]} fontSize={12} />
          <Capitals {...saving[1]} fontSize={28} />
          <Capitals {...saving[2]} fontSize={12} />
        </View>
      </View>
      <Button
        variant="primary"
        title={KS_PLUS_SIGNUP_COPY.startSaving}
        onPress={() => safeNavigate('module-kudo-savings-Payment')}
        style={styles.start}
        testID={generateTestId('start-saving-btn')}
      />
      <Button
        variant="primary"
        negative
        title={KS_PLUS_SIGNUP_COPY.termsConditions}
        onPress={() => safeNavigate('module-kudo-savings-TermsConditions')}
        testID={generateTestId('terms-&-Conditions-btn')}
      />
    </View>
  );
}

/**
 * The spread comes last so that a caller's size, colour or line height replaces the defaults.
 * `testID` is taken out first; left in the spread, the plain name would overwrite the generated
 * one.
 */
const Capitals = ({ testID, ...text }: CustomTextProps) => (
  <CustomText
    fontSize={14}
    fontFamily={Fonts.OpenSansExtraBold800}
    fontColor={colors.charcoalbase}
    textTransform="uppercase"
    testID={testID && generateTestId(testID)}
    {...text}
  />
);

/**
 * `strike` has no top or left, so the centring of `wasPrice` places it across the middle of the
 * price. `benefitTexts` takes the width left beside the icon, which lets long subtitles wrap.
 */
const styles = StyleSheet.create({
  offer: { width: '90%', alignSelf: 'center', paddingBottom: 8 },
  card: { gap: 4, padding: 16, borderRadius: 20, backgroundColor: colors.white },
  priceBlock: { alignItems: 'center', marginBottom: 8 },
  wasPrice: { alignItems: 'center', justifyContent: 'center' },
  strike: { position: 'absolute', height: 2, backgroundColor: colors.specialRed },
  benefit: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  benefitTexts: { flex: 1 },
  saving: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 8,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: colors.skyBase,
  },
  start: { marginTop: 16, backgroundColor: colors.charcoalbase },
});
