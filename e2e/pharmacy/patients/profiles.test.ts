/*
 * Drives the pharmacy profile screens from end to end: creating one's own profile, changing it,
 * removing a blocked one and adding a child. The customer acts on the screens while the backend is
 * told which calls to fail or which answers to lose. Such faults are set up before the press that
 * sets off the call. What was stored or sent is then read from the backend itself, so a screen
 * that merely announces success is not enough to pass.
 */
import assert from 'node:assert/strict';
import { journey } from '../../journey';
import { NALEDI, REGULAR, WITH_EMPTY_ACCOUNT } from '../../steps/people';
import { accountOf } from '../scripts/steps';
import { CHILD_ID_NUMBER, CORRECTED_ID_NUMBER, describesAChild, opensProfiles, PHOTO, pdfNamed, picks } from './steps';

const NO_CONDITIONS = 'No medical conditions or medication to declare';

journey('an in-store profile is found and linked without its medical aid', async ({ customer, backend }) => {
  await opensProfiles(customer, WITH_EMPTY_ACCOUNT);
  await customer.presses('Create Curavo Profile');
  await customer.presses('Create my Curavo Profile');
  await customer.sees('Do You Have A Medical Aid?', { disabled: true });
  await customer.presses('Yes');
  await customer.types('medical aid number', '900100200');
  // The single failure is used up by the first Next. The second Next succeeds without the number
  // being typed again, so the form has to survive the error message.
  await backend.fails('/autolink-query', { times: 1 });
  await customer.presses('Next');
  await customer.reads("We couldn't look up your Curavo profile");
  await customer.presses('Got It');
  await customer.presses('Next');
  await customer.reads('Curavo profile found!');
  await customer.presses('Got It');

  // Nobody typed Sulphur, so it can only have come from the profile that was found.
  await customer.sees('Add allergies', { value: 'Sulphur' });
  await customer.presses('Remove medical aid details');
  await customer.presses('Remove');
  await customer.presses('Complete medical conditions');
  await customer.presses(NO_CONDITIONS);
  await customer.presses('Confirm Profile');
  await customer.reads('Your curavo profile has been created');

  const { patients } = await accountOf(backend, WITH_EMPTY_ACCOUNT);
  // The strict deepEqual pins the number of patients as well as their fields: exactly one, with
  // medicalAid undefined after the removal. Allergies stay as found, while the declaration leaves
  // conditions empty and sets noConditions to true.
  assert.deepEqual(
    patients.map((each) => [each.relationship, each.medicalAid, each.allergiesAndConditions]),
    [['self', undefined, { allergies: 'Sulphur', conditions: '', noAllergies: false, noConditions: true }]],
  );
});

journey('an unknown customer types their profile; a lost answer makes no second one', async ({ customer, backend }) => {
  await opensProfiles(customer, WITH_EMPTY_ACCOUNT);
  await customer.presses('Skip For Now');
  await customer.presses('Create my Curavo Profile');
  await customer.presses('Yes');
  await customer.types('medical aid number', '123');
  await customer.presses('Next');
  await customer.reads('Complete my curavo profile');
  await customer.presses('Continue');
  await customer.types('Add allergies', 'Dust');
  // Dust has already been typed, so declaring no allergies contradicts it. The app has to ask
  // before clearing the field, and the Continue below answers that question.
  await customer.presses('No allergies to declare');
  await customer.reads('will clear the current allergies');
  await customer.presses('Continue');
  await customer.sees('Add allergies', { value: '' });
  await customer.presses(NO_CONDITIONS);

  // Nothing is sent again for as long as nobody can look.
  await backend.losesAnswer('/profiles/patients');
  // With this lookup down as well, the app cannot find out whether the lost POST was stored.
  await backend.fails('/profiles/user');
  // Both passes press the same buttons; the labels tell what the app is expected to do. A second
  // POST in the second pass would break the count of one further down.
  for (const _try of ['sends and looks', 'only looks']) {
    await customer.presses('Confirm Profile');
    await customer.reads("We couldn't confirm this.");
    await customer.presses('Got It');
  }
  await backend.recovers();
  // A second press takes back the earlier declaration, so that a condition can be typed.
  await customer.presses(NO_CONDITIONS);
  await customer.types('Add any medical conditions', 'Epilepsy');
  await customer.presses('Confirm Profile');
  await customer.reads('Your curavo profile has been created');
  // Confirm Profile was pressed three times, yet one POST went out. Epilepsy was typed after that
  // POST, so it has to reach the patient as a change to the stored profile and not as a new one.
  assert.equal((await backend.requests('/profiles/patients', 'POST')).length, 1);
  const [own] = (await accountOf(backend, WITH_EMPTY_ACCOUNT)).patients;
  assert.equal(own?.allergiesAndConditions?.conditions, 'Epilepsy');
});

