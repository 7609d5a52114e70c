/*
 * Draws the coloured foot of a medicine card that offers a claim: a shield, up to two lines of
 * text and a button. `pending` alone drives the busy look: it swaps both backgrounds and the
 * label's colour, reports the button as busy and disabled, and blocks its press. The footer does
 * not check that there is a title, a label or an action; the section that draws it does so first.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
import { Fonts } from '../fonts';
import { CuravoShieldShaded } from '../icons/pharmacy';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface CuravoClaimFooterProps {
  title?: string;
  mainText?: string;
  actionLabel?: string;
  onPress?: () => void;
  /** A claim is under way. */
  pending?: boolean;
}

export function CuravoClaimFooter({ title, mainText, actionLabel, onPress, pending = false }: CuravoClaimFooterProps) {
  // Text of nothing but spaces trims to an empty string, so the second line is left out just as it
  // is for a missing text.
  const claimText = mainText?.trim();
  return (
    <View style={[styles.footer, { backgroundColor: pending ? colors.skyLighter : colors.curavoHighlight }]}>
      <View style={styles.icon}>
        <CuravoShieldShaded size={24} />
      </View>
      <View style={styles.texts}>
        <CustomText value={title} fontSize={14} lineHeight={18} fontColor={colors.charcoalbase} />
        {claimText ? (
          <CustomText
            value={claimText}
            fontSize={16}
            lineHeight={20}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.charcoalbase}
          />
        ) : null}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ busy: pending, disabled: pending }}
        activeOpacity={0.8}
        disabled={pending}
        testID="curavo-order-overview-claim-action"
        onPress={() => onPress?.()}
        style={[styles.action, { backgroundColor: pending ? colors.skyBase : colors.curavoTeal }]}
      >
        <TouchRoom />
        <CustomText
          value={actionLabel}
          fontSize={14}
          lineHeight={16}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={pending ? colors.greyLightest : colors.white}
          textAlign="center"
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The icon's box is 48 wide, 24 for the shield and 12 of padding on either side, and does not
 * shrink. The texts take the width that the icon and the button leave.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8, paddingLeft: 12, paddingRight: 8 },
  icon: { width: 48, height: 48, padding: 12, flexShrink: 0 },
  texts: { flex: 1, paddingRight: 8 },
  action: { height: 40, justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 16, borderRadius: 15 },
});
