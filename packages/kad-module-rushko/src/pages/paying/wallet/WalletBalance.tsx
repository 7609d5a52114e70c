import { CouldNotLoad, MessagePage, type ScreenProps, useLoad, useStoreState } from 'kad-engine';
import { ScreenWrapper, Skeleton, SkeletonBlock } from 'kad-ui-library';
import { piggyBankLine } from 'kad-ui-library/artwork';
import { ScrollView, StyleSheet } from 'react-native';
import { retrieveUserAccount } from '../../../customer/payments/account';
import { PageTitle } from '../../../customer/payments/ui/PaymentPage';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag, useUser } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { EmptyScreenPlaceholder } from '../../../ui/EmptyScreenPlaceholder';
import { listCreditTypes } from './creditTypes';
import { useRefundMethods } from './useRefundMethods';
import { WalletType } from './WalletType';

export function WalletBalance({ route: { params } }: ScreenProps<'kad-module-rushko-WalletBalance'>) {
  const hasCustomer = !!useUser();
  return (
    <ScreenWrapper>
      {hasCustomer ? (
        <>
          <PageTitle value="WALLET BALANCE" />
          <Credits opened={params?.node ?? params?.expandedWallet} />
        </>
      ) : (
        <EmptyScreenPlaceholder
          headingText="WALLET BALANCE"
          bodyText="Your wallet could not be loaded. Please try again later"
        />
      )}
    </ScreenWrapper>
  );
}

function Credits({ opened }: { opened?: string }) {
  const account = useDelivery(({ user }) => user.userAccount);
  const hasPurselet = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableZephor));
  // The start-up loads the account and events keep it fresh: it is missing only after a failure.
  const { failure, reload } = useLoad(['wallet'], retrieveUserAccount, { enabled: !account });
  // So that the refund screen opens with its methods.
  useRefundMethods();

  if (!account && failure) return <CouldNotLoad onRetry={reload} />;
  if (!account) {
    return (
      <Skeleton style={styles.list}>
        {[1, 2, 3].map((row) => (
          <SkeletonBlock key={row} height={48} />
        ))}
      </Skeleton>
    );
  }
  const types = listCreditTypes(account, hasPurselet);
  if (types.length === 0) {
    return <MessagePage drawing={piggyBankLine} title="No credit yet" text="Refunds and vouchers will appear here." />;
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {types.map((type) => (
        <WalletType key={type.identifier} item={type} isWalletTypeExpanded={type.identifier === opened} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
});
