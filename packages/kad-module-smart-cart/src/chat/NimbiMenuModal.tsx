/*
 * Draws the chat's options menu as a modal with two rows. It holds no state: the owner decides
 * whether it shows and acts on each choice.
 */
import { KadModal } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';

const { colors } = theme;

interface NimbiMenuModalProps {
  visible: boolean;
  onClose(): void;
  /**
   * A choice calls its own callback without onClose, so the owner has to hide the menu itself.
   */
  onReturnChatHistory(): void;
  onStartNewChat(): void;
}

/**
 * KadModal takes two closing callbacks, and both lead to onClose, so the owner hears of it either
 * way.
 */
export function NimbiMenuModal({ visible, onClose, onReturnChatHistory, onStartNewChat }: NimbiMenuModalProps) {
  return (
    <KadModal
      title="MORE OPTIONS"
      fontSize={28}
      displayDivider
      isModalTransparent
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      isModalVisible={visible}
      setIsModalShown={onClose}
      handleCloseButton={onClose}
    >
      <View style={styles.body}>
        <CustomText value="You can access your chat history from the past 7 days." style={styles.note} />
        <Row label="View Chat History" icon="ViewChatHistoryIcon" onPress={onReturnChatHistory} />
        <Row label="Start New Chat" icon="NewChatIcon" onPress={onStartNewChat} />
      </View>
    </KadModal>
  );
}

/**
 * The label is also the name that a screen reader speaks, so it must make sense on its own.
 */
function Row({ label, icon, onPress }: { label: string; icon: string; onPress(): void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.row}>
      <SvgIcon icon={icon} />
      <CustomText value={label} fontFamily={Fonts.OpenSansSemiBold600} style={styles.label} />
      <SvgIcon icon="RightChevronIcon" color={colors.charcoalDark} />
    </TouchableOpacity>
  );
}

/**
 * The label's flex of 1 takes the spare width and keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  body: { gap: 8, padding: 16, paddingBottom: 24 },
  note: { marginBottom: 4, fontSize: 14, lineHeight: 20, color: colors.greyLight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 4,
    paddingRight: 16,
    borderRadius: 15,
    backgroundColor: colors.skyLighter,
  },
  label: { flex: 1, fontSize: 16, color: colors.charcoalDark },
});
