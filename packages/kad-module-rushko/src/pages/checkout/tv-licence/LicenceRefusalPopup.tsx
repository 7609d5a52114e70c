import type { TvLicenceRefusal } from 'kad-contracts/checkout';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ModalCloseIcon } from '../../../icons/kitIcons';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { BoldText } from '../../../ui/text/StyledText';
import { Paragraph } from '../../basket/pop-ups/popupParts';

interface LicenceRefusalPopupProps {
  refusal: TvLicenceRefusal;
  /** The number that was sent. */
  identifier?: string;
  onTryAgain: () => void;
  onReturnToBasket: () => void;
  onClose: () => void;
}

/** The cross leads back to the form, where a mistyped number can be corrected. */
export function LicenceRefusalPopup(props: LicenceRefusalPopupProps) {
  const { refusal, identifier, onTryAgain, onReturnToBasket, onClose } = props;
  const description = refusal.error?.errorMessage;
  return (
    <GenericPopup
      visible
      onRequestClose={onClose}
      topComponent={
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="Close" onPress={onClose} style={styles.close}>
          <ModalCloseIcon />
        </TouchableOpacity>
      }
      heading={description ? 'The SABC could not verify your TV licence' : 'Something went wrong'}
      body="You can try again or come back later. If the issue persists, please contact our help centre."
      popupBodyComponent={
        !!description && (
          <View style={styles.body}>
            <Paragraph>
              {identifier ? (
                <>
                  The TV licence linked to <BoldText>({identifier})</BoldText> could not be verified.
                </>
              ) : (
                'No valid customer ID found.'
              )}{' '}
              Please contact the SABC for further enquiries.
            </Paragraph>
            <View>
              <Paragraph style={styles.detail}>
                <BoldText>Error message provided by the SABC:</BoldText>
              </Paragraph>
              <Paragraph style={styles.detail}>Error Code: {refusal.error?.errorCode}</Paragraph>
              <Paragraph style={styles.detail}>Description: {description}</Paragraph>
            </View>
          </View>
        )
      }
      primaryButtonText="Try Again"
      primaryButtonOnSelected={onTryAgain}
      secondaryButtonText="Return to Basket"
      secondaryButtonOnSelected={onReturnToBasket}
    />
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: -16, padding: 14 },
  body: { gap: 16 },
  detail: { fontSize: 14, lineHeight: 20 },
});
