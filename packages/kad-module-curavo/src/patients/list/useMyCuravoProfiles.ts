/*
 * Loads the customer's patients and keeps them across reloads. The fetch functions are created
 * once per mounted component and write to its state through setList; the hook derives the flags
 * for the screen from that state. Mounting does not start a load: the caller has to call
 * fetchProfiles, and until then the state reads as loading.
 */
import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { isRequestCanceled, latestOnly, safeNavigate, usePageLoader } from 'kad-engine';
import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { CreateProfileType, Relationship } from '../../constants';
import { emptyWhenNotFound, handleApiCall } from '../../handleApiCall';
import { PharmacyProfileApi } from '../api';

interface PatientList {
  /** Undefined until a good answer has come. */
  patients?: PharmacyPatient[];
  isLoading: boolean;
  hasFailed?: boolean;
}

export type MyCuravoProfiles = ReturnType<typeof useMyCuravoProfiles>;

/**
 * One shared array, so the patients keep the same reference between renders while none are known.
 */
const NOBODY: PharmacyPatient[] = [];

const isSelf = ({ relationship }: PharmacyPatient) => relationship === Relationship.Self;

/**
 * With the customer's own profile as one and another as the other, this gives 0 - 1 = -1, which
 * puts it first. Two others give 0 and keep their order, since the sort is stable.
 */
const selfFirst = (one: PharmacyPatient, other: PharmacyPatient) => Number(isSelf(other)) - Number(isSelf(one));

export function useMyCuravoProfiles() {
  const [{ patients, isLoading, hasFailed = false }, setList] = useState<PatientList>({ isLoading: true });
  // The initializer runs once, so later renders get the same functions and the same latestOnly
  // loader.
  const [{ fetchProfiles, cancel }] = useState(() => createFetch(setList));
  // Cancels on unmount a load that is still running.
  useEffect(() => cancel, [cancel]);
  usePageLoader(isLoading);
  return {
    patients: patients ?? NOBODY,
    hasSelfProfile: patients?.some(isSelf) ?? false,
    isLoading,
    /** It is not known whether the customer has patients. */
    couldNotLoad: !isLoading && !patients,
    /** The patients are those of an earlier load. */
    isOutdated: hasFailed && Boolean(patients),
    /** Never changes. Gives the patients, or nothing when the load failed. */
    fetchProfiles,
    goToQueryAutoLink,
    goToCreateOtherProfile,
  };
}

function createFetch(setList: Dispatch<SetStateAction<PatientList>>) {
  const load = latestOnly((signal) =>
    handleApiCall({
      apiCall: async () => emptyWhenNotFound(await PharmacyProfileApi.getProfile({ signal }), {}),
      errorMessage: "We couldn't load your Curavo profiles right now. Please try again in a few moments.",
      showLoader: false,
    }),
  );
  const fetchProfiles = async () => {
    // Keeps the old patients while the new load runs.
    setList((list) => ({ ...list, isLoading: true }));
    const { ok, result, error } = await load();
    // A canceled load leaves the state alone: isLoading then belongs to a newer load, or the
    // component is gone.
    if (isRequestCanceled(error)) return undefined;
    // Copied first, because sort reorders in place. A good answer without patients gives an empty
    // list, while a failure gives undefined, and the next line then keeps the earlier patients.
    const patients = ok ? [...(result.patients ?? [])].sort(selfFirst) : undefined;
    setList((list) => ({ patients: patients ?? list.patients, isLoading: false, hasFailed: !ok }));
    return patients;
  };
  return { fetchProfiles, cancel: load.cancel };
}

const goToQueryAutoLink = () => safeNavigate('module-curavo-Autolink Query');

const goToCreateOtherProfile = () =>
  safeNavigate('module-curavo-Create Profile', { createProfileType: CreateProfileType.SomeoneElse });
