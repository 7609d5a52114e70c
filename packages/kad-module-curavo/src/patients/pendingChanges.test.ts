/*
 * Checks the strip message and the lock together, so that a profile cannot be locked without a
 * message or show one while open.
 */
import { getPendingStripMessage, getProfilePendingFlags } from './pendingChanges';

const PROFILE = 'Profile submitted to pharmacist';
const MEDICAL_AID = 'Medical aid change submitted to pharmacist';

// The row with the string 'true' pins down that only a real boolean counts as pending.
test.each([
  [null, undefined],
  [{ profile: false, documents: [{ id: 'proof' }] }, undefined],
  [{ profile: 'true' as unknown as boolean }, undefined],
  [{ allergiesAndConditions: true }, PROFILE],
  [{ medicalAid: true, allergiesAndConditions: true }, MEDICAL_AID],
  [{ medicalAid: true, profile: true }, PROFILE],
])('%j shows the strip %s, and is locked with one', (pending, strip) => {
  expect(getPendingStripMessage(pending)).toBe(strip);
  expect(getProfilePendingFlags(pending).isProfileLocked).toBe(strip !== undefined);
});
