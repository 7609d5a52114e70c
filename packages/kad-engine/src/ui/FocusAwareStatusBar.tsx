import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** Screens stay mounted under others and beside other tabs: only the one in front sets the status bar. */
export const FocusAwareStatusBar = (props: StatusBarProps) => useIsFocused() && <StatusBar {...props} />;
