import { generateTestId, KadModal } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

const { colors } = theme;

interface StopCardConfirmationModalProps {
  isModalVisible: boolean;
  onStopMyCardFinalConfirmation: () => void;
  onStopMyCardCancellation: () => void;
}

export function StopCardConfirmationModal({
  isModalVisible,
  onStopMyCardFinalConfirmation,
  onStopMyCardCancellation,
}: StopCardConfirmationModalProps) {
  return (
    <KadModal
      isModalVisible={isModalVisible}
      isModalTransparent
      title="Are you sure about this?"
      borderTopLeftRadius={20}
      borderTopRightRadius={20}
      handleCloseButton={onStopMyCardCancellation}
      setIsModalShown={onStopMyCardCancellation}
    >
      <View style={styles.body}>
        <CustomText
          value="Stopping your card cannot be undone. You’ll need to link a new card to take advantage of all your Kudo Savings benefits."
          fontSize={14}
          fontColor={colors.greyLight}
          textAlign="center"
          testID={generateTestId('stopping-cannot-txt')}
        />
        <Button
          {...whiteButton}
          title="Stop My Card"
          borderWidth={1}
          borderColor={colors.skyDark}
          fontSize={14}
          fontFamily={Fonts.OpenSansExtraBold800}
          onPress={onStopMyCardFinalConfirmation}
          testID={generateTestId('stop-card-btn')}
        />
        <Button
          {...whiteButton}
          title="Cancel"
          fontSize={16}
          fontFamily={Fonts.OpenSansBold700}
          onPress={onStopMyCardCancellation}
          testID={generateTestId('cancel-card-btn')}
        />
      </View>
    </KadModal>
  );
}

const whiteButton = {
  width: '100%',
  borderRadius: 15,
  buttonColor: colors.white,
  titleColor: colors.charcoalbase,
} as const;

const styles = StyleSheet.create({ body: { gap: 16, paddingTop: 24, paddingHorizontal: 34, paddingBottom: 40 } });
