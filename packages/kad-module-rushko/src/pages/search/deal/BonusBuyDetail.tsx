/*
 * Shows the products of one deal, with the deal's text in the heading and a prompt above the grid
 * while the deal is incomplete. The route params feed both the analytics provider and the inner
 * component, which loads the products and reads the progress separately. The progress comes from
 * the store, so the prompt can come and go without the products being loaded again.
 */
import type { BonusBuy } from 'kad-contracts/catalogue';
import { CouldNotLoad, dayShortMonthYear, type ScreenProps, useLoad } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Drawing, Line, tagLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { AddToBasketJourney } from '../../../analytics/constants';
import { MerchandisingTrackerProvider } from '../../../analytics/merchandisingTracker';
import { loadDealProducts } from '../../../shop/catalogue/lookups';
import { ModalHeading } from '../../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { ProductGrid } from '../../product-cards/grid/ProductGrid';
import type { BonusBuyDetailRouteParams } from '../screens';
import { useDealProgress } from './useDealProgress';

const { colors } = theme;
const DEAL_COLOR = colors.kudoSavings;

/** All products of one deal, and how far the basket is from getting it. */
export function BonusBuyDetail({ route: { params } }: ScreenProps<'kad-module-rushko-BonusBuyDetail'>) {
  // The key mounts Deal anew when the params name another deal. Without it useDealProgress would
  // keep the earlier deal's progress, and going from an incomplete deal to a complete one would
  // look like a completion and show the toast.
  return (
    <ScreenContainer topColour={colors.charcoalbase} bottomColour={colors.charcoalbase}>
      <MerchandisingTrackerProvider initialScreenId={params.screenId} initialComponentId={params.componentId}>
        <Deal key={params.bonusBuyId} {...params} />
      </MerchandisingTrackerProvider>
    </ScreenContainer>
  );
}

function Deal({ bonusBuyId, storeId, serviceOptionId, amendOrderGroupId, component }: BonusBuyDetailRouteParams) {
  // The key lists the same three values that the loader reads, so a value added to the call
  // belongs in the key as well. Without a storeId the loader gets an empty list, not a list
  // holding undefined.
  const {
    data: products = [],
    isLoading,
    failure,
    reload,
  } = useLoad(['dealProducts', bonusBuyId, storeId, serviceOptionId], () =>
    loadDealProducts(bonusBuyId, storeId ? [storeId] : [], serviceOptionId),
  );
  const progress = useDealProgress(bonusBuyId, !!amendOrderGroupId);
  // The deal's texts come from the first product. Until there is one with a bonusBuy, the heading
  // has no text to show.
  const deal = products[0]?.bonusBuy;

  // A failure replaces the prompt and the grid but leaves the heading, so the back arrow stays
  // within reach. The grid's loadProducts does nothing because the products come from the one load
  // above.
  return (
    <>
      <ModalHeading
        showBackArrowButton
        hideCloseButton
        hasBackgroundColor
        renderHeaderComponent={() => deal && <BonusBuyDetailHeader deal={deal} />}
      />
      {failure ? (
        <CouldNotLoad onRetry={reload} />
      ) : (
        <View style={styles.products}>
          {progress === 'incomplete' && <CompleteDealMessage />}
          <ProductGrid
            products={products}
            loading={isLoading}
            loadProducts={() => {}}
            addToBasketJourney={AddToBasketJourney.BonusBuyDetail}
            component={component}
            amendOrderGroupId={amendOrderGroupId}
          />
        </View>
      )}
    </>
  );
}

/**
 * The date line is left out when the deal has no end date. The double negation makes the condition
 * a plain boolean, since a View can't take a bare string as its child.
 */
function BonusBuyDetailHeader({ deal }: { deal: BonusBuy }) {
  return (
    <View style={styles.header}>
      <CustomText
        value={deal.longDescription}
        accessibilityRole="header"
        headingLevel={1}
        fontFamily={Fonts.OpenSansBold700}
        fontSize={20}
        lineHeight={24}
        fontColor={DEAL_COLOR}
      />
      {!!deal.endDate && (
        <CustomText value={`Valid until: ${dayShortMonthYear(deal.endDate)}`} fontSize={14} fontColor={DEAL_COLOR} />
      )}
    </View>
  );
}

/**
 * The polite live region lets a screen reader announce the prompt when it appears, without cutting
 * off what is being read.
 */
function CompleteDealMessage() {
  return (
    <View accessibilityLiveRegion="polite" style={styles.message}>
      <View style={styles.messageIcon}>
        <Drawing width={22} height={22} viewBox="0 0 24 24">
          <Line d={tagLine} stroke={DEAL_COLOR} />
        </Drawing>
      </View>
      <View style={styles.messageTexts}>
        <CustomText
          value="You're almost there..."
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize={14}
          fontColor={DEAL_COLOR}
        />
        <CustomText
          value="Complete your deal to get the saving!"
          fontFamily={Fonts.OpenSansSemiBold600}
          fontSize={14}
          fontColor={colors.greyLight}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingVertical: 16, paddingRight: 16 },
  products: { flex: 1, paddingTop: 12, backgroundColor: colors.skyLight },
  message: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: (theme.margin * 2) / 3,
    marginBottom: 12,
    paddingVertical: 10,
    paddingLeft: 12,
    paddingRight: 16,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.white,
  },
  messageIcon: { padding: 9, borderRadius: 20, backgroundColor: colors.kudoSavingsLight },
  messageTexts: { flex: 1, marginLeft: 12 },
});
