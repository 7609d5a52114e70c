import { useSendOnce } from 'kad-engine';
import { useId } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { AddNewScriptAction, MAX_NEW_SCRIPT_DOCUMENTS, Relationship } from '../constants';
import { usePharmacyMediaPicker } from '../documents/usePharmacyMediaPicker';
import { withPharmacyLoader } from '../handleApiCall';
import { navigateToCuravoHome } from '../home/navigateToCuravoHome';
import { confirmExitAddScript } from '../ui/modals';
import { useLeaveGuard } from '../ui/useLeaveGuard';
import {
  type AddNewScriptValues,
  addNewScriptDefaultValues,
  areNotesDone,
  getAddNewScriptNextRequiredAction,
  hasEScript,
} from './addNewScriptRules';
import { submitScript } from './submitScript';
import { useScriptPatient } from './useScriptPatient';

const hasEntries = (values: AddNewScriptValues) => hasEScript(values) || areNotesDone(values);

/** It does not watch the notes, so that a keystroke renders only the components that do. */
export function useAddNewScriptForm() {
  const form = useId();
  const { control, getValues, setValue } = useForm({ defaultValues: addNewScriptDefaultValues });
  const patientConsent = useWatch({ control, name: 'patientConsent' });
  const allowGenerics = useWatch({ control, name: 'allowGenerics' });
  const eScriptReference = useWatch({ control, name: 'eScriptReference' });
  const isAnythingEntered = useWatch({ control, compute: hasEntries });

  const setPatientConsent = (isGiven: boolean) => setValue('patientConsent', isGiven);
  const { selectorProps, myCuravoProfiles } = useScriptPatient(() => setPatientConsent(false));
  const { selectedPatient } = selectorProps;
  const filePickerProps = usePharmacyMediaPicker(MAX_NEW_SCRIPT_DOCUMENTS, true);
  const chosen = { selectedPatient, pickedScriptDocuments: filePickerProps.pickedFilesAndPhotos };

  const hasUnsavedChanges = isAnythingEntered || Boolean(selectedPatient) || chosen.pickedScriptDocuments.length > 0;
  const { navigation, markAsSaved } = useLeaveGuard(hasUnsavedChanges, confirmExitAddScript, navigateToCuravoHome);

  function setEScriptReference(text: string) {
    filePickerProps.discardAllFiles();
    setValue('eScriptReference', text);
  }

  const { send: onSubmitScript } = useSendOnce(async () => {
    const draft = { ...getValues(), ...chosen };
    if (getAddNewScriptNextRequiredAction(draft) !== AddNewScriptAction.SubmitScript) return false;
    Keyboard.dismiss();
    if (!(await withPharmacyLoader('curavoStandard', () => submitScript(draft, form)))) return false;
    markAsSaved();
    navigateToCuravoHome();
    return true;
  });

  const isSomeoneElse = selectedPatient?.relationship === Relationship.Other;
  return {
    navigation,
    control,
    chosen,
    onSubmitScript,
    patientSection: {
      myCuravoProfiles,
      selectorProps,
      patientConsentProps: isSomeoneElse ? { patientConsent, setPatientConsent } : undefined,
    },
    scriptSection: {
      filePickerProps,
      eScriptProps: { eScript: eScriptReference, setEscript: setEScriptReference },
      allowGenericsProps: { allowGenerics, setAllowGenerics: (isOn: boolean) => setValue('allowGenerics', isOn) },
    },
  };
}
