import { type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PharmacyFooterButtons } from '../ui/PharmacyFooterButtons';
import { exampleMedClaimData, medClaimResultData } from './examples';
import { MedicalAidClaimsLayout } from './MedicalAidClaimsLayout';

const { colors } = theme;

export function MakeMedicalAidClaim({ navigation }: ScreenProps<'module-curavo-Make Medical Aid Claim'>) {
  const [selectedNappiCodes, setSelectedNappiCodes] = useState<string[]>([]);
  const onItemSelect = (nappiCode: string, selected: boolean) =>
    setSelectedNappiCodes((codes) => [...codes.filter((code) => code !== nappiCode), ...(selected ? [nappiCode] : [])]);

  return (
    <MedicalAidClaimsLayout
      mode="selectable"
      claims={exampleMedClaimData.claims}
      selectedNappiCodes={selectedNappiCodes}
      onItemSelect={onItemSelect}
      subHeaderChildren={<Heading title="MEDICAL AID CLAIM" text="Choose the items you would like to claim for" />}
      footerComponent={
        <PharmacyFooterButtons
          primaryButton={{
            title: 'Process Claim',
            testID: 'med-claim-done-button',
            disabled: !selectedNappiCodes.length,
            onPress: () => safeNavigate('module-curavo-View Medical Aid Claim Results'),
          }}
          secondaryButton={{
            title: 'Proceed without Medical Aid',
            testID: 'med-claim-cancel-button',
            onPress: () => navigation.goBack(),
          }}
        />
      }
    />
  );
}

export function ViewMedicalAidClaimResults({
  navigation,
}: ScreenProps<'module-curavo-View Medical Aid Claim Results'>) {
  return (
    <MedicalAidClaimsLayout
      mode="result"
      claims={medClaimResultData.claims}
      subHeaderChildren={<Heading title="CLAIM RESULTS" />}
      footerComponent={
        <PharmacyFooterButtons
          // Goes back past the choice of items, to the screen that opened the claim.
          primaryButton={{ title: 'Done', testID: 'med-claim-result-done-button', onPress: () => navigation.pop(2) }}
          secondaryButton={{
            title: 'Cancel Claim',
            testID: 'med-claim-result-cancel-button',
            onPress: () => navigation.goBack(),
          }}
        />
      }
    />
  );
}

function Heading({ title, text }: { title: string; text?: string }) {
  return (
    <View style={styles.heading}>
      <CustomText value={title} accessibilityRole="header" headingLevel={1} style={styles.title} />
      {text ? <CustomText value={text} style={styles.text} /> : null}
      <CustomText value="Example, no claim is sent" style={styles.example} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 4 },
  title: {
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 28,
    lineHeight: 32,
    letterSpacing: 0.84,
    textAlign: 'center',
    color: colors.white,
  },
  text: { fontSize: 14, textAlign: 'center', color: colors.curavoHighlight },
  example: {
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.curavoHighlight,
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 12,
    color: colors.curavoDarkTeal,
  },
});
