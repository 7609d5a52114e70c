/*
 * Lets a customer enter an ID number, or a passport number with a date of birth. The parent holds
 * the values and the errors; each keystroke is tidied here and goes up as a partial change. The
 * switch between the two kinds shows only while the number is empty, so a number typed for one
 * kind is not carried over to the other.
 */
import { formatDate, generateTestId } from 'kad-engine';
import { CustomText, Fonts, southAfricanIdDigits, type TextInputHandle, theme } from 'kad-ui-library';
import { type Ref, useRef } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { EIdType, ID_TYPE_LABEL_MAP } from '../constants';
import { FormField } from '../ui/FormField';
import type { FieldError, Identity } from './documents';

interface IdentityFieldsProps {
  ref?: Ref<TextInputHandle>;
  identity: Identity;
  /**
   * Holds only what changed. The parent has to merge it into `identity` and pass that back, or the
   * entry is lost.
   */
  onChange: (changes: Partial<Identity>) => void;
  errors: Record<'id' | 'dateOfBirth', FieldError>;
  isEditable?: boolean;
  testIDs: Record<'id' | 'dateOfBirth', string>;
}

/** The number of an ID or, at the customer's choice, of a passport. */
export function IdentityFields({ ref, identity, onChange, errors, isEditable, testIDs }: IdentityFieldsProps) {
  const { idType, id, dateOfBirth } = identity;
  // For an ID the date field is not mounted, so this is null and submitting the number moves the
  // focus nowhere.
  const date = useRef<TextInputHandle>(null);
  const hasPassport = idType === EIdType.PASSPORT;

  // Changes the kind alone: a date of birth typed earlier stays in the identity and is there again
  // after switching back.
  const switchType = () => {
    Keyboard.dismiss();
    onChange({ idType: hasPassport ? EIdType.SAID : EIdType.PASSPORT });
  };

  // The key on the number field makes React mount a new one when the kind changes, so nothing kept
  // inside the old field survives.
  return (
    <>
      <FormField
        key={idType}
        ref={ref}
        label={idType}
        value={id}
        onChange={(text) => onChange({ id: hasPassport ? text : southAfricanIdDigits(text) })}
        error={errors.id}
        isEditable={isEditable}
        hasLongMessages
        testID={testIDs.id}
        rightComponent={id ? null : <TypeSwitch title={ID_TYPE_LABEL_MAP[idType]} onPress={switchType} />}
        {...(hasPassport ? passportInput : idInput)}
        onSubmitEditing={() => date.current?.focus()}
      />
      {hasPassport && (
        <FormField
          ref={date}
          label="Date of Birth"
          placeholder="DD/MM/YYYY"
          value={dateOfBirth}
          onChange={(text) => onChange({ dateOfBirth: formatDate(text) })}
          error={errors.dateOfBirth}
          isEditable={isEditable}
          hasLongMessages
          keyboardType="numeric"
          maxLength={10}
          testID={testIDs.dateOfBirth}
        />
      )}
    </>
  );
}

const idInput = { keyboardType: 'numeric', returnKeyType: 'done' } as const;
/**
 * The "submit" behaviour keeps the field from blurring by itself, so the keyboard can stay up
 * while the focus moves on to the date of birth.
 */
const passportInput = {
  autoCapitalize: 'characters',
  autoCorrect: false,
  maxLength: 15,
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const;

/**
 * The text has no role of its own, because the button around it already carries the label.
 */
function TypeSwitch({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={generateTestId('toggle-id-type')}
      onPress={onPress}
      style={{ width: 92, height: '100%', paddingRight: 12, justifyContent: 'center' }}
    >
      <CustomText
        value={title}
        accessibilityRole="none"
        fontSize={12}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.brindleTeal}
        textAlign="center"
        numberOfLines={2}
      />
    </Pressable>
  );
}
