import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { BannerCard, Checkbox, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { PROFILE_AVATAR_SIZE } from '../constants';
import { getPatientFullName } from './displayName';
import { PatientAvatar } from './PatientAvatar';
import { PendingStrip } from './PendingStrip';
import { getPendingStripMessage } from './pendingChanges';

const { colors } = theme;

export interface PatientSelector {
  selectedPatient: PharmacyPatient | undefined;
  onSelectPatient: (patient: PharmacyPatient) => void;
}

interface PatientProfileCardProps {
  profile: PharmacyPatient;
  onPress?: () => void;
  /** Where a patient is being picked: a press selects, and `onPress` is not called. */
  selectorProps?: PatientSelector;
}

export function PatientProfileCard({ profile, onPress, selectorProps }: PatientProfileCardProps) {
  const name = getPatientFullName(profile);
  const pending = getPendingStripMessage(profile.pendingChanges);
  const select = () => selectorProps?.onSelectPatient(profile);
  const card = (
    <BannerCard
      testID={`curavo-profile-${profile.id}`}
      leftSlot={
        <View aria-hidden>
          <PatientAvatar patient={profile} size={PROFILE_AVATAR_SIZE} />
        </View>
      }
      primaryText={name}
      primaryTextStyle={styles.name}
      tertiaryComponent={
        pending && (
          <PendingStrip message={pending} testID={`curavo-profile-pending-${profile.id}`} style={styles.pending} />
        )
      }
      rightSlot={
        selectorProps && (
          <Checkbox
            isChecked={selectorProps.selectedPatient?.id === profile.id}
            setIsChecked={select}
            color={colors.curavoTeal}
            accessibilityLabel={`Select patient named ${name}`}
            testID={`select-patient-checkbox-${profile.id}`}
          />
        )
      }
      showChevron={Boolean(onPress)}
      chevronColor={colors.charcoalbase}
      onPress={selectorProps ? undefined : onPress}
    />
  );
  if (!selectorProps) return card;
  // The checkbox is the row's one stop for keyboard and screen reader.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={select}>
      {card}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  name: { color: colors.charcoalbase },
  pending: { marginTop: 2 },
});
