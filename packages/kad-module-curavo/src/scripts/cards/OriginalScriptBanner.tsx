import type { OriginalScriptInfo } from 'kad-contracts/pharmacy';
import { WarningIcon } from 'kad-engine';
import { CustomText, Fonts, Tick, theme } from 'kad-ui-library';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { resolveOriginalScriptStatus } from '../originalScript';

const { colors } = theme;

export const ORIGINAL_SCRIPT_TEST_ID = 'original-script-banner';

const ADVICE = {
  awaiting: 'Hand the original script to your Rushko driver or a pharmacist at your nearest Curavo pharmacy',
  overdue: 'To place your order on Rushko, please provide the original script to your nearest Curavo pharmacy',
};

export function OriginalScriptBanner({ originalScript }: { originalScript: OriginalScriptInfo }) {
  const status = resolveOriginalScriptStatus(originalScript);
  if (!status) return null;
  if (status.state === 'received') {
    return (
      <OriginalScriptReceivedRow
        {...status}
        iconSize={16}
        iconColor={colors.curavoTeal}
        fontColor={colors.charcoalbase}
        containerStyle={styles.box}
        gap={10}
      />
    );
  }
  const isOverdue = status.state === 'overdue';
  return (
    <View testID={`${ORIGINAL_SCRIPT_TEST_ID}-${status.state}`} style={[styles.box, isOverdue && styles.overdue]}>
      <WarningIcon width={16} height={16} color={isOverdue ? colors.errorBase : colors.curavoTeal} />
      <View style={styles.column}>
        <CustomText value={status.title} fontColor={colors.charcoalbase} style={styles.title} />
        <CustomText value={ADVICE[status.state]} fontColor={colors.charcoalbase} style={styles.text} />
      </View>
    </View>
  );
}

interface ReceivedRowProps {
  title: string;
  receivedAt: string;
  iconSize: number;
  iconColor: string;
  fontColor: string;
  containerStyle: StyleProp<ViewStyle>;
  /** Between the title and the time. */
  gap: number;
}

export function OriginalScriptReceivedRow({ title, receivedAt, iconSize, fontColor, ...look }: ReceivedRowProps) {
  return (
    <View testID={`${ORIGINAL_SCRIPT_TEST_ID}-received`} style={look.containerStyle}>
      <Tick
        testID={`${ORIGINAL_SCRIPT_TEST_ID}-received-icon`}
        svgProps={{ width: iconSize }}
        pathProps={{ fill: look.iconColor }}
      />
      <View style={[styles.row, { columnGap: look.gap }]}>
        <CustomText value={title} fontColor={fontColor} style={styles.title} />
        {receivedAt ? <CustomText value={receivedAt} fontColor={fontColor} style={styles.text} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: colors.curavoHighlight,
  },
  overdue: { backgroundColor: colors.errorLight },
  column: { flex: 1, gap: 2 },
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 12, lineHeight: 16 },
  text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, lineHeight: 16 },
});
