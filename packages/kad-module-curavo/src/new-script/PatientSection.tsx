/*
 * Shows who the script is for and lets the user change it. Both the prompt and the card of the
 * chosen patient open the same picker, which reports a confirmed patient straight to
 * `selectorProps`. This section itself only keeps whether the picker is open. A consent switch
 * appears below when the parent passes the props for it.
 */
import { safeNavigate } from 'kad-engine';
import { BannerCard, CustomText, Fonts, Switch, spokenAs, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PatientIcon } from '../icons/PatientIcon';
import type { MyCuravoProfiles } from '../patients/list/useMyCuravoProfiles';
import { PatientProfileCard, type PatientSelector } from '../patients/PatientProfileCard';
import { FormSectionTitle } from '../ui/FormSectionTitle';
import { sectionStyles } from '../ui/sectionStyles';
import { PatientPickerModal } from './PatientPickerModal';

const { colors } = theme;

/**
 * The parent holds the answer; the row shows it and passes changes back.
 */
interface ConsentProps {
  patientConsent: boolean;
  setPatientConsent: (isGiven: boolean) => void;
}

interface PatientSectionProps {
  myCuravoProfiles: MyCuravoProfiles;
  /**
   * Shared with the picker: `selectedPatient` decides between card and prompt here, and is the
   * starting tick there.
   */
  selectorProps: PatientSelector;
  /** Only while the patient is someone else. */
  patientConsentProps?: ConsentProps;
}

export function PatientSection({ myCuravoProfiles, selectorProps, patientConsentProps }: PatientSectionProps) {
  // The picker stays mounted while this is false. That is how its tick outlives a trip to the
  // screen for creating a profile.
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  function openPicker() {
    // Otherwise a patient who was just created could be missing, and be created again.
    if (myCuravoProfiles.isOutdated) myCuravoProfiles.fetchProfiles();
    // Doesn't wait for the fetch: the sheet opens at once, and the fresh profiles arrive through
    // `myCuravoProfiles`.
    setIsPickerOpen(true);
  }

  return (
    <View testID="patient-section" style={sectionStyles.section}>
      <FormSectionTitle title="Patient" />
      {selectorProps.selectedPatient ? (
        <PatientProfileCard profile={selectorProps.selectedPatient} onPress={openPicker} />
      ) : (
        <BannerCard
          testID="patient-section-select-patient-prompt"
          leftSlot={<PatientIcon />}
          primaryText="Who is this script for?"
          paddingVertical={16}
          showChevron
          onPress={openPicker}
        />
      )}
      {patientConsentProps && <ConsentRow {...patientConsentProps} />}
      <PatientPickerModal
        isVisible={isPickerOpen}
        myCuravoProfiles={myCuravoProfiles}
        selectorProps={selectorProps}
        onClose={() => setIsPickerOpen(false)}
      />
    </View>
  );
}

function ConsentRow({ patientConsent, setPatientConsent }: ConsentProps) {
  return (
    <View style={sectionStyles.row}>
      <View style={styles.texts}>
        <CustomText value="Patient consent" style={sectionStyles.heading} />
        <Text
          allowFontScaling={false}
          accessibilityLabel="I confirm I am lawfully authorised to act on the Patient's behalf and that this submission complies with applicable law and the Terms and Conditions available here."
          style={sectionStyles.note}
        >
          {
            'I confirm I am lawfully authorised to act on the Patient’s behalf and that this submission complies with applicable law and the Terms & Conditions available '
          }
          <Text
            accessibilityRole="link"
            testID="patient-consent-terms-link"
            onPress={() => safeNavigate('module-profile-TermsConditions')}
            style={styles.link}
            {...spokenAs('Open Terms and Conditions', <Text>here</Text>)}
          />
          .
        </Text>
      </View>
      <Switch
        testID="patient-consent-switch"
        accessibilityLabel={`I confirm I ${patientConsent ? 'am' : 'am not'} lawfully authorised to act on the Patient's behalf.`}
        isOn={patientConsent}
        onSwitchChange={setPatientConsent}
        trackActiveColor={colors.curavoTeal}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  link: { fontFamily: Fonts.OpenSansBold700, color: colors.curavoTeal },
});
