import { useFocusEffect } from '@react-navigation/native';
import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { callPharmacy } from 'kad-engine';
import { useEffect, useRef, useState } from 'react';
import { useMyCuravoProfiles } from '../patients/list/useMyCuravoProfiles';
import { pharmacyActions, pharmacyState } from '../store';
import { showBlockedPatientModal } from '../ui/modals';

const resetJourney = () => {
  pharmacyActions().embeddedJourneys.resetEmbeddedJourney('addNewScript');
};

/** Whom the script is for: picked from the customer's patients, or created on the way. */
export function useScriptPatient(onPatientChanged: () => void) {
  const profiles = useMyCuravoProfiles();
  const { patients, fetchProfiles } = profiles;
  const [selectedPatient, setSelectedPatient] = useState<PharmacyPatient>();
  const idsBeforeJourney = useRef<string[]>([]);

  function selectPatient(patient: PharmacyPatient) {
    if (patient.id === selectedPatient?.id) return;
    if (patient.blocked) return showBlockedPatientModal(callPharmacy);
    setSelectedPatient(patient);
    onPatientChanged();
  }

  function startJourney(goToCreateProfile: () => void) {
    idsBeforeJourney.current = patients.map(({ id }) => id);
    pharmacyActions().embeddedJourneys.setEmbeddedJourneyStarted('addNewScript');
    goToCreateProfile();
  }

  useEffect(() => {
    fetchProfiles();
    return resetJourney;
  }, [fetchProfiles]);

  useFocusEffect(() => {
    if (!pharmacyState().embeddedJourneys.addNewScript.embeddedJourneyCompleted?.success) return;
    resetJourney();
    fetchProfiles().then((listed) => {
      // By its id, as the list's order tells nothing. Of several new patients none is guessed.
      const [created, another] = listed?.filter(({ id }) => !idsBeforeJourney.current.includes(id)) ?? [];
      if (created && !another) selectPatient(created);
    });
  });

  return {
    selectorProps: { selectedPatient, onSelectPatient: selectPatient },
    myCuravoProfiles: {
      ...profiles,
      goToQueryAutoLink: () => startJourney(profiles.goToQueryAutoLink),
      goToCreateOtherProfile: () => startJourney(profiles.goToCreateOtherProfile),
    },
  };
}
