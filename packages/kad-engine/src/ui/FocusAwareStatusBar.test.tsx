import { screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { goTo, openTestApp } from '../overlays/testApp';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

test.each([
  ['a page', ['Help'], 'dark-content'],
  ['a card', ['Slot'], 'light-content'],
  ['a page that was opened from a card', ['Slot', 'Help'], 'light-content'],
  ['a modal page that fills the screen', ['Picture'], 'dark-content'],
])('the clock of an iPhone can be read over %s', async (_page, route, barStyle) => {
  const component = () => <FocusAwareStatusBar barStyle="dark-content" />;
  await openTestApp({
    pages: {
      Help: { component },
      Slot: { component, options: { presentation: 'modal' } },
      Picture: { component, options: { presentation: 'fullScreenModal' } },
    },
  });
  for (const name of route) await goTo(name);
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe(barStyle);
});
