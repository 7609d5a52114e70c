/*
 * Builds the single object that a return summary page reads: products split by eligibility, the
 * collection place, the slot and the customer's answers. Products pass through useUnsent and are
 * then grouped, and those groups feed the address hook, both product lists and the step that
 * chooses a time. The answers are local state, so they are gone once the calling component
 * unmounts.
 */
import { useState } from 'react';
import { CreditRequestResolutionOption as Resolution } from '../../../customer/orders/constants';
import { RefundType } from '../../../customer/payments/constants';
import { ReturnEligibility } from '../../../customer/returns/constants';
import type { SummaryParams } from '../screens';
import { groupsOf, productsOf } from '../selection';
import { useUnsent } from '../sentItems';
import { chooseTimeslot } from './chooseTimeslot';
import { useCollectionAddress } from './useCollectionAddress';

export type Summary = ReturnType<typeof useSummary>;

/** What the customer has chosen. The slot comes with the route, from the timeslot screen. */
export function useSummary({ selectedOrders, selectedSlot, orderGroupData }: SummaryParams) {
  const groups = groupsOf(useUnsent(selectedOrders.flatMap(({ products }) => products)));
  const returnProducts = productsOf(groups, ReturnEligibility.Return);
  const { place, openAddresses } = useCollectionAddress(orderGroupData.orderGroupId, returnProducts);
  const [isAddressConfirmed, setIsAddressConfirmed] = useState(false);
  const [collectionNote, setCollectionNote] = useState('');
  // Both choices start at REQUIRE_CREDIT, which yields RefundType.Wallet and isFeedbackOnly false.
  // Another option yields OriginalMethod for the refund and true for the credit.
  const [refundChoice, setRefundChoice] = useState<Resolution>(Resolution.REQUIRE_CREDIT);
  const [creditChoice, setCreditChoice] = useState<Resolution>(Resolution.REQUIRE_CREDIT);

  return {
    orderGroupData,
    groups,
    returnProducts,
    creditProducts: productsOf(groups, ReturnEligibility.Credit),
    place,
    isAddressConfirmed,
    confirmAddress: () => setIsAddressConfirmed(true),
    // Going to the address list counts as confirming too. Nothing sets the flag back to false.
    changeAddress: () => {
      setIsAddressConfirmed(true);
      openAddresses();
    },
    slot: selectedSlot,
    chooseTime: () => chooseTimeslot({ selectedOrders: groups, orderGroupData }),
    collectionNote,
    setCollectionNote,
    refundChoice,
    setRefundChoice,
    refundType: refundChoice === Resolution.REQUIRE_CREDIT ? RefundType.Wallet : RefundType.OriginalMethod,
    creditChoice,
    setCreditChoice,
    isFeedbackOnly: creditChoice !== Resolution.REQUIRE_CREDIT,
  };
}
