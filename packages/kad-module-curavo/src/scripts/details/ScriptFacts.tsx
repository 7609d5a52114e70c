import type { OriginalScriptInfo, ScriptDetailsRecord } from 'kad-contracts/pharmacy';
import { WarningIcon } from 'kad-engine';
import { CustomText, Fonts, StatusTag, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { sectionStyles } from '../../ui/sectionStyles';
import { ORIGINAL_SCRIPT_TEST_ID, OriginalScriptReceivedRow } from '../cards/OriginalScriptBanner';
import { formatRefillDate } from '../dates';
import { resolveOriginalScriptStatus } from '../originalScript';

const { colors } = theme;

export function OriginalScriptStatusTag({ originalScript }: { originalScript: OriginalScriptInfo }) {
  const status = resolveOriginalScriptStatus(originalScript);
  if (!status) return null;
  if (status.state === 'received') {
    return (
      <OriginalScriptReceivedRow
        {...status}
        iconSize={12}
        iconColor={colors.positiveBase}
        fontColor={colors.greyLighter}
        containerStyle={styles.received}
        gap={6}
      />
    );
  }
  const isOverdue = status.state === 'overdue';
  return (
    <View testID={`${ORIGINAL_SCRIPT_TEST_ID}-${status.state}`}>
      <StatusTag
        label={status.title}
        icon={<WarningIcon width={12} height={12} color={isOverdue ? colors.errorBase : colors.curavoTeal} />}
        {...(isOverdue && { backgroundColor: colors.errorLight, fontColor: colors.errorDark })}
      />
    </View>
  );
}

export function ScriptNumberExpiry(script: Pick<ScriptDetailsRecord, 'rxReference' | 'expirationTime'>) {
  const expiryDate = formatRefillDate(script.expirationTime);
  return (
    <View style={styles.facts}>
      {script.rxReference ? (
        <CustomText value="Script Number" accessibilityRole="header" style={sectionStyles.title} />
      ) : null}
      <View style={styles.row}>
        {script.rxReference ? (
          <CustomText
            value={script.rxReference}
            selectable
            testID="script-details-rx-reference"
            style={sectionStyles.referenceLabel}
          />
        ) : (
          <View />
        )}
        {expiryDate ? (
          <View testID="script-details-expiry-date" style={styles.expiry}>
            <CustomText value="Expiry date" fontFamily={Fonts.OpenSansSemiBold600} style={styles.expiryText} />
            <CustomText value={expiryDate} style={styles.expiryText} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  received: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  facts: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  expiry: { flexDirection: 'row', gap: 3 },
  expiryText: { fontSize: 12, color: colors.curavoDarkTeal },
});
