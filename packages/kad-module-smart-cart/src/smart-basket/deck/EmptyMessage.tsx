/*
 * Lays a centred title and subtitle over its parent, with texts for the end of the day's
 * suggestions unless the caller passes others.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

export function EmptyMessage({
  title = 'Suggestions done for the day.',
  subtitle = 'Come back tomorrow for more personalised shopping.',
}) {
  return (
    <View role="status" style={styles.container}>
      <CustomText value={title} fontSize={22} fontFamily={Fonts.OpenSansExtraBold800} style={styles.text} />
      <CustomText value={subtitle} fontSize={16} fontFamily={Fonts.OpenSansRegular400} style={styles.text} />
    </View>
  );
}

/**
 * With pointerEvents at none, touches reach whatever lies under the message.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', inset: 0, justifyContent: 'center', gap: 8, padding: 72, pointerEvents: 'none' },
  text: { color: theme.colors.white, textAlign: 'center' },
});
