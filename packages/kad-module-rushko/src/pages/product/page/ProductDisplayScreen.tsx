/*
 * Hosts the product page and makes sure that it has a product to show. A route that carries a
 * product renders at once; one with only an id or code shows an empty container while the product
 * is looked up and written back into the route's params. The page is keyed by product id, so
 * another product mounts a new page with its own quantity, sheet and visit report. Both tracker
 * providers wrap the page because its hooks read from them.
 */
import { ask, type ScreenProps, showToast, ToastyType, withLoader } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { MerchandisingTrackerProvider } from '../../../analytics/merchandisingTracker';
import { SearchTermTrackerProvider } from '../../../analytics/searchTermTracker';
import { goBackOrHome, resetToHome } from '../../../navigation/resets';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { ProductDisplayPage } from './ProductDisplayPage';

type Props = ScreenProps<'kad-module-rushko-ProductDisplayScreen'>;

const { white } = theme.colors;

export function ProductDisplayScreen({ route, navigation }: Props) {
  const params = route.params ?? {};
  const { product, onClose, trackingSearchTerm, screenId, componentId } = params;
  useLinkedProduct(params, navigation);

  // A swipe or the phone's back key closes the page too.
  const reportClose = useEffectEvent(() => product && onClose?.(product));
  // The work is in the cleanup, so it runs on unmounting, with the product of the last render. A
  // product found later through a link is thus reported as well.
  useEffect(() => () => void reportClose(), []);

  return (
    <ScreenContainer backgroundColour={white} topColour={white} bottomColour={white}>
      <SearchTermTrackerProvider initialSearchTerm={trackingSearchTerm}>
        <MerchandisingTrackerProvider initialScreenId={screenId} initialComponentId={componentId}>
          {product && <ProductDisplayPage key={product.id} {...params} product={product} />}
        </MerchandisingTrackerProvider>
      </SearchTermTrackerProvider>
    </ScreenContainer>
  );
}

/** Links and adverts name only an id or a product code. The product that is found becomes the route's. */
function useLinkedProduct(
  { product, productId, productAUoM }: Props['route']['params'],
  navigation: Props['navigation'],
) {
  // Its value is used only to run the effect again: Retry raises it from 1 to 2, and the same
  // lookup starts anew.
  const [attempt, setAttempt] = useState(1);
  // A boolean, so that replacing one product by another does not restart the effect.
  const needsProduct = !product;

  useEffect(() => {
    if (!needsProduct) return;
    // With nothing to search for, a retry could not help, so the user goes home with a message
    // instead of getting the dialog.
    if (!productId && !productAUoM) {
      resetToHome();
      showToast({ message: 'Product could not be found', type: ToastyType.Error });
      return;
    }
    const request = new AbortController();
    const lookup = {
      productIds: productId ? [productId] : undefined,
      productAUoM,
      limit: 1,
      showAllDisplayVariants: true,
      showNotRangedProducts: true,
    };
    withLoader(() => loadProductPage(lookup, { signal: request.signal })).then(({ result }) => {
      // The cleanup aborts on leaving the screen or on new params. A late answer must then neither
      // change the route nor open a dialog.
      if (request.signal.aborted) return;
      // A missing result and an empty list both leave `found` undefined and lead to the same
      // dialog.
      const [found] = result?.products ?? [];
      if (found) return navigation.setParams({ product: found, productId: undefined, productAUoM: undefined });
      ask({
        title: 'Unable to find product',
        message: "We couldn't load this product. Please try again.",
        dismissable: false,
        primary: ['Retry', () => setAttempt(attempt + 1)],
        secondary: ['Go Back', () => goBackOrHome(navigation)],
      });
    });
    return () => request.abort();
  }, [needsProduct, productId, productAUoM, attempt, navigation]);
}
