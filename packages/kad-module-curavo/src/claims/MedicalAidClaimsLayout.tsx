import { CustomText, Fonts, InformationCard, List, theme } from 'kad-ui-library';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PharmacyScreenContainer } from '../ui/PharmacyScreenContainer';
import { PharmacySheet } from '../ui/PharmacySheet';
import { type ClaimMedicalAid, getMedicalAidSections, type MedicalAidClaim } from './claim';
import { type ClaimSelection, MedicalAidClaimCard } from './MedicalAidClaimCard';

const { colors } = theme;

interface MedicalAidClaimsLayoutProps extends ClaimSelection {
  claims: MedicalAidClaim[];
  subHeaderChildren: ReactNode;
  footerComponent: ReactNode;
}

export function MedicalAidClaimsLayout(props: MedicalAidClaimsLayoutProps) {
  const { claims, subHeaderChildren, footerComponent, ...selection } = props;
  // The chosen medical aid is kept, so that its sheet does not go blank while it closes.
  const [details, setDetails] = useState<{ medicalAid: ClaimMedicalAid; isVisible: boolean }>();
  const isResult = selection.mode === 'result';
  const name = isResult ? 'claim-result' : 'med-claim';

  return (
    <PharmacyScreenContainer
      headerVariant="subHeader"
      logoPosition="center"
      logoWidth={123}
      disableContentScrollView
      containerBackgroundColor={colors.skyLight}
      keyboardViewBackgroundColor={colors.skyLight}
      subHeaderChildren={subHeaderChildren}
      footerComponent={footerComponent}
    >
      <List
        testID={isResult ? 'claim-result-flatlist' : 'medical-aid-claims-flatlist'}
        data={claims}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item: claim }) => (
          <View style={styles.claim}>
            {isResult && (
              <CustomText
                value={`Results for Claim #${claim.claimReference}`}
                testID={`claim-result-label-${claim.id}`}
                style={styles.label}
              />
            )}
            <MedicalAidClaimCard
              {...selection}
              testID={`${claim.id}-${name}`}
              claim={claim}
              onViewDetails={() => setDetails({ medicalAid: claim.medicalAid, isVisible: true })}
            />
          </View>
        )}
      />
      {details && (
        <MedicalAidDetailsModal
          {...details}
          testID={`${name}-modal`}
          onDismissModal={() => setDetails({ ...details, isVisible: false })}
        />
      )}
    </PharmacyScreenContainer>
  );
}

interface DetailsModalProps {
  testID: string;
  isVisible: boolean;
  medicalAid: ClaimMedicalAid;
  onDismissModal: () => void;
}

function MedicalAidDetailsModal({ testID, isVisible, medicalAid, onDismissModal }: DetailsModalProps) {
  return (
    <PharmacySheet title="View Details" isVisible={isVisible} onClose={onDismissModal}>
      <ScrollView
        testID={`${testID}-medical-aid-modal`}
        accessibilityLabel="Medical aid details modal"
        contentContainerStyle={styles.details}
      >
        <InformationCard
          title={medicalAid.name}
          subtitle={medicalAid.number}
          profileAvatar={{ fullName: medicalAid.name, image: medicalAid.imageURL, backgroundColor: 'transparent' }}
          sections={getMedicalAidSections(medicalAid)}
        />
      </ScrollView>
    </PharmacySheet>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 16 },
  details: { paddingBottom: 16 },
  claim: { gap: 8, paddingBottom: 16 },
  label: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.greyLight },
});
