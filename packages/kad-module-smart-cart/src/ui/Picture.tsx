import { Image } from 'expo-image';
import { theme } from 'kad-ui-library';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Cropped to fill its frame, which stays grey until the picture has come, and without one. */
export function Picture({ uri, label, style }: { uri: string; label: string; style: StyleProp<ViewStyle> }) {
  return (
    <View accessible role="img" aria-label={label} style={[styles.frame, style]}>
      {uri !== '' && (
        <Image source={{ uri }} accessibilityLabel="" contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', backgroundColor: theme.colors.skyLight } });
