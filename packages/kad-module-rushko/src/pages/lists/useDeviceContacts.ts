/*
 * Brings the phone's contacts into React state for two kinds of screen. `useDeviceContacts`
 * requests permission on opening and also offers a search; `useSharedContacts` goes on to
 * `loadContacts` only if contacts are shared already. `loadContacts` turns a refusal or a failed
 * read into an ordinary result, so the hooks have no error path of their own. Where access is
 * limited or missing, `openDeviceContactSettings` leads to the settings.
 */
import { ask, captureException, getErrorMessage, logger } from 'kad-engine';
import { areContactsShared, readContacts, requestContactsPermission } from 'kad-platform/contacts';
import { hasAppSettings, openAppSettings } from 'kad-platform/links';
import { useEffect, useState } from 'react';
import { type DeviceContact, searchContacts, toDeviceContacts } from './deviceContacts';

interface Access {
  permissionState: 'pending' | 'granted' | 'limited' | 'denied';
  contacts: DeviceContact[];
}

/** Asks for the phone's contacts when its screen opens. They are not kept between screens. */
export function useDeviceContacts() {
  const [{ permissionState, contacts }, setAccess] = useState<Access>({ permissionState: 'pending', contacts: [] });
  const [searchTerm, setSearchTerm] = useState('');

  useEffect(() => {
    loadContacts().then(setAccess);
  }, []);

  // Runs when the state changes, so the dialog appears once loading has ended in 'limited', and
  // not again while the user searches.
  useEffect(() => {
    if (permissionState === 'limited') showLimitedAccessModal();
  }, [permissionState]);

  const filteredContacts = searchContacts(contacts, searchTerm);
  return { permissionState, contacts, filteredContacts, searchTerm, setSearchTerm };
}

/** For a screen that can do without: reads what is shared already, and asks for nothing. */
export function useSharedContacts({ isNeeded }: { isNeeded: boolean }) {
  const [contacts, setContacts] = useState<DeviceContact[]>([]);
  // Contacts already loaded stay in state if `isNeeded` turns false later.
  useEffect(() => {
    if (isNeeded) loadSharedContacts().then(setContacts);
  }, [isNeeded]);
  return contacts;
}

async function loadSharedContacts() {
  // A failed check counts as not shared, which keeps this path from reaching the permission
  // request in `loadContacts`.
  const areShared = await areContactsShared().catch(() => false);
  return areShared ? (await loadContacts()).contacts : [];
}

async function loadContacts(): Promise<Access> {
  // A request that throws gets a value of its own, which the test below turns into 'denied' like
  // any other refusal.
  const permissionState = await requestContactsPermission().catch(() => 'unavailable' as const);
  if (permissionState !== 'granted' && permissionState !== 'limited')
    return { permissionState: 'denied', contacts: [] };
  try {
    return { permissionState, contacts: toDeviceContacts(await readContacts()) };
  } catch (error) {
    // Only the message: the error may carry what was read.
    logger.warn('The contacts could not be read', { errorMessage: getErrorMessage(error) });
    // The permission is kept although the read failed: the screen sees 'granted' or 'limited' with
    // no contacts, not 'denied'.
    return { permissionState, contacts: [] };
  }
}

function showLimitedAccessModal() {
  ask({
    title: 'Limited contact access',
    message:
      "You've only shared some of your contacts with Rushko. To see everyone, allow access to all your contacts.",
    primary: ['Manage Contact Access', openDeviceContactSettings],
    secondary: ['Not now'],
  });
}

export async function openDeviceContactSettings() {
  try {
    // The `await` is needed: without it a rejected promise would leave the function past the
    // `catch`. After an error, or where there are no app settings to open, control falls through
    // to the dialog with manual instructions.
    if (hasAppSettings) return await openAppSettings();
  } catch (error) {
    captureException(error);
  }
  ask({
    title: 'Unable to Open Settings',
    message: 'Please open your device settings manually and grant Rushko access to your contacts.',
    primary: ['Got it'],
  });
}
