/*
 * Draws the patient cards with the entries for creating new profiles below them, or a retry view
 * when nothing could be loaded. Data and actions come in as props in the shape that
 * useMyCuravoProfiles returns, so the list itself keeps no state. Pressing a card opens the edit
 * screen with that patient's id, and the entries call the navigation actions from the props.
 */
import { safeNavigate } from 'kad-engine';
import { BannerCard, RoundedIconContainer, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { PROFILE_AVATAR_SIZE } from '../../constants';
import { AddIcon } from '../../icons/AddIcon';
import { PharmacyCouldNotLoad } from '../../ui/PharmacyCouldNotLoad';
import { CustomerAvatar } from '../PatientAvatar';
import { PatientProfileCard, type PatientSelector } from '../PatientProfileCard';
import type { MyCuravoProfiles } from './useMyCuravoProfiles';

const { colors } = theme;

/**
 * Takes the whole result of the hook, plus two options: a selector handed to each card, and
 * content to show in place of cards when there are no patients.
 */
interface PatientProfileListProps extends MyCuravoProfiles {
  selectorProps?: PatientSelector;
  customNoProfilesComponent?: ReactNode;
}

export function PatientProfileList({
  patients,
  hasSelfProfile,
  isLoading,
  couldNotLoad,
  fetchProfiles,
  goToQueryAutoLink,
  goToCreateOtherProfile,
  selectorProps,
  customNoProfilesComponent,
}: PatientProfileListProps) {
  // This is false while patients of an earlier load are held, so a failed reload keeps the cards
  // on screen instead of replacing them.
  if (couldNotLoad) {
    return (
      <ScrollView contentContainerStyle={styles.failure}>
        <PharmacyCouldNotLoad onRetry={fetchProfiles} />
      </ScrollView>
    );
  }
  const spinner = <ActivityIndicator testID="activity-indicator" color={colors.curavoTeal} style={styles.spinner} />;
  // The spinner appears only with an empty list, so a reload leaves the known cards in place. The
  // create entries wait until loading has ended, because hasSelfProfile is false before the first
  // answer and would offer a customer a second profile of their own.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {patients.map((patient) => (
        <PatientProfileCard
          key={patient.id}
          profile={patient}
          selectorProps={selectorProps}
          onPress={() => safeNavigate('module-curavo-Edit Profile', { patientId: patient.id })}
        />
      ))}
      {patients.length === 0 && (isLoading ? spinner : customNoProfilesComponent)}
      {!isLoading && (
        <CreateProfileEntries
          hasSelfProfile={hasSelfProfile}
          onPressCreateSelf={goToQueryAutoLink}
          onPressCreateOther={goToCreateOtherProfile}
        />
      )}
    </ScrollView>
  );
}

interface CreateProfileEntriesProps {
  hasSelfProfile: boolean;
  onPressCreateSelf: () => void;
  onPressCreateOther: () => void;
}

/**
 * The entry for the customer's own profile disappears once a patient with the Self relationship
 * exists; the one for someone else stays, whatever the number of patients.
 */
function CreateProfileEntries({ hasSelfProfile, onPressCreateSelf, onPressCreateOther }: CreateProfileEntriesProps) {
  // The look that both entries share; it is spread first, and each entry then adds its test id,
  // left slot and action.
  const entry = (title: string) => ({
    primaryText: title,
    backgroundColor: colors.white,
    showChevron: true,
    chevronColor: colors.charcoalbase,
  });
  // The avatar is hidden from screen readers, as it is decoration beside the entry's text.
  return (
    <View>
      {!hasSelfProfile && (
        <BannerCard
          {...entry('Create my Curavo Profile')}
          testID="create-curavo-profile-me"
          leftSlot={
            <View aria-hidden>
              <CustomerAvatar size={PROFILE_AVATAR_SIZE} />
            </View>
          }
          onPress={onPressCreateSelf}
        />
      )}
      <BannerCard
        {...entry('Add someone else')}
        testID="create-curavo-profile-someone"
        leftSlot={
          <RoundedIconContainer size={40} backgroundColor={colors.curavoTealTint}>
            <AddIcon width={56} height={56} style={styles.plus} />
          </RoundedIconContainer>
        }
        onPress={onPressCreateOther}
      />
    </View>
  );
}

/**
 * The failure style lets the content grow to the full height of the scroll view while it can still
 * scroll. The plus icon is taken out of the layout because, at 56, it is larger than its 40 wide
 * container.
 */
const styles = StyleSheet.create({
  list: { gap: 12, padding: theme.padding },
  failure: { flexGrow: 1 },
  spinner: { marginVertical: 16 },
  plus: { position: 'absolute' },
});
