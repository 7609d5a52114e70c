import { Image } from 'expo-image';
import type { PharmacyPatient, ScriptDetailsRecord, ScriptMedication } from 'kad-contracts/pharmacy';
import { CustomText, Fonts, TextInput, theme } from 'kad-ui-library';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PatientProfileCard } from '../../patients/PatientProfileCard';
import { ErrorAlertBanner } from '../../ui/ErrorAlertBanner';
import { PharmacyDivider } from '../../ui/PharmacyDivider';
import { sectionStyles } from '../../ui/sectionStyles';
import { getCurrentMedicationAndNotesDisplay } from './rules';
import { OriginalScriptStatusTag, ScriptNumberExpiry } from './ScriptFacts';
import { Section, type SectionProps } from './Section';
import { UploadedScriptSection } from './UploadedScriptSection';

export function ScriptSections({ script, patient }: { script: ScriptDetailsRecord; patient: PharmacyPatient }) {
  const notes = getCurrentMedicationAndNotesDisplay(script.notesToPharmacist, script.noNotesToPharmacist);
  return (
    <>
      <View style={[styles.block, styles.first]}>
        {script.state === 'Declined' && (
          <ErrorAlertBanner
            testID="decline-script-alert"
            primaryText="Script declined"
            secondaryText={script.declineReason || 'Please contact the pharmacy for more information.'}
          />
        )}
        {script.originalScript && script.state !== 'Cancelled' && (
          <OriginalScriptStatusTag originalScript={script.originalScript} />
        )}
        <ScriptNumberExpiry rxReference={script.rxReference} expirationTime={script.expirationTime} />
        <Section title="Patient">
          <PatientProfileCard profile={patient} />
        </Section>
        <UploadedScriptSection script={script} />
      </View>
      {notes && <CurrentMedicationNotesSection {...notes} />}
      {script.scriptMedication?.length ? <ScriptMedicationSection medicines={script.scriptMedication} /> : null}
    </>
  );
}

/** A section under a divider of its own. */
function Block(section: SectionProps) {
  return (
    <>
      <PharmacyDivider height={8} />
      <View style={styles.block}>
        <Section {...section} />
      </View>
    </>
  );
}

function CurrentMedicationNotesSection({ kind, value }: { kind: 'notes' | 'none'; value: string }) {
  return (
    <Block title="Current Medication & Notes" testID="current-medication-notes-section">
      {kind === 'none' ? (
        <CustomText value={value} style={sectionStyles.referenceLabel} />
      ) : (
        <TextInput
          testID="current-medication-notes"
          accessibilityLabel="Current medication and notes"
          textInputValue={value}
          handleOnChange={() => {}}
          readOnly
          multiline
          showPaddedBorder
          width="100%"
          height={120}
          textAlign="left"
          paddingLeft={theme.padding}
        />
      )}
    </Block>
  );
}

function ScriptMedicationSection({ medicines }: { medicines: ScriptMedication[] }) {
  return (
    <Block title="Script Medication" testID="script-medication-section">
      <View>
        {medicines.map((medicine, index) => (
          <Fragment key={index}>
            {index > 0 && <PharmacyDivider />}
            <MedicineItem {...medicine} />
          </Fragment>
        ))}
      </View>
    </Block>
  );
}

function MedicineItem({ description, imageURL }: ScriptMedication) {
  return (
    <View style={styles.medicine}>
      <Image source={imageURL} accessibilityLabel="" testID="medicine-item-image" style={styles.picture} />
      <CustomText value={description || 'Unknown'} testID="medicine-item-description" style={styles.name} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 24, paddingVertical: 16 },
  first: { gap: 16 },
  medicine: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  picture: { width: 60, height: 60, borderRadius: 5 },
  name: { flex: 1, fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: theme.colors.greyLight },
});
