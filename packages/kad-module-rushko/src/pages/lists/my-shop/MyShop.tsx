import { useFocusEffect } from '@react-navigation/native';
import type { MyList } from 'kad-contracts/lists';
import { isRequestCanceled, type ScreenProps } from 'kad-engine';
import { PullToRefresh } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getMyLists } from '../../../customer/lists/listActions';
import { deliveryActions } from '../../../store';
import { ScrollableContainer } from '../../../ui/ScrollableContainer';
import { openFavourites } from '../products/openListScreen';
import { ShopPage } from '../ui/ShopPage';
import { offerToJoin } from './offerToJoin';
import { OrderAgainSection, SavedItems } from './sections';

export function MyShop({ route: { params } }: ScreenProps<'kad-module-rushko-MyShop'>) {
  const { myLists, isLoading, refresh, retry } = useMyShop();

  const join = useEffectEvent((listId: string) => offerToJoin(listId, refresh));
  // Each navigation brings new parameters, also the same link a second time.
  useEffect(() => {
    if (params?.navigateToMyFavourites) {
      openFavourites('Just window shopping? Heart those retail therapy items you’ll shop later..');
    }
    const listId = params?.listId ?? params?.list;
    if (listId) join(listId);
  }, [params]);

  return (
    <ShopPage isInTab pageTitle="my shop" hideBackArrow>
      <ScrollableContainer
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        contentContainerStyle={styles.content}
      >
        <OrderAgainSection myLists={myLists} isLoading={isLoading} onRetry={retry} />
        <SavedItems />
      </ScrollableContainer>
    </ShopPage>
  );
}

/** The lists load at each focus, so that what was changed elsewhere shows. */
function useMyShop() {
  const [myLists, setMyLists] = useState<MyList[]>();
  const [isLoading, setIsLoading] = useState(true);
  const refresh = async () => {
    const { error } = await getMyLists(setMyLists);
    // A newer load has taken the place of a canceled one.
    if (!isRequestCanceled(error)) setIsLoading(false);
  };

  useFocusEffect(() => {
    deliveryActions().myList.resetMyListDetailsAction();
    refresh();
  });

  const retry = () => {
    setIsLoading(true);
    refresh();
  };

  return { myLists, isLoading, refresh, retry };
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