journey('a change locks the profile until the pharmacist confirms it', async ({ customer, backend }) => {
  await backend.fails('/profiles/user', { times: 1 });
  await opensProfiles(customer);
  await customer.presses('Got It');
  await customer.sees('Retry');
  // A failed load says nothing about whether a profile exists, so the offer to create one must not
  // appear beside Retry.
  await customer.seesNoMore('Create my Curavo Profile');
  await customer.presses('Retry');

  await backend.fails('/profiles/patient/', { times: 1 });
  await customer.presses(/^Naledi/);
  await customer.presses('Got It');
  // The details did not load, so the field is empty although Penicillin is stored. It has to be
  // disabled, or saving would overwrite the real value with nothing.
  await customer.sees('Add allergies', { value: '', disabled: true });
  await customer.presses('Cancel');

  await customer.presses(/^Naledi/);
  await customer.sees('Add allergies', { value: 'Penicillin' });
  await customer.types('Add allergies', 'Penicillin, latex');
  // Cancel with an unsaved edit asks first. Keep editing must bring back the typed text, since the
  // request checked below contains latex.
  await customer.presses('Cancel');
  await customer.presses('Keep editing');
  await customer.pressesTwice('Save Changes');
  await customer.reads('Profile updated successfully.');
  // Asthma was not typed here: the stored conditions travel along with the changed allergies.
  // Comparing the full list of bodies also proves that the double press on Save Changes sent one
  // PATCH.
  const declared = { allergies: 'Penicillin, latex', conditions: 'Asthma', noAllergies: false, noConditions: false };
  const sent = await backend.requests('/profiles/patient/', 'PATCH');
  assert.deepEqual(
    sent.map(({ body }) => body),
    [{ allergiesAndConditions: declared }],
  );

  await customer.presses('Profile submitted to pharmacist');
  // While the change waits, the form shows the submitted value and not the earlier Penicillin, and
  // it is locked.
  await customer.sees('Add allergies', { value: declared.allergies, disabled: true });
  await customer.presses('Cancel');
  const [own] = (await accountOf(backend)).patients;
  // Plays the pharmacist's part. Without this confirmation the profile stays locked and the
  // medical aid could not be removed in the next steps.
  await backend.send('POST', '/local/pharmacist', { mobile: NALEDI, patientId: own?.id, confirm: true });
  await customer.presses(/^Naledi/);
  await customer.presses('Remove medical aid details');
  await customer.presses('Remove');
  // The removal has not been saved, so going back raises a warning, which Leave anyway overrides.
  await customer.presses('Back to My Curavo Profiles');
  await customer.presses('Leave anyway');
  await customer.sees('Add someone else');
});

journey(
  'proofs wait with the pharmacist; a blocked profile is removed at the second try',
  async ({ customer, backend }) => {
    // The journey creates neither the waiting medical aid change nor the blocked profile, so both
    // have to be in this customer's account from the start.
    await opensProfiles(customer, REGULAR);
    await customer.presses('Medical aid change submitted to pharmacist');
    await customer.presses({ testId: 'submitted-doc-tile-1' });
    await customer.reads('Uploaded document');
    await customer.presses('Done');
    await customer.presses('Back to My Curavo Profiles');

    await customer.presses('Bongani Nkosi');
    await customer.reads('Profile blocked');
    // Limited to DELETE, because loading and changing a patient use the same path and would
    // otherwise use up the single failure.
    await backend.fails('/profiles/patient/', { method: 'DELETE', times: 1 });
    await customer.presses('Remove Profile');
    await customer.presses('Remove');
    await customer.reads("We couldn't remove this profile");
    await customer.presses('Got It');
    await customer.presses('Remove Profile');
    await customer.presses('Remove');
    await customer.reads('Profile removed');
    await customer.sees('Add someone else');
    await customer.readsNoMore('Bongani');
    // Three remain after one removal, so the account has to start with four patients.
    assert.equal((await accountOf(backend, REGULAR)).patients.length, 3);
  },
);

