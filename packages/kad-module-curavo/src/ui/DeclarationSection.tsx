/*
 * Renders a titled text field above a checkbox row. It keeps no state: text and tick come in as
 * props, and edits and presses go out through callbacks. Any link between the two, such as
 * emptying the note on a tick, is therefore the parent's to make.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, RadioChecked, RadioUnchecked, TextInput, theme } from 'kad-ui-library';
import type { Ref } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import { FormSectionTitle } from './FormSectionTitle';
import { sectionStyles } from './sectionStyles';

interface DeclarationSectionProps {
  title: string;
  /**
   * Names both the section and the text field; the checkbox has a prefix of its own.
   */
  testIDPrefix: string;
  toggleTestIDPrefix: string;
  placeholder: string;
  value: string;
  /** The note cannot be edited, but the tick row works. */
  isDisabled: boolean;
  onChangeText: (text: string) => void;
  checkboxLabel: string;
  isChecked: boolean;
  /**
   * Carries no new value: the parent flips `isChecked` itself.
   */
  onToggle: () => void;
  /**
   * Together with `ref`, lets a parent find where the section stands on the page.
   */
  onLayout?: ViewProps['onLayout'];
  /**
   * Stronger than `isDisabled`: it locks the note and the tick, dims the tick row and hides it
   * from assistive technology.
   */
  isReadOnly?: boolean;
  ref?: Ref<View>;
}

/** A note, and a tick for declaring that there is nothing to note. */
export function DeclarationSection({
  title,
  testIDPrefix,
  toggleTestIDPrefix,
  placeholder,
  value,
  isDisabled,
  onChangeText,
  checkboxLabel,
  isChecked,
  onToggle,
  onLayout,
  isReadOnly = false,
  ref,
}: DeclarationSectionProps) {
  // The note is editable only if both flags are off. With `isDisabled` alone the tick still
  // answers, so a customer can take the declaration back.
  return (
    <View
      testID={`${testIDPrefix}-section`}
      ref={ref}
      onLayout={onLayout}
      style={[sectionStyles.section, styles.section, isReadOnly && styles.untouchable]}
    >
      <FormSectionTitle title={title} />
      <TextInput
        testID={generateTestId(testIDPrefix)}
        placeholder={placeholder}
        textInputValue={value}
        handleOnChange={onChangeText}
        isEditable={!isDisabled && !isReadOnly}
        multiline
        returnKeyType="default"
        width="100%"
        height={120}
        marginBottom={0}
        textAlign="left"
      />
      {/* The row is the checkbox: a second control inside it would swallow the presses on the tick. */}
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={checkboxLabel}
        aria-checked={isChecked}
        aria-hidden={isReadOnly}
        testID={generateTestId(toggleTestIDPrefix)}
        disabled={isReadOnly}
        onPress={onToggle}
      >
        <View style={[styles.tickRow, isReadOnly && styles.dimmed]}>
          {isChecked ? <RadioChecked color={theme.colors.curavoTeal} /> : <RadioUnchecked />}
          <CustomText value={checkboxLabel} style={[sectionStyles.heading, styles.label]} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * `untouchable` covers the whole section, so touches skip the field as well as the checkbox, while
 * `disabled` stops the checkbox's own press handling.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: 12 },
  untouchable: { pointerEvents: 'none' },
  tickRow: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  dimmed: { opacity: 0.5 },
  label: { flex: 1 },
});
