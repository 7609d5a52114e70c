import type { UserProfile } from 'kad-engine';
import { isEmailAddress } from 'kad-engine/text';
import { parsePhoneNumber, validatePhoneNumber } from 'kad-ui-library';
import * as v from 'valibot';
import { cleanName } from '../updateUserProfile';

const required = v.pipe(v.string(), v.nonEmpty('This field is required'));
const name = v.pipe(v.string(), v.transform(cleanName), required);

export const userProfileSchema = v.pipe(
  v.object({
    firstName: name,
    lastName: name,
    /** Without the calling code. */
    mobileNumber: required,
    callingCode: required,
    countryCode: required,
    email: v.pipe(required, v.check(isEmailAddress, 'Please double-check your email address and try again')),
  }),
  v.forward(
    v.rawCheck(({ dataset, addIssue }) => {
      const verdict = !dataset.typed || validatePhoneNumber(dataset.value.mobileNumber, dataset.value.countryCode);
      if (verdict !== true) addIssue({ message: verdict });
    }),
    ['mobileNumber'],
  ),
);

export type DetailsForm = v.InferInput<typeof userProfileSchema>;

/** The first message of each field that is not valid. */
export function errorsOf(form: DetailsForm): Partial<Record<keyof DetailsForm, string>> {
  const { issues = [] } = v.safeParse(userProfileSchema, form);
  return Object.fromEntries([...issues].reverse().map((issue) => [v.getDotPath(issue), issue.message]));
}

export function startingValues({ firstName, lastName, mobileNumber, email }: UserProfile): DetailsForm {
  const phone = parsePhoneNumber(mobileNumber ?? '');
  return {
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    mobileNumber: phone?.nationalNumber ?? '',
    callingCode: `+${phone?.countryCallingCode ?? 27}`,
    countryCode: phone?.country ?? 'ZA',
    email: email ?? '',
  };
}
