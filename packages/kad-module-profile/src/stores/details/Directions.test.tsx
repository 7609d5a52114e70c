import { render, screen } from '@testing-library/react-native';
import { createTestStore, inStore } from 'kad-engine/testing';
import { Directions } from './Directions';

test('nobody is sent to a store whose place the directory does not tell', () => {
  const store = { identifier: '5101', name: 'Brindle Outdoor Woodstock', brand: 'BRINDLE_OUTDOOR' };
  render(<Directions store={store} />, { wrapper: inStore(createTestStore()) });
  expect(screen.getByRole('button', { name: 'Directions' })).toBeDisabled();
});