journey.inBrowser('a child gets a photo and proofs; a failed proof is named', async ({ customer, backend, page }) => {
  await opensProfiles(customer);
  await customer.presses('Add someone else');
  await customer.presses('Add profile photo');
  await picks(customer, page, PHOTO);
  await describesAChild(customer);
  await customer.presses({ testId: 'medical-aid-create' });
  // The second file keeps a proper name and type, but its bytes lack the PDF header that pdfNamed
  // writes. Its failure therefore comes from the content, and the message has to name that file
  // alone.
  await picks(customer, page, [pdfNamed('front.pdf'), { ...pdfNamed('back.pdf'), buffer: Buffer.from('damaged') }]);
  await customer.presses('Submit Profile');
  await customer.reads('Unsuccessful uploads: back.pdf.');
  await customer.presses('Got It');

  // Tiles are numbered from zero, so tile 1 is back.pdf; front.pdf is what the account holds at
  // the end.
  await customer.presses({ testId: 'pdf-tile-1' });
  await customer.presses('Remove');
  await customer.presses('Submit Profile');
  await customer.sees('Profile submitted to pharmacist', { near: 'Kea Mokoena' });
  // Skips the customer's own profile and takes the child. The rest has to be empty, because
  // submitting again after the failed proof must not add a second child.
  const [, child, ...others] = (await accountOf(backend)).patients;
  // The number typed as 0831234567 is stored as +27831234567: the leading zero gives way to the
  // country code.
  assert.deepEqual(
    [child?.identity?.number, child?.mobile, child?.pendingChanges?.documents?.map(({ fileName }) => fileName), others],
    [CHILD_ID_NUMBER, '+27831234567', ['front.pdf'], []],
  );
  // A stored address is not enough: the picture itself has to be requested as well.
  await backend.hears(`${child?.profilePictureURL}`, 1, 'GET');
});

journey.inBrowser(
  'edits after a lost answer reach the one patient, or are owned up to',
  async ({ customer, backend, page }) => {
    await opensProfiles(customer);
    await customer.presses('Add someone else');
    await describesAChild(customer);
    // The child is stored although the answer is lost, and the failing lookup keeps the app from
    // noticing.
    await backend.losesAnswer('/profiles/patients');
    await backend.fails('/profiles/user');
    await customer.presses('Submit Profile');
    await customer.presses('Got It');

    await backend.recovers();
    await customer.types('SA ID Number', CORRECTED_ID_NUMBER);
    await customer.types('Add allergies', 'Bees, nuts');
    // The corrections go to the existing child as a PATCH. Its answer is lost too, and the one GET
    // that could tell what was stored fails, so the app is left in doubt a second time.
    await backend.losesAnswer('/profiles/patient/', { method: 'PATCH' });
    await backend.fails('/profiles/patient/', { method: 'GET', times: 1 });
    await customer.presses('Submit Profile');
    await customer.presses('Got It');

    await customer.types('Add allergies', 'Bees, peanuts');
    await customer.types('First Name', 'Keabetswe');
    await customer.presses({ testId: 'create-profile-avatar-badge' });
    await picks(customer, page, PHOTO);
    await customer.presses({ testId: 'medical-aid-create' });
    await picks(customer, page, [pdfNamed('card.pdf')]);
    await customer.presses('Submit Profile');
    await customer.reads('Your profile was already sent');
    const [, child, ...others] = (await accountOf(backend)).patients;
    // Three submits have to end in one child, so others is empty. The last allergies and the card
    // must have arrived, and nuts from the second attempt must have given way to peanuts.
    assert.deepEqual(
      [child?.allergiesAndConditions?.allergies, child?.pendingChanges?.documents?.[0]?.fileName, others],
      ['Bees, peanuts', 'card.pdf', []],
    );
    assert.ok(child?.profilePictureURL);
  },
);
