import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { Platform, StatusBar, type StatusBarProps } from 'react-native';
import { isCardInFront, subscribeToRoute } from '../navigation/currentRoute';

/** Screens stay mounted under others and beside other tabs: only the one in front sets the status bar. */
export function FocusAwareStatusBar({ barStyle, ...props }: StatusBarProps) {
  const isFocused = useIsFocused();
  // An iPhone is black above a card, whatever the card's colour.
  const isOnBlack = useSyncExternalStore(subscribeToRoute, isCardInFront) && Platform.OS === 'ios';
  return isFocused && <StatusBar {...props} barStyle={isOnBlack ? 'light-content' : barStyle} />;
}
