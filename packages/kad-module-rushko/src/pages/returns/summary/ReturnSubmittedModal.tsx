import { generateTestId } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EncircledArrow, ReturnBox } from '../../../icons/returnPictures';
import { ReturnPreparation } from '../ui/ReturnPreparation';
import { ReturnSheet } from '../ui/ReturnSheet';

/** On a lower window the picture gives way to the instructions. */
const PICTURE_FROM = 720;

interface ReturnSubmittedModalProps {
  isVisible: boolean;
  /** Elsewhere a credit request is still waiting to be sent. */
  onHomeScreen?: boolean;
  onPrimaryButtonPress?: () => void;
  onDismissModal: () => void;
}

export function ReturnSubmittedModal(props: ReturnSubmittedModalProps) {
  const { isVisible, onHomeScreen, onPrimaryButtonPress, onDismissModal } = props;
  const { height } = useWindowDimensions();
  const buttons = onHomeScreen ? (
    <Button
      variant="primary"
      title="Got It, Thanks"
      testID={generateTestId('got-it-button')}
      onPress={onDismissModal}
    />
  ) : (
    <>
      <Button
        variant="primary"
        title="Thanks, I'm Done"
        testID={generateTestId('done-button')}
        onPress={onPrimaryButtonPress}
      />
      <Button
        variant="secondary"
        negative
        title="Continue Credit Request"
        testID={generateTestId('continue-credit-request-button')}
        onPress={onDismissModal}
      />
    </>
  );
  return (
    <ReturnSheet title="RETURN SUBMITTED" isVisible={isVisible} onClose={onDismissModal} buttons={buttons}>
      {height >= PICTURE_FROM && (
        <View style={styles.picture}>
          <ReturnBox size={158} />
          <View style={styles.arrow}>
            <EncircledArrow size={90} />
          </View>
        </View>
      )}
      <ReturnPreparation />
    </ReturnSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 16 },
  arrow: { position: 'absolute', right: -15, bottom: -15 },
});
