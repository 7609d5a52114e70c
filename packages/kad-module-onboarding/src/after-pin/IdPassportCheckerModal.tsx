/*
 * Asks for an ID or passport number and hands it to `save` from useMissingIdentity. The identity
 * is the one piece of state held here; errors and validity are worked out from it on every render.
 * Once `hasFailed` is set, the main button reads "Help Me" and stays enabled, and the same `save`
 * then raises a ticket instead of looking the number up. Editing the number or pressing Re-Enter
 * calls `startOver`, which brings back the normal form.
 */
import { ask } from 'kad-engine';
import type { TextInputHandle } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { EIdType } from '../constants';
import { type Identity, identityErrors } from '../identity/documents';
import { IdentityFields } from '../identity/IdentityFields';
import { MainButton, WhiteButton } from '../ui/formButtons';
import { TextLink } from '../ui/TextLink';
import { GatePage } from './GatePage';
import { useMissingIdentity } from './useMissingIdentity';

/** Customers who came from the former system without an ID number give it here. */
export function IdPassportCheckerModal() {
  const [identity, setIdentity] = useState<Identity>({ idType: EIdType.SAID, id: '', dateOfBirth: '' });
  const { save, hasFailed, startOver } = useMissingIdentity();
  const field = useRef<TextInputHandle>(null);
  const { idType } = identity;
  const errors = identityErrors(identity);
  const isValid = isComplete(identity);

  const change = (changes: Partial<Identity>) => {
    const changed = { ...identity, ...changes };
    setIdentity(changed);
    // Only a new number clears the failure, because the failure was about the number; a change of
    // the date of birth alone leaves it standing.
    if (changes.id !== undefined) startOver();
    // `isValid` still belongs to the identity before this change, so the keyboard closes only on
    // the edit that clears the last error, not on later edits of a complete form.
    if (isComplete(changed) && !isValid) Keyboard.dismiss();
  };

  // The rejected number stays in `identity`, so the customer corrects it rather than starting from
  // an empty field.
  const reenter = () => {
    startOver();
    field.current?.focus();
  };

  const explainDate = () =>
    ask({
      title: 'Why do you need my Date of Birth?',
      message:
        'We use your date of birth to automatically and securely sign you up to Kudo Savings, unlocking deals and other VIP benefits uniquely tailored to you.',
      primary: ['Got It'],
    });

  return (
    <GatePage
      title="Never miss a deal!"
      text="Access to Kudo Savings is seamless with our new app. Simply enter your ID number to unlock your personalised deals!"
      buttons={
        <>
          {hasFailed && <WhiteButton title={`Re-Enter My ${idType}`} onPress={reenter} />}
          <MainButton
            title={hasFailed ? 'Help Me' : 'Continue'}
            onPress={() => save(identity)}
            disabled={!hasFailed && !isValid}
            testID="primary-cta-button"
          />
        </>
      }
    >
      <IdentityFields
        ref={field}
        identity={identity}
        onChange={change}
        errors={hasFailed ? { ...errors, id: notVerified(idType) } : errors}
        testIDs={{ id: 'enter-id-passport-number', dateOfBirth: 'enter-dob-id-passport-number' }}
      />
      {idType === EIdType.PASSPORT && (
        <TextLink
          title="Why do you need my Date of Birth?"
          onPress={explainDate}
          testID="Why-do-you-need-my-Date-of-Birth"
        />
      )}
    </GatePage>
  );
}

/**
 * Only null counts as no error; an empty text or undefined in any field would keep the form
 * incomplete.
 */
const isComplete = (identity: Identity) => Object.values(identityErrors(identity)).every((error) => error === null);

const notVerified = (idType: EIdType) =>
  `We’re unable to verify your ${idType}, please ensure you have entered it correctly.`;
