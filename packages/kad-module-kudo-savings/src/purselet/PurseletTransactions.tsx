import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, List, ScreenWrapper, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { KS_COLORS } from '../colors';
import { PurseletTransactionsBalanceCard } from './balanceCards';
import { PURSELET_TRANSACTIONS_COPY as COPY } from './copy';
import { PurseletTransactionRow, PurseletTransactionsShimmerLoader } from './PurseletTransactionRow';
import { usePurseletOverview } from './usePurseletOverview';

export function PurseletTransactions() {
  const { balance, transactions, isLoading, hasFailed } = usePurseletOverview();
  const withoutRows = hasFailed ? <LoadFailed /> : <NothingYet />;
  return (
    <View style={styles.screen} testID={generateTestId('purselet-transactions-screen')}>
      <ScreenWrapper>
        <List
          data={transactions}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <PurseletTransactionRow transaction={item} hasDivider={index < transactions.length - 1} />
          )}
          ListHeaderComponent={<Heading balance={balance} />}
          ListEmptyComponent={isLoading ? <PurseletTransactionsShimmerLoader /> : withoutRows}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          // No row takes the focus, and a keyboard must be able to scroll.
          tabIndex={0}
          testID={generateTestId('purselet-transactions-scroll')}
        />
      </ScreenWrapper>
    </View>
  );
}

function Heading({ balance }: { balance?: string }) {
  return (
    <View style={styles.heading}>
      <CustomText
        value={COPY.screenTitle}
        accessibilityRole="header"
        fontSize={28}
        lineHeight={32}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={KS_COLORS.purseletTransactionTitle}
        testID={generateTestId('purselet-transactions-title')}
      />
      <View style={styles.divider} />
      <PurseletTransactionsBalanceCard balance={balance} />
    </View>
  );
}

function LoadFailed() {
  return (
    <View role="alert" style={[styles.notice, styles.failed]}>
      <CustomText
        value={COPY.errorTitle}
        fontSize={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={KS_COLORS.purseletTransactionContent}
        textAlign="center"
      />
      <CustomText value={COPY.errorMessage} fontSize={14} fontColor={KS_COLORS.purseletTransactionRedeemAmount} />
    </View>
  );
}

function NothingYet() {
  const quiet = { fontColor: theme.colors.skyDark, textAlign: 'center', style: styles.emptyText } as const;
  return (
    <View style={[styles.notice, styles.empty]}>
      <CustomText {...quiet} value={COPY.emptyTitle} fontSize={20} fontFamily={Fonts.OpenSansBold700} />
      <CustomText {...quiet} value={COPY.emptyMessage} fontSize={16} fontFamily={Fonts.OpenSansSemiBold600} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  heading: { paddingBottom: 16 },
  divider: { height: 1, marginTop: 24, marginBottom: 20, backgroundColor: theme.colors.skyBase },
  notice: { alignItems: 'center', gap: 8, paddingBottom: 32 },
  failed: { paddingTop: 32, paddingHorizontal: 24 },
  empty: { paddingTop: 118, paddingHorizontal: 28 },
  emptyText: { maxWidth: 286 },
});
