import { theme } from 'kad-ui-library';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StyledDivider } from '../../../ui/dividers';
import { MIN_STEP_HEIGHT } from './StepRow';

interface TrackingSheetBodyProps {
  slot: ReactNode;
  times: ReactNode;
  currentStep: number;
  children: ReactNode;
}

/** The inside of both tracking sheets: slot and times in a row, the steps scrolling under it. */
export function TrackingSheetBody({ slot, times, currentStep, children }: TrackingSheetBodyProps) {
  const list = useRef<ScrollView>(null);
  // On a small phone the current step and its button would lie below the fold.
  const showCurrentStep = () =>
    list.current?.scrollTo({ y: Math.max(0, currentStep - 1) * MIN_STEP_HEIGHT, animated: false });
  return (
    <>
      <StyledDivider />
      <View style={styles.row}>
        <View>{slot}</View>
        <View style={styles.times}>{times}</View>
      </View>
      <ScrollView
        ref={list}
        onContentSizeChange={showCurrentStep}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.steps}
      >
        {children}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: theme.margin, paddingVertical: 12 },
  times: { flex: 1, minHeight: 42, alignItems: 'flex-end', justifyContent: 'center' },
  steps: { paddingBottom: theme.margin },
});
