import { Button, CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

/** Stands where a load failed: an empty page would say that the customer has nothing there. */
export function TryAgain({ message, onRetry }: { message: string; onRetry: () => void }) {
  return (
    <View style={styles.notice}>
      <CustomText value={message} fontSize={16} fontColor={theme.colors.greyLight} />
      <Button variant="primary" title="Try Again" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingTop: 40, paddingBottom: 24, paddingHorizontal: 16 },
});
