import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { BoldText } from '../../../ui/text/StyledText';

/** Explains that an order is paid when it is placed, and that a difference is settled afterwards. */
export function SimplifiedPaymentsPopup({ visible, onPress }: { visible: boolean; onPress: () => void }) {
  return (
    <GenericPopup
      visible={visible}
      heading="Payments simplified!"
      popupBodyComponent={
        <View style={styles.paragraphs}>
          <Text style={styles.text}>
            We have simplified payments on Rushko! Your payment will be processed upon order placement.
          </Text>
          <Text style={styles.text}>
            Should your order value<BoldText style={styles.stressed}> increase </BoldText>during picking, an additional
            payment will be processed for the difference.
          </Text>
          <Text style={styles.text}>
            Should your order value<BoldText style={styles.stressed}> decrease </BoldText>during picking, a credit
            refund will be made to your Rushko wallet for the difference.
          </Text>
        </View>
      }
      primaryButtonText="Got it"
      primaryButtonOnSelected={onPress}
    />
  );
}

const styles = StyleSheet.create({
  paragraphs: { gap: theme.padding, marginBottom: theme.padding },
  text: {
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    lineHeight: 18,
    color: theme.colors.greyLight,
    textAlign: 'center',
  },
  stressed: { color: theme.colors.black80 },
});
