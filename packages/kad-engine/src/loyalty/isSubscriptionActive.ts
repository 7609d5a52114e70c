/** A paid subscription that will not be renewed still runs to its end. */
export function isSubscriptionActive(subscription?: { subscriptionStatus?: string } | null): 'active' | 'inactive' {
  const status = subscription?.subscriptionStatus;
  return status === 'active' || status === 'non_renewing' ? 'active' : 'inactive';
}
