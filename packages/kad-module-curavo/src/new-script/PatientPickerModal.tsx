/*
 * Lets the user tick a patient in a sheet and confirm the choice. A tick stays local until
 * "Confirm Patient" hands it to `selectorProps`; cancelling drops it. The list inside also leads
 * to creating a profile, which closes the sheet but keeps the tick. With no patients, a card
 * explains why a profile is needed, and the buttons are left out.
 */
import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { generateTestId } from 'kad-engine';
import { BannerCard, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PatientIcon } from '../icons/PatientIcon';
import { PatientProfileList } from '../patients/list/PatientProfileList';
import type { MyCuravoProfiles } from '../patients/list/useMyCuravoProfiles';
import type { PatientSelector } from '../patients/PatientProfileCard';
import { PharmacyFooterButtons } from '../ui/PharmacyFooterButtons';
import { PharmacySheet } from '../ui/PharmacySheet';

const { colors } = theme;

interface PatientPickerModalProps {
  isVisible: boolean;
  myCuravoProfiles: MyCuravoProfiles;
  /** Holds the confirmed patient, and hears of a new one when it is confirmed. */
  selectorProps: PatientSelector;
  onClose: () => void;
}

export function PatientPickerModal({ isVisible, myCuravoProfiles, selectorProps, onClose }: PatientPickerModalProps) {
  const { height } = useWindowDimensions();
  const confirmed = selectorProps.selectedPatient;
  // `insteadOf` is the id that was confirmed when the tick was made. With A confirmed, ticking B
  // stores A's id and B shows as ticked. If C is then confirmed from elsewhere, the ids differ and
  // C shows instead. With nobody confirmed both sides are undefined, so a first tick holds too.
  const [tick, setTick] = useState<{ patient: PharmacyPatient; insteadOf?: string }>();
  // A tick lapses when a patient who was created on the way becomes the confirmed one.
  const ticked = tick && tick.insteadOf === confirmed?.id ? tick.patient : confirmed;
  const hasPatients = myCuravoProfiles.patients.length > 0;

  // Forgets the tick, so the next opening starts from the confirmed patient.
  function close() {
    setTick(undefined);
    onClose();
  }

  function confirm() {
    // Closing first doesn't lose the choice: `ticked` is a constant of this render, and `setTick`
    // only affects the next one.
    close();
    if (ticked) selectorProps.onSelectPatient(ticked);
  }

  // Calls `onClose` and not `close`, so the tick is still there if the user returns without
  // creating anyone. The sheet closes before the other screen opens.
  const leaveFor = (createProfile: () => void) => () => {
    onClose();
    createProfile();
  };

  return (
    <PharmacySheet isVisible={isVisible} title="Who is this script for?" onClose={close}>
      <View style={[styles.body, (hasPatients || myCuravoProfiles.couldNotLoad) && { height: height * 0.7 }]}>
        <PatientProfileList
          {...myCuravoProfiles}
          goToQueryAutoLink={leaveFor(myCuravoProfiles.goToQueryAutoLink)}
          goToCreateOtherProfile={leaveFor(myCuravoProfiles.goToCreateOtherProfile)}
          selectorProps={{
            selectedPatient: ticked,
            // Only records the tick. The form hears nothing until `confirm` runs.
            onSelectPatient: (patient) => setTick({ patient, insteadOf: confirmed?.id }),
          }}
          customNoProfilesComponent={<NoPatients />}
        />
        {hasPatients && (
          <PharmacyFooterButtons
            removeBottomPadding
            primaryButton={{
              testID: generateTestId('confirm-patient-profile-cta'),
              title: 'Confirm Patient',
              disabled: ticked?.id === confirmed?.id,
              onPress: confirm,
            }}
            secondaryButton={{
              testID: generateTestId('cancel-patient-selection-cta'),
              title: 'Cancel',
              onPress: close,
            }}
          />
        )}
      </View>
    </PharmacySheet>
  );
}

function NoPatients() {
  return (
    <BannerCard
      backgroundColor={colors.curavoTealTint}
      leftSlot={<PatientIcon color={colors.curavoTeal} />}
      primaryText="No patients yet"
      secondaryText="To order a script, a Curavo profile must be created for the patient."
      primaryTextStyle={styles.teal}
      secondaryTextStyle={styles.teal}
    />
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  teal: { color: colors.curavoDarkTeal },
});
