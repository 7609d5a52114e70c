import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { goBackOrHome } from '../../navigation/resets';

/** A covered screen waits until it is in front again: going back would close the page that lies on it. */
export function useLeaveWhen(isOver: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    // The change that ends this screen may have opened the next one since this render, so the navigator is asked too.
    if (isOver && isFocused && navigation.isFocused()) goBackOrHome(navigation);
  }, [isOver, isFocused, navigation]);
}
