/*
 * Renders the navigator's header for different ways of reaching a screen, and checks the visible
 * text, the arrow's label and that a press goes back once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

const goBack = jest.fn();
/**
 * The routes are bare strings because the header only counts them.
 */
const stack = (...routes: string[]) => ({ goBack, getState: () => ({ routes }) });

test.each<[string, Partial<ScreenHeaderProps>, string, string | undefined]>([
  ['the first screen', { navigation: stack('Home') }, 'Slots', undefined],
  ['the second screen', { back: { title: 'My Shop' } }, 'My Shop', 'Back to My Shop'],
  [
    'after a screen without a title',
    { back: { title: 'Kad-module-rushko-Home' } },
    'Back',
    'Back to Kad-module-rushko-Home',
  ],
  ['with a title of its own', { back: null }, 'Slots', 'Back'],
  ['with an empty way back', { back: { title: '' } }, '', 'Back'],
  ['without a readable stack', { navigation: { goBack } }, 'Slots', 'Back'],
])('%s', (_, props, text, arrow) => {
  // The case's props come last, so they replace the default two-screen stack or options.
  render(<ScreenHeader navigation={stack('Home', 'Slots')} options={{ title: 'Slots' }} {...props} />);
  // Of the way back a screen reader hears from the arrow alone.
  screen.getByText(text, { includeHiddenElements: true });
  // A query rather than a get, since the first screen has no arrow.
  const back = screen.queryByRole('button');
  expect(back?.props.accessibilityLabel).toBe(arrow);
  if (back) fireEvent.press(back);
  expect(goBack).toHaveBeenCalledTimes(arrow ? 1 : 0);
  // The mock is shared by all cases; without clearing, its calls would add up.
  goBack.mockClear();
});
