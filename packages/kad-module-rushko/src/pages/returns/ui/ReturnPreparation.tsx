/*
 * Shows fixed text: a confirmation, then two numbered steps for packing the return. It takes no
 * props and returns a fragment, so the parent decides the spacing between the pieces.
 */
import { CustomText, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { text } from './textStyles';

/** What the customer reads once a return is booked. */
export function ReturnPreparation() {
  return (
    <>
      <CustomText
        value="Your return request has been submitted. A Rushko driver will be on the way shortly."
        style={text.regular}
      />
      <CustomText value="To prepare your return for collection:" style={text.bold} />
      <Step number={1}>
        <ReturnInstructionsText />
      </Step>
      <Step number={2}>
        <Text style={text.bold}>Make sure all parts and accessories are included </Text>
        in the package.
      </Step>
    </>
  );
}

/**
 * Bare strings are allowed here because Step puts its children inside a Text. Rendered directly in
 * a View, this fragment would fail.
 */
const ReturnInstructionsText = () => (
  <>
    Please ensure items are returned to its <Text style={text.bold}>original packaging or in a box </Text>
    for ease of transport.
  </>
);

/**
 * The number is given by the caller and not counted, so adding or moving a step means renumbering
 * by hand. Children must be strings or Text, as they flow as one sentence.
 */
function Step({ number, children }: { number: number; children: ReactNode }) {
  return (
    <View style={styles.step}>
      <View style={styles.disc}>
        <CustomText value={number} style={styles.number} />
      </View>
      <Text style={[text.regular, styles.sentence]}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.colors.brindleDark,
  },
  number: { ...text.bold, fontSize: 12, color: theme.colors.white },
  sentence: { flex: 1, lineHeight: 18 },
});
