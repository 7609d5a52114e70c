import { theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseButtonIcon } from '../../icons/kitIcons';

export function ClearInputButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel="Clear" onPress={onPress} style={styles.button}>
      <View style={styles.disc}>
        <CloseButtonIcon size={22} color={theme.colors.white} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { padding: theme.padding, borderRadius: theme.borderRadius },
  disc: { width: 22, height: 22, borderRadius: 11, backgroundColor: theme.colors.greyLight },
});
