// No screen uses this yet.

import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { ModalContainer } from './ModalContainer';
import { Title } from './Title';

interface PopUpProps {
  isShowModal: boolean;
  setIsShowModal: (isShown: boolean) => void;
  title?: string;
  message?: string;
  testID?: string;
}

export function PopUp({ isShowModal, setIsShowModal, title, message, testID }: PopUpProps) {
  const close = () => setIsShowModal(false);
  return (
    <ModalContainer isVisible={isShowModal} handleCloseModal={close} justifyContent="center" {...shape}>
      <View style={styles.content}>
        <Title value={title || 'No Title'} testID={testID || 'no testID'} fontSize={24} textAlign="center" />
        <CustomText
          value={message || 'No Message'}
          fontSize={16}
          fontColor={theme.colors.greyLight}
          textAlign="center"
        />
        <Button
          title="Close"
          onPress={close}
          testID={generateTestId('close-otppage-sybl')}
          width="100%"
          borderRadius={15}
          borderWidth={1}
          borderColor="#C4CDD5"
          buttonColor={theme.colors.white}
          titleColor={theme.colors.charcoalDark}
          fontSize={16}
          fontFamily={Fonts.OpenSansBold700}
        />
      </View>
    </ModalContainer>
  );
}

const shape = {
  marginLeft: 40,
  marginRight: 40,
  borderTopLeftRadius: 6,
  borderTopRightRadius: 6,
  borderBottomLeftRadius: 6,
  borderBottomRightRadius: 6,
};

const styles = StyleSheet.create({ content: { gap: 20, margin: 16, marginTop: 22 } });
