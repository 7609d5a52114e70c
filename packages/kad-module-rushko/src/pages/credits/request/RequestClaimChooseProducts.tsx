/*
 * Lets the customer tick delivered products and takes them to the page that asks for the reasons.
 * The ticks live in ProductChoice until Continue merges them into the request items in the store.
 * Crediting a damaged item goes its own way and needs no tick.
 */
import type { OrderItem } from 'kad-contracts/orders';
import { safePush, useSendOnce } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useState } from 'react';
import { deliveryActions, deliveryState } from '../../../store';
import { withChosenItems } from '../rules/claimableItems';
import type { ClaimedOrderGroup } from '../slice';
import { LightPage } from '../ui/LightPage';
import { DeliveredProducts } from './DeliveredProducts';
import { creditDamagedItem } from './damagedItem';
import { cancelClaim, useClaim } from './useClaim';

export function RequestClaimChooseProducts() {
  const claim = useClaim();
  // A new request may return to this very page, and starts without ticks.
  return claim && <ProductChoice key={claim.startedAt} claim={claim} />;
}

function ProductChoice({ claim }: { claim: ClaimedOrderGroup }) {
  const [ticked, setTicked] = useState<OrderItem[]>([]);
  const { send: onCreditDamagedItem } = useSendOnce(creditDamagedItem);
  // Worked out on every render, so an item credited after it was ticked drops out by itself. If it
  // was the only one, Continue is disabled again.
  const selection = ticked.filter(({ id }) => !isCredited(claim, id));

  function proceed() {
    // Read at the moment of the press, so the merge starts from the items the store holds now. The
    // merged list must be stored before the next page opens, since that page is given only an
    // index.
    const held = deliveryState().creditRequest.creditRequestItems;
    const { items, firstOpenIndex } = withChosenItems(held, selection);
    deliveryActions().creditRequest.updateCreditRequestItems(items);
    safePush('kad-module-rushko-RequestClaimTellUsMore', { creditRequestItemIndex: firstOpenIndex });
  }

  return (
    <LightPage
      heading="choose products"
      footer={
        <>
          <Button variant="primary" title="Continue" disabled={!selection.length} onPress={proceed} />
          <Button variant="secondary" negative title="Cancel" onPress={() => cancelClaim(claim)} />
        </>
      }
    >
      <DeliveredProducts
        claim={claim}
        toggleOrderItem={(item) => setTicked((items) => toggled(items, item))}
        onCreditDamagedItem={onCreditDamagedItem}
      />
    </LightPage>
  );
}

/**
 * Compares ids, because the same item may come back as another object. It returns a new array,
 * which React needs to notice the change: toggling B in A, B leaves A, and toggling it again
 * appends B.
 */
const toggled = (items: OrderItem[], item: OrderItem) =>
  items.some(({ id }) => id === item.id) ? items.filter(({ id }) => id !== item.id) : [...items, item];

/** A part of the request may have gone through since the item was ticked. */
const isCredited = ({ orderGroup }: ClaimedOrderGroup, itemId: string) =>
  orderGroup.orders?.some(({ orderItems }) => orderItems?.some(({ id, refunded }) => id === itemId && refunded));
