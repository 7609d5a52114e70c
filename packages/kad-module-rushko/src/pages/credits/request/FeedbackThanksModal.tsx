/*
 * Thanks the customer for their feedback and offers the ways on from there: calling the help
 * centre, continuing a return, or going to the home page. Every button first tells the owner to
 * close the modal and then does its own work. The owner holds the visible flag, so
 * onCloseButtonPress must really clear it.
 */
import { generateTestId, safeNavigate } from 'kad-engine';
import { Button, Fonts } from 'kad-ui-library';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { envConfig } from '../../../api/environment';
import { BikerWaving } from '../../../icons/bikers';
import { PhoneIcon } from '../../../icons/checkoutIcons';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { BoldText } from '../../../ui/text/StyledText';
import { CustomCtaButton } from '../ui/CustomCtaButton';
import { ModalText } from '../ui/ModalText';

/** On a lower window the picture gives way to the call row. */
const FULL_PICTURE_FROM = 720;

interface FeedbackThanksModalProps {
  visible: boolean;
  onCloseButtonPress: () => void;
  /** Offers "Continue Return". */
  onContinue?: () => void;
}

export function FeedbackThanksModal({ visible, onCloseButtonPress, onContinue }: FeedbackThanksModalProps) {
  // The hook renders the modal again when the window changes, for example on rotation, so the
  // sizes below keep up.
  const { height } = useWindowDimensions();
  // Builds a press handler and runs nothing yet. Closing comes first, so that the modal is already
  // told to go when the call or the next page starts; the action does not wait for it to slide
  // away.
  const closeThen = (action: () => void) => () => {
    onCloseButtonPress();
    action();
  };
  // The body takes three quarters of the window: 600 of 800 with a picture of 200, but 480 of 640
  // with one of 110. The text and call row scroll, while the buttons stay outside the scroll view
  // and so remain in reach. Only "Thanks, Got It" asks the home page to clear the credit request;
  // continuing a return leaves that out.
  return (
    <GenericModal
      visible={visible}
      heading="Thanks for your feedback!"
      hideCloseButton
      onCloseButtonPress={onCloseButtonPress}
    >
      <View style={[styles.body, { height: height * 0.75 }]}>
        <ScrollView contentContainerStyle={styles.top}>
          <BikerWaving width="100%" height={height < FULL_PICTURE_FROM ? 110 : 200} />
          <ModalText fontSize={14}>
            We aim for customer service excellence. Please don’t hesitate to contact us for further queries or comments.
          </ModalText>
          <ModalText fontSize={14} fontFamily={Fonts.OpenSansBold700}>
            Need further assistance?
          </ModalText>
          <CustomCtaButton
            icon={<PhoneIcon size={20} />}
            title={
              <>
                Call us on <BoldText>{envConfig.helpCenterPhoneNumber}</BoldText>
              </>
            }
            onPress={closeThen(callHelpCentre)}
          />
        </ScrollView>
        {onContinue && (
          <Button
            variant="primary"
            outlined
            title="Continue Return"
            testID={generateTestId('continue-return-button')}
            onPress={closeThen(onContinue)}
          />
        )}
        <Button
          variant="primary"
          title="Thanks, Got It"
          testID={generateTestId('thanks-got-it-button')}
          onPress={closeThen(() => safeNavigate('kad-module-rushko-Home', { clearCreditRequestState: true }))}
        />
      </View>
    </GenericModal>
  );
}

/**
 * Shrinking lets the body become lower than its set height when the modal has less room to give.
 */
const styles = StyleSheet.create({
  body: { flexShrink: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  top: { gap: 12 },
});
