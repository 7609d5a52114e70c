import { render, screen } from '@testing-library/react-native';
import { theme } from 'kad-ui-library';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { ServiceOptionIndicator as Pill } from './ServiceOptionIndicator';
import { ShippingMethodIndicator as Badge } from './ShippingMethodIndicator';

const { brindleTeal: teal, brindleHyperGreen: green, skyDark: grey, white, black } = theme.colors;

const bike = { serviceOption: 'sixty-min-delivery' } as const;
const van = { serviceOption: 'one-day-delivery' } as const;
const timeslot = { startTime: '2026-03-03T06:00:00Z', displayName: 'Tuesday 8-9am', displayNameShort: ' Tue 8am ' };
const tuesday = { withTimeslot: true, timeslot: 'Tue 9-10 AM', deliverySlotWeekday: 'Tuesday' };
const noSlot = { withTimeslot: true, timeslot: 'NO TIMESLOT' };

const cases: [string, () => ReactElement, Record<string, string>][] = [
  ['a pill with a weekday', () => <Pill {...van} timeslot={timeslot} />, { Tuesday: green, '8-9am': green }],
  [
    'a pill in the header',
    () => <Pill {...van} timeslot={timeslot} variant="appHeader" />,
    { Tuesday: green, '8-9am': white },
  ],
  ['a pill on a card', () => <Pill {...bike} timeslot={timeslot} variant="card" />, { 'Tue 8am': teal }],
  [
    'a pill without times',
    () => <Pill {...bike} timeslot={{ displayName: 'Soon' }} variant="appHeader" />,
    { 'SLOTS FULL': grey },
  ],
  ['a selected one', () => <Pill {...bike} timeslot={{}} selected />, { 'SLOTS FULL': white }],
  [
    'a pill with its own text',
    () => <Pill {...bike} textOverride="today 8-9" colorOverride={grey} />,
    { 'today 8-9': grey },
  ],
  ['a digital pill', () => <Pill serviceOption="digital" timeslot={timeslot} selected />, { DIGITAL: black }],
  ['a badge with a weekday', () => <Badge {...bike} {...tuesday} />, { Tuesday: teal, '9-10 AM': teal }],
  ['one with it inline', () => <Badge {...bike} {...tuesday} showDeliverySlotWeekdayInline />, { 'Tue 9-10 AM': teal }],
  ['a badge without a slot', () => <Badge {...bike} {...noSlot} />, { 'NO TIMESLOT': grey }],
  ['one in the header', () => <Badge {...bike} {...noSlot} showDeliveryServiceOptions />, { 'NO TIMESLOT': white }],
  ['a one-day badge', () => <Badge {...van} withText customLeftText="60 MIN" active={false} />, { Hyper: grey }],
  [
    'a badge of an unknown option',
    () => <Badge serviceOption="one-day-collection" {...tuesday} />,
    { Groceries: teal },
  ],
];

test.each(cases)('the texts and colours of %s', async (_what, badge, expected) => {
  await render(badge());
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children, StyleSheet.flatten(props.style).color]);
  expect(Object.fromEntries(texts)).toEqual(expected);
});
