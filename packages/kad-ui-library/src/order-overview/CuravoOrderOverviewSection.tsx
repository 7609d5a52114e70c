/*
 * Draws a medicine delivery as a card of up to three layers: a pressable header, a row of pictures
 * and a claim footer. The section takes out the pictures and the claim, and passes the remaining
 * props to the header. The header is drawn in any case, while the pictures need at least one
 * address and the footer needs a complete claim.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Fonts } from '../fonts';
import { RightArrowIcon } from '../icons/arrows';
import { MedicineIcon } from '../icons/pharmacy';
import { Spacer } from '../Spacer';
import { getSectionTestID } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { CuravoClaimFooter, type CuravoClaimFooterProps } from './CuravoClaimFooter';
import { OrderOverviewImageList } from './OrderOverviewImageList';
import type { OrderOverviewSectionProps } from './OrderOverviewSection';
import { getImageUrisToShow, getItemLabel } from './orderItems';

const { colors } = theme;

export interface CuravoOrderOverviewSectionProps extends OrderOverviewSectionProps {
  /** Offers to claim from a medical aid, when there is a title, a label and an action. */
  claimConfig?: CuravoClaimFooterProps;
}

/** The medicine of one delivery, in a card. */
export function CuravoOrderOverviewSection({
  imageUris,
  claimConfig,
  testID,
  ...header
}: CuravoOrderOverviewSectionProps) {
  // A missing list comes back empty, which drops the row together with its margins.
  const pictures = getImageUrisToShow(imageUris);
  // Holds the last operand reached, not a boolean: it may be an empty string or the action itself,
  // so the ternary below turns a falsy one into null. `pending` has no part in the test, so a
  // claim under way keeps its footer.
  const canClaim = claimConfig?.title?.trim() && claimConfig.actionLabel?.trim() && claimConfig.onPress;
  return (
    <View testID={getSectionTestID(testID, 'curavo-order-overview-section')} style={styles.card}>
      <CuravoOrderOverviewHeader {...header} testID={testID} />
      {pictures.length > 0 ? (
        <Spacer marginLeft={48} marginTop={4} marginBottom={8}>
          <OrderOverviewImageList imageUris={pictures} />
        </Spacer>
      ) : null}
      {canClaim ? <CuravoClaimFooter {...claimConfig} /> : null}
    </View>
  );
}

/**
 * Without an action the header looks the same but is disabled. The wrapper around `onPressHeader`
 * keeps the press event from the caller's function. The default `testID` applies when the card was
 * given none.
 */
function CuravoOrderOverviewHeader({
  subtitle = 'View or edit your medicine',
  numberOfItems,
  onPressHeader,
  testID = 'curavo-order-overview-header',
}: Omit<OrderOverviewSectionProps, 'imageUris'>) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!onPressHeader}
      testID={testID}
      onPress={() => onPressHeader?.()}
      style={styles.header}
    >
      <View style={styles.icon}>
        <MedicineIcon size={24} />
      </View>
      <View style={styles.texts}>
        <CustomText value={subtitle} fontSize={14} lineHeight={18} fontColor={colors.greyLighter} />
        <CustomText
          value={getItemLabel(numberOfItems)}
          fontSize={16}
          lineHeight={20}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalbase}
        />
      </View>
      <View style={styles.arrow}>
        <RightArrowIcon color={colors.charcoalbase} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The hidden overflow cuts the footer's coloured background to the card's round corners. The
 * icon's box is as wide as the left margin of the pictures, 48, so these start below the texts.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    marginHorizontal: 16,
    borderWidth: 1,
    borderColor: 'rgba(0, 162, 137, 0.5)',
    borderRadius: 15,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 48, height: 48, padding: 12 },
  texts: { flex: 1, paddingRight: 8 },
  arrow: { width: 32, height: 48, alignItems: 'center', justifyContent: 'center' },
});
