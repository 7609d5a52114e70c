/*
 * Shows the plan's savings as a carousel of banners over an accordion, followed by the
 * reactivation offer, the in-store discount and a menu item. Carousel and accordion are fed the
 * same `entries` and share one `index`, so a move in either is followed by the other. `Discount`
 * loads by itself, and its failure puts a retry in its own place without touching the rest.
 */
import { useStoreState } from 'kad-engine';
import { Carousel, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlags } from '../../constants';
import { addDaysToDate, formatDate } from '../../format/dates';
import { MenuItem } from '../../plan/manage/MenuItem';
import { KudoSavingsPlusBanner } from '../../plan/offer/KudoSavingsPlusBanner';
import { useKsPlusSubscriptionStatus } from '../../plan/useSubscriptionStatus';
import { useCustomerFlag } from '../../profile';
import { Accordion } from '../../savings/Accordion';
import { getSavingsBreakdownData } from '../../savings/breakdown';
import { InstoreDiscount } from '../../savings/discount/InstoreDiscount';
import { useInstoreDiscount } from '../../savings/discount/useInstoreDiscount';
import { TryAgain } from '../../ui/TryAgain';
import { BannerCard, KSPlusBanner } from './BannerCard';

/** The older home's tab of the paid plan, for a customer who has it. */
export function KudoSavingsPlusLanding({ handleKSPlus }: { handleKSPlus: () => void }) {
  // The two are asked separately: a subscriber whose plan is not active sees the reactivation
  // offer and the discount together.
  const { isActive, isKsPlusSubscriber } = useKsPlusSubscriptionStatus();
  const savings = useStoreState(({ auth }) => auth.userProfile.kudoSavingsPlus?.savings);
  // The flag's hook sits in the argument list but still runs on every render, as React requires.
  const entries = getSavingsBreakdownData(savings, useCustomerFlag(FeatureFlags.KSPlusLifetimeSavingsFeature));
  const [index, setIndex] = useState(0);

  // The last entry is captioned as this month and those before it as since joining, so the order
  // of `entries` matters. With two entries page 0 is the total and page 1 the month, while a
  // single entry is the month. A missing total is shown as `R0`.
  return (
    <>
      <Carousel
        data={entries}
        renderItem={({ totalSavings }, page) => (
          <BannerCard
            background={<KSPlusBanner />}
            headerText="YOU'VE SAVED"
            amount={`R${totalSavings ?? 0}`}
            footerText={page === entries.length - 1 ? 'THIS MONTH' : 'SINCE JOINING'}
          />
        )}
        showPagination={entries.length > 1}
        tappable
        shouldLoop={false}
        controlledActiveIndex={index}
        onIndexChange={setIndex}
        accessibilityLabel="Your savings"
      />
      <View style={styles.sections}>
        <Accordion entries={entries} activeIndex={index} setActiveIndex={setIndex} />
        <View style={styles.divider} />
        {!isActive && (
          <KudoSavingsPlusBanner kudoSavingsPlusBannerButtonText="Reactivate" handleKSPlus={handleKSPlus} />
        )}
        <View>
          {isKsPlusSubscriber && <Discount />}
          <MenuItem />
        </View>
      </View>
    </>
  );
}

/**
 * A component of its own, because hooks cannot be called under a condition: this way the
 * discount's hook runs only for subscribers.
 */
function Discount() {
  const { subscription, subscriptionStatus, isActive } = useKsPlusSubscriptionStatus();
  const { isEnabled, isRedeemed, toggle, failure, reload } = useInstoreDiscount();
  // An active plan counts to its next billing, any other to the end of its current term. The
  // discount is given the day after: an end on 30 June leads to 1 July.
  const termEnd = isActive ? subscription?.nextBillingAt : subscription?.currentTermEnd;
  // Tests for undefined because `false` is a loaded answer and must still draw the toggle. A
  // failure that comes once the value is known does not replace it.
  if (isEnabled === undefined) {
    return failure && <TryAgain message="We couldn’t load your in-store discount." onRetry={reload} />;
  }
  return (
    <InstoreDiscount
      enabled={isEnabled}
      redeemed={isRedeemed}
      onToggle={toggle}
      nextRedeemableDate={termEnd && formatDate(addDaysToDate(termEnd, 1), false)}
      subscriptionStatus={subscriptionStatus}
    />
  );
}

const styles = StyleSheet.create({
  sections: { gap: 16, padding: 16, paddingBottom: 24 },
  divider: { height: 1, backgroundColor: theme.colors.skyBase },
});
