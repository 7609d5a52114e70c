import { useSendOnce, useStoreState, withLoader } from 'kad-engine';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { currentSession } from '../../session';
import { type Submission, submitDetails } from './checks';
import { type DetailsForm, errorsOf, startingValues } from './userProfileSchema';

const numberOf = ({ callingCode, mobileNumber }: DetailsForm) => callingCode + mobileNumber;

/**
 * What counts as changed is always measured against the stored profile, never against an earlier press: otherwise a
 * number whose PIN was never entered would go out with the next change of a name.
 */
export function useEditDetails() {
  const stored = startingValues(useStoreState(({ auth }) => auth.userProfile));
  // A refresh of the profile leaves alone what the customer has typed.
  const { control, setValue, reset } = useForm({ values: stored, resetOptions: { keepDirtyValues: true } });
  const values = { ...stored, ...useWatch({ control }) };
  const errors = errorsOf(values);

  const isValid = Object.keys(errors).length === 0;
  const isNumberNew = numberOf(values) !== numberOf(stored);
  const isEmailNew = values.email !== stored.email;
  const isNameNew = values.firstName !== stored.firstName || values.lastName !== stored.lastName;

  const { send } = useSendOnce(({ retry }, submission: Submission) =>
    withLoader(() => submitDetails(submission, retry)),
  );

  function submit() {
    if (!isValid) return;
    Keyboard.dismiss();
    const { firstName, lastName, email } = values;
    send({
      details: { firstName, lastName, mobileNumber: numberOf(values), email },
      isNumberNew,
      isEmailNew,
      onUpdated: () => reset(startingValues(currentSession().profile), { keepDirtyValues: false }),
    });
  }

  const change = (field: keyof DetailsForm, text: string) => setValue(field, text, { shouldDirty: true });

  return { values, errors, change, submit, canSubmit: isValid && (isNumberNew || isEmailNew || isNameNew) };
}
