import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { addBreadcrumb } from '.';

/** React's internal node for the touched element. */
interface DrawnElement {
  memoizedProps?: { testID?: unknown };
  return?: DrawnElement | null;
}

/** Leaves a trace of what the customer touched: its test id, never its text. */
export function TouchBoundary({ children }: { children: ReactNode }) {
  return (
    <View style={styles.boundary} onTouchEndCapture={leaveTrace}>
      {children}
    </View>
  );
}

function leaveTrace(event: GestureResponderEvent) {
  let element = (event as { _targetInst?: DrawnElement | null })._targetInst;
  while (element && typeof element.memoizedProps?.testID !== 'string') element = element.return;
  const testID = element?.memoizedProps?.testID;
  if (testID) addBreadcrumb('Touched', 'touch', { testID });
}

const styles = StyleSheet.create({ boundary: { flex: 1 } });
