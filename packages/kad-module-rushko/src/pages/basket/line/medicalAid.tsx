/*
 * Draws the row that tells of medical aid for a line. It renders nothing unless the info is marked
 * claimable, so the null from getLineItemPharmacyInfo leaves the row out. A known cover is told as
 * an amount, an unknown one as mere eligibility, and the patient's name follows if there is one.
 */
import type { LineItem } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine';
import { CuravoShieldShaded, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';
import { MedicalCoverIcon } from '../../../icons/basketIcons';

export interface PharmacyInfo {
  claimable?: boolean;
  patientFirstName?: string;
  patientSurname?: string;
  /** `cover` is in cents. */
  claim?: { cover?: number };
}

/** The carts' present contract names neither patient nor cover, so no line has any to show. */
export const getLineItemPharmacyInfo = (_line: LineItem): PharmacyInfo | null => null;

/**
 * Missing parts are dropped before joining, so a single name gets no stray space. With neither
 * part the result is empty and the "For" text is left out.
 */
const getMedicalAidPatientName = ({ patientFirstName, patientSurname }: PharmacyInfo) =>
  [patientFirstName, patientSurname].filter(Boolean).join(' ').trim();

/** What a medical aid pays of a line, and for whom. */
export function BasketItemMedicalAidEligibility({ info }: { info: PharmacyInfo | null }) {
  if (!info?.claimable) return null;
  const cover = info.claim?.cover;
  const patientName = getMedicalAidPatientName(info);
  // Only undefined means that the cover is unknown; a cover of 0 is still told as an amount. At a
  // factor of 100, a cover of 12550 is formatted as 125.5. `Icon` needs its capital, or JSX would
  // take it for a built-in element.
  const [Icon, text] =
    cover === undefined
      ? [CuravoShieldShaded, 'Eligible for medical aid']
      : [MedicalCoverIcon, `Medical aid covers: ${getFormattedAmount(cover / DEFAULT_PRICE_FACTOR)}`];
  return (
    <View style={styles.row}>
      <Icon size={18} />
      <View style={styles.texts}>
        <CustomText value={text} style={styles.cover} />
        {!!patientName && (
          <CustomText value={`For ${patientName}`} fontSize={12} fontColor={theme.colors.charcoalbase} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  cover: { fontSize: 12, lineHeight: 14, fontFamily: Fonts.OpenSansSemiBold600, color: theme.colors.curavoTeal },
});
