import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';
import { DeclarationSection } from '../../ui/DeclarationSection';
import { confirmClearFieldModal } from '../../ui/modals';
import type { Declarations } from '../declarations';

const sections = {
  allergies: {
    tickField: 'noAllergiesSelected',
    word: 'allergies',
    title: 'Allergies',
    placeholder: 'Add allergies (e.g. penicillin, lactose)',
    checkboxLabel: 'No allergies to declare',
  },
  conditions: {
    tickField: 'noConditionsSelected',
    word: 'medical conditions',
    title: 'Medical Conditions & Medication',
    placeholder: 'Add any medical conditions (e.g. diabetes, high blood pressure) and any current medication',
    checkboxLabel: 'No medical conditions or medication to declare',
  },
} as const;

interface ProfileDeclarationProps extends Pick<ViewProps, 'onLayout'> {
  field: keyof typeof sections;
  screen: 'create-profile' | 'edit-profile';
  values: Declarations;
  setValue: (field: keyof Declarations, value: string | boolean) => void;
  isReadOnly?: boolean;
  ref?: Ref<View>;
}

/** A patient's allergies or conditions. Declaring that there are none asks before it clears a text. */
export function ProfileDeclaration({ field, screen, values, setValue, ...section }: ProfileDeclarationProps) {
  const { tickField, word, ...texts } = sections[field];
  const text = values[field];
  const isChecked = values[tickField];

  function toggle() {
    if (isChecked || text === '') return setValue(tickField, !isChecked);
    confirmClearFieldModal(word, () => {
      setValue(field, '');
      setValue(tickField, true);
    });
  }

  return (
    <DeclarationSection
      {...texts}
      {...section}
      testIDPrefix={`${screen}-${field}`}
      toggleTestIDPrefix={`${screen}-no-${field}-cta`}
      value={text}
      isDisabled={isChecked}
      isChecked={isChecked}
      onChangeText={(typed) => setValue(field, typed)}
      onToggle={toggle}
    />
  );
}
