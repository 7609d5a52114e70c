/*
 * Draws a rounded badge with an icon and the group's name in capitals, and announces the name as a
 * header. The capitals come from the style, so the name itself stays as the group has it.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { ReturnEligibility } from '../../../customer/returns/constants';
import { ReturnIcon, ReturnWalletIcon } from '../../../icons/returnIcons';
import type { ReturnSelectionGroup } from '../selection';

const color = theme.colors.brindleDarker;

/** "RETURN" or "CREDIT", at the head of a card. */
export function GroupBadge({ name }: Pick<ReturnSelectionGroup, 'name'>) {
  // Any name other than Return gets the wallet icon, so a new kind of group would show as a
  // credit.
  const Icon = name === ReturnEligibility.Return ? ReturnIcon : ReturnWalletIcon;
  return (
    <View style={styles.badge}>
      <Icon width={20} height={20} color={color} />
      <CustomText value={name} accessibilityRole="header" style={styles.name} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: theme.colors.brindleLight,
  },
  name: { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 12, color, textTransform: 'uppercase' },
});
