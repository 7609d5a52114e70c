import { CustomText, Fonts, theme } from 'kad-ui-library';
import { DARK, Line, SizedDrawing } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { PaymentMethodType } from '../constants';
import { getPaymentImagesForAvailableMethods } from '../rules/cardType';
import { CardSvgIcon } from './CardSvgIcon';
import { GenericTouchableCard } from './GenericTouchableCard';

interface AvailableMethodsCardProps {
  heading?: string;
  hideIcon?: boolean;
  backgroundColor?: string;
  onPress?: () => void;
}

/** The kinds of card that the shop takes. */
export function AvailableMethodsCard({
  heading = 'Add credit or debit card',
  hideIcon,
  ...card
}: AvailableMethodsCardProps) {
  const accepted = getPaymentImagesForAvailableMethods([PaymentMethodType.EcentricCard]);
  return (
    <GenericTouchableCard isClickable {...card}>
      <View style={styles.row}>
        {!hideIcon && <AddCardIcon />}
        <View style={styles.texts}>
          <CustomText value={heading} style={styles.heading} />
          <CustomText value="We accept the following cards" style={styles.text} />
          <View style={styles.cards}>
            {accepted.map(({ source }) => (
              <CardSvgIcon key={source} icon={source} width={36} height={24} />
            ))}
          </View>
        </View>
        {card.onPress && <ChevronRightIcon />}
      </View>
    </GenericTouchableCard>
  );
}

function AddCardIcon() {
  return (
    <SizedDrawing box={[30, 30]}>
      <Line
        d="M17 23H5a2.5 2.5 0 0 1-2.5-2.5v-12A2.5 2.5 0 0 1 5 6h18a2.5 2.5 0 0 1 2.5 2.5V15M2.5 12h23M7 18h4m13 1v8m-4-4h8"
        stroke={DARK}
      />
    </SizedDrawing>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  heading: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: theme.colors.charcoalbase },
  text: { fontSize: 12, color: theme.colors.greyLight },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 8 },
});
