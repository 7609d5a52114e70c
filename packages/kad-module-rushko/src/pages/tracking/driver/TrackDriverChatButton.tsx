// No screen uses this yet.

import { CustomText, Fonts, Touchable, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { NoteIcon } from '../../../icons/checkoutIcons';

const { colors } = theme;

interface TrackDriverChatButtonProps {
  showNewBadge?: boolean;
  showLabel?: boolean;
  disabled?: boolean;
  unreadCount?: number;
  onPress?: () => void;
}

export function TrackDriverChatButton(props: TrackDriverChatButtonProps) {
  const { showNewBadge = false, showLabel = true, disabled = false, unreadCount = 0, onPress } = props;
  const bold = { fontFamily: Fonts.OpenSansBold700, fontColor: colors.brindleTeal };
  return (
    <View style={styles.column}>
      <Touchable
        accessibilityLabel={unreadCount > 0 ? `Driver Chat, ${unreadCount} unread` : 'Driver Chat'}
        disabled={disabled}
        onPress={() => onPress?.()}
        style={styles.button}
      >
        <NoteIcon size={28} color={colors.white} />
        {showNewBadge && (
          <View style={[styles.badge, styles.newBadge]}>
            <CustomText {...bold} value="NEW" fontSize={11} />
          </View>
        )}
        {unreadCount > 0 && (
          <View style={[styles.badge, styles.count]}>
            <CustomText {...bold} value={unreadCount} fontSize={14} fontColor={colors.white} />
          </View>
        )}
      </Touchable>
      {showLabel && <CustomText {...bold} value="Driver Chat" fontSize={14} aria-hidden />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 6, elevation: 20 },
  button: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: colors.brindleTeal,
  },
  badge: { position: 'absolute', alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  newBadge: { top: -8, left: -16, width: 40, height: 18, backgroundColor: colors.brindleLight },
  count: { top: 0, right: -4, minWidth: 20, height: 20, backgroundColor: colors.specialRed },
});
