/*
 * Keeps the text of an address field, the suggestions for it and the one that was picked. Typing
 * goes through `getAddressPrediction`, which stores the text, asks `MapsApi` and shows the answer;
 * picking an address puts its description in the field and empties the list. Both record the text
 * in `latestText`, by which a late answer is recognised and dropped.
 */
import type { AddressPredictionDescription } from 'kad-contracts/maps';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { SearchAddress } from '../constants';
import { MapsApi } from './MapsApi';

const currentLocation: AddressPredictionDescription[] = [{ description: SearchAddress.CurrentLocation }];
const SHORTEST_SEARCH = 2;

export type AddressSearchProps = ReturnType<typeof useAddressSearch>;

/** Suggests addresses for typed text; with nothing better to offer, the customer's own position. */
export function useAddressSearch() {
  const [addressPredictionResults, setResults] = useState(currentLocation);
  const [textInputValue, setText] = useState('');
  const [selectedAddressPrediction, setSelected] = useState<AddressPredictionDescription | null>(null);
  // A ref, because a function that waits for its answer still sees the `textInputValue` of the
  // render that made it.
  const latestText = useRef('');

  const setTextInputValue = (text: string) => {
    latestText.current = text;
    setText(text);
    if (!text) setResults(currentLocation);
  };

  async function getAddressPrediction(text: string): Promise<void> {
    setTextInputValue(text);
    if (text.length < SHORTEST_SEARCH) {
      setResults(currentLocation);
      return;
    }
    const answer = await MapsApi.getAddressPrediction(text);
    // Answers overtake each other, and the customer may have chosen meanwhile.
    if (latestText.current !== text) return;
    const predictions = answer.result?.predictions;
    // An answer without a result ends like an empty list.
    setResults(predictions?.length ? predictions : currentLocation);
  }

  function onSelectedAddressPrediction(prediction: AddressPredictionDescription) {
    setSelected(prediction);
    if (prediction.description !== SearchAddress.CurrentLocation) {
      setTextInputValue(prediction.description);
      setResults([]);
    }
    Keyboard.dismiss();
  }

  return {
    addressPredictionResults,
    textInputValue,
    selectedAddressPrediction,
    getAddressPrediction,
    onSelectedAddressPrediction,
    setTextInputValue,
  };
}
