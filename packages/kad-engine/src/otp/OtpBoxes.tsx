/*
 * Draws the PIN entry as a row of boxes over a single text field. Typed text goes through the
 * digit filter to the owner, comes back as `code`, and is then spread over the boxes one character
 * each. Only the focus is kept here; code and error belong to the owner, so a refused code
 * disappears when the owner empties it.
 */
import { CustomText, focusRing, theme } from 'kad-ui-library';
import { type RefObject, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { generateTestId } from '../core/testIds';

interface OtpBoxesProps {
  /**
   * Points at the real field, so the owner can focus or blur it.
   */
  ref: RefObject<TextInput | null>;
  code: string;
  length: number;
  /**
   * Empty means no error. Any other text turns all borders to the error colour, hides the focus
   * ring and becomes the field's spoken label.
   */
  errorMessage: string;
  errorTestID?: string;
  autoFocus: boolean;
  /**
   * Gets the whole text after each change, digits only, not just the last key.
   */
  onChange: (text: string) => void;
  onPress: () => void;
}

/** One field takes presses and the whole code, so that pasting and the keyboard's offer work; the boxes only show it. */
export function OtpBoxes(props: OtpBoxesProps) {
  const { ref, code, length, errorMessage, errorTestID, autoFocus, onChange, onPress } = props;
  // Starts as `autoFocus` so that the first render already marks a box. With '12' of 4, ring and
  // caret are in the third box; with all 4 typed, the ring stays on the last box and the caret
  // goes.
  const [isFocused, setIsFocused] = useState(autoFocus);
  return (
    <View style={styles.entry}>
      <TextInput
        ref={ref}
        value={code}
        // A computer's keyboard also has letters.
        onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
        onPressIn={onPress}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        maxLength={length}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        testID={generateTestId('otp-boxone-txtbx')}
        accessibilityLabel={errorMessage || 'One Time Pin'}
        style={styles.field}
      />
      <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants" style={styles.boxes}>
        {Array.from({ length }, (_, index) => (
          <View
            key={index}
            style={[
              styles.box,
              { borderColor: errorMessage !== '' ? theme.colors.errorBase : theme.colors.greyLight },
              isFocused && index === Math.min(code.length, length - 1) && !errorMessage && styles.focused,
            ]}
          >
            {isFocused && index === code.length ? <View style={styles.caret} /> : null}
            <CustomText value={code[index]} fontSize={15} fontColor={theme.colors.greyLight} />
          </View>
        ))}
      </View>
      {errorMessage ? (
        <View style={styles.error}>
          <CustomText
            value={errorMessage}
            testID={errorTestID}
            fontSize={14}
            fontColor={theme.colors.errorBase}
            textAlign="center"
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The boxes cover the field with a white ground, so they must let presses through to it. The error
 * hangs at 54, below the 50 high entry and inside its bottom margin of 48, so a one-line message
 * does not push the rest down.
 */
const styles = StyleSheet.create({
  entry: { width: '100%', height: 50, marginBottom: 48 },
  field: { width: '100%', height: '100%', color: 'transparent' },
  boxes: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: theme.colors.white,
  },
  box: { width: 60, height: 49, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 15 },
  focused: { ...focusRing, outlineOffset: -1 },
  caret: { width: 2, height: 20, backgroundColor: theme.colors.brindleTeal },
  error: { position: 'absolute', top: 54, left: -24, right: -24 },
});
