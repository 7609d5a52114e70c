import { Image } from 'expo-image';
import { getFormattedAmount, WarningIcon } from 'kad-engine';
import { BannerCard, Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScriptDocumentIcon } from '../icons/scriptIcons';
import { PharmacyDivider } from '../ui/PharmacyDivider';
import {
  buildClaimSections,
  type ClaimMedicalAid,
  type ClaimSection,
  calculateClaimTotals,
  type MedicalAidClaim,
} from './claim';
import { claimsLayoutStyles as shared } from './claimsLayoutStyles';
import { type ClaimMode, MedicineLineItem } from './MedicineLineItem';

const { colors } = theme;

export interface ClaimSelection {
  mode: ClaimMode;
  selectedNappiCodes?: string[];
  onItemSelect?: (nappiCode: string, selected: boolean) => void;
}

interface ClaimCardProps extends ClaimSelection {
  testID: string;
  claim: MedicalAidClaim;
  onViewDetails: () => void;
}

export function MedicalAidClaimCard({ testID, claim, mode, onViewDetails, ...selection }: ClaimCardProps) {
  const id = (part: string) => `${testID}-claims-${part}`;
  const sections = buildClaimSections(claim);
  return (
    <View
      testID={id('container')}
      accessibilityRole="summary"
      accessibilityLabel="Medical aid claim details"
      style={styles.card}
    >
      {claim.status && (
        <BannerCard
          testID={id('error-banner')}
          backgroundColor={colors.errorLight}
          leftSlot={<WarningIcon width={16} height={16} color={colors.errorDark} />}
          primaryText="Medical aid claim declined"
          primaryTextStyle={shared.strong}
          secondaryText={claim.status.message}
          secondaryTextStyle={styles.declineMessage}
        />
      )}
      <MedicalDetails testID={id('medical-details')} medicalAid={claim.medicalAid} onViewDetails={onViewDetails} />
      {sections.map((section, s) => (
        <View key={section.key} testID={id(`script-${s}`)}>
          <MedicalStatusBar testID={id(`status-bar-${s}`)} section={section} />
          {section.items.map((item, i) => (
            <Fragment key={i}>
              {i > 0 && <PharmacyDivider testID={id(`divider-${s}-${i - 1}`)} marginTop={8} marginBottom={8} />}
              <MedicineLineItem
                testID={id(`medicine-${s}-${i}`)}
                item={item}
                itemIndex={i}
                mode={mode}
                isSelected={!!selection.selectedNappiCodes?.includes(item.nappiCode)}
                onSelect={selection.onItemSelect}
              />
            </Fragment>
          ))}
          {mode === 'result' && s === sections.length - 1 && (
            <PharmacyDivider testID={id(`summary-total-divider-${s}`)} marginTop={8} />
          )}
        </View>
      ))}
      {mode === 'result' && <MedicalTotal testID={id('medical-total')} {...calculateClaimTotals(sections)} />}
    </View>
  );
}

function MedicalDetails(props: { testID: string; medicalAid: ClaimMedicalAid; onViewDetails: () => void }) {
  const { name, plan, number, imageURL } = props.medicalAid;
  const id = `${props.testID}-medical-details`;
  return (
    <View testID={id} accessibilityRole="header" accessibilityLabel={`Medical aid: ${name}`} style={styles.scheme}>
      <Image source={imageURL} aria-hidden accessibilityLabel="" testID={`${id}-image`} style={shared.picture} />
      <View testID={`${id}-text`} style={shared.texts}>
        <CustomText value={name} numberOfLines={4} testID={`${id}-name`} style={shared.strong} />
        <CustomText value={`${plan} • ${number}`} numberOfLines={2} testID={`${id}-description`} style={shared.quiet} />
      </View>
      <Button
        title="View Details"
        accessibilityLabel={`View details for ${name}`}
        testID={`${props.testID}-view-details-button`}
        width="auto"
        height={32}
        paddingHorizontal={12}
        borderRadius={16}
        fontSize={12}
        fontFamily={Fonts.OpenSansBold700}
        textTransform="capitalize"
        titleColor={colors.curavoTeal}
        buttonColor={colors.curavoTealTint}
        onPress={props.onViewDetails}
      />
    </View>
  );
}

function MedicalStatusBar({ testID, section }: { testID: string; section: ClaimSection }) {
  const { title, patientFullName } = section;
  const id = `${testID}-medical-status-bar`;
  return (
    <View testID={id} style={styles.statusBar}>
      <View style={styles.reference}>
        {patientFullName ? <ScriptDocumentIcon /> : null}
        <CustomText value={title} numberOfLines={2} testID={`${id}-ref`} style={shared.quietStrong} />
      </View>
      {patientFullName ? (
        <CustomText value={`For ${patientFullName}`} testID={`${id}-pharmacist`} style={styles.patient} />
      ) : null}
    </View>
  );
}

function MedicalTotal(totals: { testID: string; totalAmountDue: number; amountCovered: number }) {
  const id = `${totals.testID}-medical-total`;
  return (
    <View testID={id} style={styles.totals}>
      <View style={shared.spread}>
        <CustomText value="Total co-payment due" numberOfLines={2} testID={`${id}-label`} style={shared.strong} />
        <CustomText value={totals.totalAmountDue.toFixed(2)} testID={`${id}-amount`} style={shared.amount} />
      </View>
      <View style={shared.spread}>
        <CustomText
          value="Total covered by medical aid"
          numberOfLines={2}
          testID={`${id}-covered-label`}
          style={shared.quiet}
        />
        <CustomText
          value={getFormattedAmount(totals.amountCovered)}
          testID={`${id}-covered-amount`}
          style={shared.quiet}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: theme.borderRadius, backgroundColor: colors.white },
  declineMessage: { color: colors.greyLight },
  scheme: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  statusBar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.skyLighter,
  },
  reference: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  patient: { fontSize: 12, color: colors.greyLight },
  totals: { gap: 4 },
});
