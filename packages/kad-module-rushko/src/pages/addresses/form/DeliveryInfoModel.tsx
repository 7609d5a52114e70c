import { KadModal, safeNavigate } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { boldMarkdownStyledText } from '../../../text/boldText';

const { colors } = theme;

interface DeliveryInfoModelProps {
  visible: boolean;
  onCloseButtonPressed: () => void;
}

const EXPLANATION = `You are only able to update the name and instructions of an existing address.

Should you wish to change the delivery location for this address, tap the *Add a New Address* option below.`;

/** Why a saved address stays where it is, and the way to another one. */
export function DeliveryInfoModel({ visible, onCloseButtonPressed }: DeliveryInfoModelProps) {
  const addAddress = () => {
    onCloseButtonPressed();
    safeNavigate('kad-module-rushko-ChooseLocation');
  };
  return (
    <KadModal
      isModalVisible={visible}
      isModalTransparent
      disableDragDownToClose
      title="CHANGING YOUR DELIVERY ADDRESS?"
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      handleCloseButton={onCloseButtonPressed}
    >
      <View style={styles.content}>
        <Text allowFontScaling={false} style={styles.text}>
          {boldMarkdownStyledText(EXPLANATION)}
        </Text>
        <Button title="Close" variant="primary" onPress={onCloseButtonPressed} />
        <Button
          title="Add a new address"
          width="100%"
          height={56}
          borderRadius={15}
          buttonColor={colors.skyLighter}
          titleColor={colors.charcoalDark}
          fontFamily={Fonts.OpenSansBold700}
          onPress={addAddress}
        />
      </View>
    </KadModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  text: {
    marginBottom: 12,
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    lineHeight: 24,
    color: colors.charcoalbase,
  },
});
