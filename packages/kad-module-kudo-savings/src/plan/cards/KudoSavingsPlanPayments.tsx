// No screen uses this yet.

import type { SavedCard } from 'kad-contracts/plan';
import { generateTestId, safeNavigate } from 'kad-engine';
import { Button, Fonts, ScrollViewWithFooter, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { ZarAmount } from '../../format/money';
import { Mastercard, RCS, VISA } from '../../icons/bankCards';
import { RichText } from '../../ui/RichText';
import { RowTitle } from '../../ui/rowTexts';
import { MonthlyFee } from '../payment/MonthlyFee';
import { CreditCard } from './CreditCard';

const { colors } = theme;

interface KudoSavingsPlanPaymentsProps {
  cards: SavedCard[];
  mongoUserId: string;
  price: ZarAmount;
  isAmexEnabled?: boolean;
  onAddNewCardPress: () => void;
}

/** The saved cards, each leading to `CardDetails`. */
export function KudoSavingsPlanPayments(props: KudoSavingsPlanPaymentsProps) {
  const openCard = ({ token, maskedCardNumber, expiryMonth, expiryYear }: SavedCard) =>
    safeNavigate('module-kudo-savings-CardDetails', {
      mongoUserId: props.mongoUserId,
      cardToken: token,
      maskedCardNumber,
      expiryMonth,
      expiryYear,
    });

  const addButton = (
    <Button
      variant="primary"
      title="Add New Card"
      onPress={() => props.onAddNewCardPress()}
      testID={generateTestId('addnew-crd-btn')}
    />
  );

  return (
    <ScrollViewWithFooter
      showsVerticalScrollIndicator={false}
      style={styles.panel}
      contentContainerStyle={styles.content}
      footer={addButton}
      footerStyle={styles.content}
    >
      <RichText>We don't accept American Express or Diners Club International cards yet.</RichText>
      <RowTitle value="Accepted Payment Methods" fontFamily={Fonts.OpenSansExtraBold800} textTransform="uppercase" />
      <View style={styles.logos}>
        {Object.entries({ Mastercard, VISA, RCS }).map(([name, Logo]) => (
          <View key={name} role="img" aria-label={name} style={styles.tile}>
            <Logo />
          </View>
        ))}
      </View>
      <MonthlyFee price={props.price} />
      {props.cards.map((card) => (
        <CreditCard key={card.token} {...card} isAmexEnabled={props.isAmexEnabled} onPress={() => openCard(card)} />
      ))}
    </ScrollViewWithFooter>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white },
  content: { gap: 12, padding: 16 },
  logos: { flexDirection: 'row', gap: 8, paddingBottom: 16, borderBottomWidth: 1, borderColor: colors.skyBase },
  tile: { justifyContent: 'center', padding: 8, borderWidth: 1, borderColor: colors.skyDark, borderRadius: 5 },
});
