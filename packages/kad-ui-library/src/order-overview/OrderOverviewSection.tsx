// No screen uses this yet.

import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Fonts } from '../fonts';
import { RightArrowIcon } from '../icons/arrows';
import { BrindleHyperLogo, BrindleLogo } from '../icons/brindleLogos';
import { BagIcon } from '../icons/delivery';
import { Spacer } from '../Spacer';
import { getSectionTestID } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { OrderOverviewImageList } from './OrderOverviewImageList';
import { getImageUrisToShow, getItemLabel } from './orderItems';

const { colors } = theme;

/**
 * The Curavo card extends these props and spreads what it does not use into its own header, so a
 * change here touches both kinds of card.
 */
export interface OrderOverviewSectionProps {
  /**
   * Each header has its own default for a missing subtitle.
   */
  subtitle?: string;
  /**
   * The count for the label. It is independent of the number of pictures: 7 items with two
   * addresses still read "7 Items".
   */
  numberOfItems: number;
  /** The first five are shown. */
  imageUris?: string[];
  /**
   * Without it the header is drawn as usual, arrow included, but is disabled.
   */
  onPressHeader?: () => void;
  /**
   * Goes to the header as it is, while the card around it gets the result of `getSectionTestID`.
   */
  testID?: string;
}

/**
 * The logo and the border colour come after the spread, so they win over anything of the same name
 * in `props`.
 */
export function BrindleOrderOverviewSection(props: OrderOverviewSectionProps) {
  return (
    <OrderOverviewSection {...props} brandComponent={<BrindleLogo width={83.165} />} borderColor={colors.brindleTeal} />
  );
}

/**
 * Differs from the card above in its logo and border colour alone; layout and behaviour are
 * shared.
 */
export function BrindleHyperOrderOverviewSection(props: OrderOverviewSectionProps) {
  return (
    <OrderOverviewSection
      {...props}
      brandComponent={<BrindleHyperLogo width={89.684} />}
      borderColor={colors.brindleHyperGreen}
    />
  );
}

/**
 * What a brand must supply on top of the public props.
 */
interface BrandedProps extends OrderOverviewSectionProps {
  brandComponent: ReactNode;
  borderColor: string;
}

/** What one delivery holds, in a card. */
function OrderOverviewSection({ imageUris, borderColor, testID, ...header }: BrandedProps) {
  // At most five addresses, or an empty list when none were given; an empty list drops the row and
  // its margins.
  const pictures = getImageUrisToShow(imageUris);
  return (
    <View testID={getSectionTestID(testID, 'order-overview-section')} style={[styles.card, { borderColor }]}>
      <OrderOverviewHeader {...header} testID={testID} />
      {pictures.length > 0 ? (
        <Spacer marginLeft={50} marginTop={4} marginBottom={8}>
          <OrderOverviewImageList imageUris={pictures} />
        </Spacer>
      ) : null}
    </View>
  );
}

/**
 * The default `testID` applies when the caller gave none, because the card passes its own on even
 * when it is undefined.
 */
function OrderOverviewHeader({
  subtitle = 'View or edit your products',
  numberOfItems,
  onPressHeader,
  brandComponent,
  testID = 'order-overview-header',
}: Omit<BrandedProps, 'imageUris' | 'borderColor'>) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!onPressHeader}
      testID={testID}
      onPress={() => onPressHeader?.()}
      style={styles.header}
    >
      <BagIcon />
      <View style={styles.brand}>
        <View style={styles.title}>
          {brandComponent}
          <View style={styles.subtitle}>
            <CustomText value={subtitle} fontSize={14} lineHeight={18} fontColor={colors.greyLighter} />
          </View>
        </View>
        <CustomText
          value={getItemLabel(numberOfItems)}
          fontSize={14}
          lineHeight={20}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalDark}
          textAlign="right"
        />
        <View style={styles.arrow}>
          <RightArrowIcon color={colors.charcoalbase} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The card has a border width but no colour here, as each brand adds its own. The title takes the
 * width that the count and the arrow leave.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    marginHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  brand: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingTop: 5, paddingRight: 8 },
  subtitle: { paddingTop: 4, paddingLeft: 2 },
  arrow: { width: 40, height: 48, alignItems: 'center', justifyContent: 'center' },
});
