import { ButtonVariant } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

interface CouldNotLoadMoreProps {
  message?: string;
  onRetry: () => void;
}

/** The end of a list whose next page failed. */
export function CouldNotLoadMore({ message = "We couldn't load more.", onRetry }: CouldNotLoadMoreProps) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.failure}>
      <CustomText value={message} textAlign="center" fontSize={14} fontColor={theme.colors.greyLight} />
      <Button title="Retry" variant={ButtonVariant.SecondaryAction} width={120} onPress={() => onRetry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 12 },
});
