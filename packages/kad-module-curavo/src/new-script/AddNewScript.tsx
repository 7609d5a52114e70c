/*
 * Lays out the form for a new script: patient, script and notes in a scrolling body, with a submit
 * button fixed below. `useAddNewScriptForm` owns the state and hands each section its props. Notes
 * and footer connect to the form through `control`. The footer combines the form's values with
 * what was chosen outside the form to work out which step is still needed.
 */
import { ScreenHeaderBar, theme } from 'kad-ui-library';
import { type Control, useController, useWatch } from 'react-hook-form';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { AddNewScriptAction } from '../constants';
import { DeclarationSection } from '../ui/DeclarationSection';
import { PharmacyDivider } from '../ui/PharmacyDivider';
import { PharmacyFooterButtons } from '../ui/PharmacyFooterButtons';
import {
  type AddNewScriptValues,
  addNewScriptDefaultValues,
  ctaTitleMap,
  getAddNewScriptNextRequiredAction,
  type ScriptDraft,
} from './addNewScriptRules';
import { PatientSection } from './PatientSection';
import { ScriptSection } from './ScriptSection';
import { useAddNewScriptForm } from './useAddNewScriptForm';

export function AddNewScript() {
  const { navigation, control, chosen, patientSection, scriptSection, onSubmitScript } = useAddNewScriptForm();
  return (
    <View style={styles.page}>
      <ScreenHeaderBar
        navigation={navigation}
        variant="light"
        title="Add New Script"
        fontSize={28}
        useSafeAreaInset
        noBottomMargin
      />
      <KeyboardAvoidingView behavior="height" style={styles.body}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <PatientSection {...patientSection} />
          <PharmacyDivider height={8} />
          <ScriptSection {...scriptSection} />
          <PharmacyDivider height={8} />
          <NotesSection control={control} />
        </ScrollView>
      </KeyboardAvoidingView>
      <Footer control={control} chosen={chosen} onSubmit={onSubmitScript} />
    </View>
  );
}

/**
 * Two form fields work as one declaration: either a note, or a tick that there is nothing to
 * declare. While the tick is set, the text is disabled.
 */
function NotesSection({ control }: { control: Control<AddNewScriptValues> }) {
  const { field: notes } = useController({ control, name: 'currentMedicationAndNotes' });
  const { field: hasNone } = useController({ control, name: 'noCurrentMedicationAndNotes' });

  function toggle() {
    // Ticking the box empties the note, so a script can't carry a note and a claim to have none.
    // Unticking leaves the note empty; the old text doesn't return.
    if (!hasNone.value) notes.onChange('');
    hasNone.onChange(!hasNone.value);
  }

  return (
    <DeclarationSection
      title="Current Medication & Notes"
      testIDPrefix="current-medication-and-notes"
      toggleTestIDPrefix="no-other-medication-or-notes"
      placeholder="Leave a note for the pharmacist about any medication the patient is taking or any relevant health information."
      value={notes.value}
      onChangeText={notes.onChange}
      isDisabled={hasNone.value}
      checkboxLabel="No other medication or notes to declare"
      isChecked={hasNone.value}
      onToggle={toggle}
    />
  );
}

interface FooterProps {
  control: Control<AddNewScriptValues>;
  /**
   * The parts of the draft that are not form fields, so `control` cannot supply them.
   */
  chosen: Omit<ScriptDraft, keyof AddNewScriptValues>;
  onSubmit: () => void;
}

/** Until everything is there, the button is disabled and names the next step. */
function Footer({ control, chosen, onSubmit }: FooterProps) {
  // Subscribing here, not in `AddNewScript`, limits the redraw after each keystroke to the footer.
  const values = useWatch({ control });
  // Later spreads win: defaults fill in fields that the watched values lack, and `chosen` adds the
  // rest. The resulting action picks the title, and only `SubmitScript` enables the button.
  const action = getAddNewScriptNextRequiredAction({ ...addNewScriptDefaultValues, ...values, ...chosen });
  return (
    <PharmacyFooterButtons
      addShadow
      primaryButton={{
        testID: 'add-script-main-cta',
        title: ctaTitleMap[action],
        disabled: action !== AddNewScriptAction.SubmitScript,
        // The wrapper keeps the press event from reaching `onSubmit`, which takes no arguments.
        onPress: () => onSubmit(),
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  body: { flex: 1, marginTop: 8 },
});
