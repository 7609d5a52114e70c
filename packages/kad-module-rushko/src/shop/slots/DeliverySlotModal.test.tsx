import { fireEvent, render, screen } from '@testing-library/react-native';
import type { DeliverySlot } from 'kad-contracts/capacity';
import { inStore, stopClockAt } from 'kad-engine/testing';
import { type ComponentProps, useState } from 'react';
import { cartStoreState } from '../../customer/cart/slice';
import { deliveryState } from '../../store';
import { createDeliveryStore } from '../../testing';
import { DeliverySlotModal } from './DeliverySlotModal';

const slotAt = (day: number, hour: number) => ({
  start: `2026-03-0${day}T${hour}:00:00+02:00`,
  end: `2026-03-0${day}T${hour + 1}:00:00+02:00`,
});
const slots = [slotAt(2, 10), slotAt(2, 11), slotAt(3, 14), slotAt(3, 15)];

function Chooser(props: Partial<ComponentProps<typeof DeliverySlotModal>>) {
  const [choice, setChoice] = useState<{ slot: DeliverySlot; isNow: boolean }>();
  return (
    <DeliverySlotModal
      visible
      deliverySlots={{ allowASAPDelivery: true, slots }}
      selectedDeliverySlot={choice?.slot}
      immediateDeliveryIsSelected={choice?.isNow}
      onDeliverySlotSelected={(slot) => setChoice({ slot, isNow: false })}
      onImmediateDeliverySelected={(slot) => setChoice({ slot, isNow: true })}
      onCloseButtonPress={() => {}}
      {...props}
    />
  );
}

async function open(props: ComponentProps<typeof Chooser>) {
  stopClockAt('2026-03-02T10:00:00+02:00');
  await render(<Chooser {...props} />, { wrapper: inStore(createDeliveryStore({ cartStoreState })) });
}

async function choose(label: string) {
  await fireEvent.press(screen.getByLabelText(label));
  await fireEvent.press(screen.getByTestId('confirm-timeslot-button'));
}

test('each day is named once', async () => {
  await open({ serviceOption: 'sixty-min-delivery' });
  const texts = screen
    .getAllByText(/Today|Now|Mar|\d[ap]m/, { includeHiddenElements: true })
    .map(({ props }) => props.children);
  expect(texts).toEqual(['Today', 'Now', '11-12pm', 'Tue, 3 Mar', '2-3pm', '3-4pm']);
});

test.each([
  ['sixty-min-delivery', 'Today, Now', 'sixtyMinCart', slots[0], true],
  ['sixty-min-delivery', 'Tue, 3 Mar, 3-4pm', 'sixtyMinCart', slots[3], false],
  ['one-day-delivery', 'Today, 10-11am', 'oneDayCart', slots[0], false],
] as const)(
  '%s keeps "%s" in its cart',
  async (serviceOption, label, cart, selectedSlot, immediateDeliverySelected) => {
    await open({ serviceOption });
    await choose(label);
    expect(deliveryState().cart[cart].deliverySlot).toEqual({ selectedSlot, immediateDeliverySelected });
  },
);

test("a placed order's new slot goes to the caller, not into the basket", async () => {
  const onConfirmButtonPress = jest.fn();
  await open({ serviceOption: 'sixty-min-delivery', onConfirmButtonPress });
  await choose('Today, 11-12pm');
  expect(onConfirmButtonPress).toHaveBeenCalledWith(slots[1]);
  expect(deliveryState().cart.sixtyMinCart.deliverySlot).toEqual({});
});

test('a slot that has left the list cannot be confirmed', async () => {
  const onConfirmButtonPress = jest.fn();
  await open({ serviceOption: 'one-day-delivery', selectedDeliverySlot: slotAt(1, 10), onConfirmButtonPress });
  await fireEvent.press(screen.getByTestId('confirm-timeslot-button'));
  expect(onConfirmButtonPress).not.toHaveBeenCalled();
});
