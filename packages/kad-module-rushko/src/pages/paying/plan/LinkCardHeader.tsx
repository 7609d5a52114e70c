import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { KudoPlus, SizedDrawing } from 'kad-ui-library/artwork';
import { Pressable, StyleSheet, View } from 'react-native';
import { ModalCloseIcon } from '../../../icons/kitIcons';
import { GrabBar } from '../../../ui/GrabBar';

const { colors } = theme;

export function LinkCardHeader({ onClose }: { onClose(): void }) {
  return (
    <View style={styles.header}>
      <GrabBar color={colors.white} onRelease={onClose} />
      <View style={styles.row}>
        <SizedDrawing box={[100, 100]} width={40} height={40}>
          <KudoPlus bandColor="none" color={colors.white} transform="translate(0 14)" />
        </SizedDrawing>
        <CustomText value="LINK NEW CARD" accessibilityRole="header" style={styles.title} />
        <Pressable role="button" aria-label="Close" testID={generateTestId('link-ks-plus-close-btn')} onPress={onClose}>
          <TouchRoom />
          <ModalCloseIcon color={colors.white} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: colors.kudoSavings },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, paddingRight: 24, paddingBottom: 12 },
  title: { flex: 1, fontFamily: Fonts.OpenSansExtraBold800, fontSize: 20, color: colors.white },
});
