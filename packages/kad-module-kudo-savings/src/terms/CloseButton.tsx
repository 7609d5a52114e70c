/*
 * Draws the Close button below the terms; it keeps no state and leaves it to the caller's
 * `onPress` to go back.
 */
import { generateTestId } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.bar}>
    <Button
      variant="primary"
      title="Close"
      onPress={onPress}
      testID={generateTestId('terms-and-conditions-close-button')}
    />
  </View>
);

const styles = StyleSheet.create({ bar: { margin: 16 } });
