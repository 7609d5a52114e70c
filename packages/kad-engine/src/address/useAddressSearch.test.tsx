/*
 * Runs the address search against a faked autocomplete service whose answers the test releases by
 * hand, so that it can choose their order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createTestStore, playServices } from '../testing';
import { useAddressSearch } from './useAddressSearch';

test('suggestions belong to the latest text, and typed text cannot change the question', async () => {
  createTestStore();
  // Holds the resolver of each request under the `input` that its address decodes to. Unencoded,
  // `Long&key=x` would be filed under `Long`, and the answer below would find no resolver.
  const answers = new Map<string, (answer: { data: unknown }) => void>();
  const services = playServices({
    '/autocomplete/': ({ url }) =>
      new Promise((resolve) => answers.set(new URL(url).searchParams.get('input') ?? '', resolve)),
  });
  const { result } = renderHook(useAddressSearch);
  const descriptions = () => result.current.addressPredictionResults.map(({ description }) => description);
  const answer = (text: string) =>
    act(async () =>
      answers.get(text)?.({ data: { predictions: [{ description: `${text} Street`, place_id: text }] } }),
    );

  expect(descriptions()).toEqual(['Use my current location']);
  await act(async () => {
    result.current.getAddressPrediction('Lo');
    result.current.getAddressPrediction('Long&key=x');
  });
  // The later question is answered first; the answer for `Lo` then arrives late and must leave the
  // list alone.
  await answer('Long&key=x');
  await answer('Lo');
  expect(descriptions()).toEqual(['Long&key=x Street']);
  expect(services.callsTo('/autocomplete/')).toHaveLength(2);

  await act(async () => result.current.onSelectedAddressPrediction({ description: 'Long Street', place_id: '1' }));
  expect([result.current.textInputValue, descriptions()]).toEqual(['Long Street', []]);
  act(() => result.current.setTextInputValue(''));
  expect(descriptions()).toEqual(['Use my current location']);
});
