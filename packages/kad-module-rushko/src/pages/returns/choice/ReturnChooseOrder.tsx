import type { ReturnableOrderGroup } from 'kad-contracts/returns';
import { CouldNotLoad, formatDateAs, generateTestId, MessagePage, safeNavigate } from 'kad-engine';
import { CustomText, dismissingByDrag, List, ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { bagLine } from 'kad-ui-library/artwork';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SearchInput } from '../../search/header/SearchInput';
import { SearchInputTheme } from '../../search/header/themes';
import { ReturnOrderCard } from '../ui/ReturnOrderCard';
import { text } from '../ui/textStyles';
import { useReturnableOrders } from './useReturnableOrders';

export function ReturnChooseOrder() {
  const orders = useReturnableOrders();
  const couldNotLoad = orders.hasFailed && <CouldNotLoad onRetry={orders.retry} />;

  if (!orders.hasOrders) {
    return (
      <ScreenWrapper>
        {couldNotLoad}
        {orders.hasNone && (
          <MessagePage
            drawing={bagLine}
            title="No completed orders yet"
            text={'Your previously completed orders \n will appear here.'}
          />
        )}
      </ScreenWrapper>
    );
  }

  return (
    <ScreenWrapper>
      <List
        testID={generateTestId('order-group-list')}
        data={orders.shown}
        keyExtractor={({ orderGroupId }) => orderGroupId}
        renderItem={({ item }) => <OrderRow group={item} priceFactor={orders.priceFactor} />}
        ListHeaderComponent={<Head term={orders.term} onChangeTerm={orders.changeTerm} isBusy={orders.isSearching} />}
        ListFooterComponent={couldNotLoad || null}
        keyboardDismissMode={dismissingByDrag}
        onScroll={orders.noteScroll}
        onEndReached={orders.loadMore}
        onEndReachedThreshold={0.2}
      />
    </ScreenWrapper>
  );
}

interface HeadProps {
  term: string;
  onChangeTerm: (term: string) => void;
  isBusy: boolean;
}

function Head({ term, onChangeTerm, isBusy }: HeadProps) {
  return (
    <>
      <ScreenBodyTitle title="Choose An Order" marginLeft={11} />
      <View style={styles.search}>
        <CustomText value="Which order do you need help with?" style={text.heading} />
        <View testID={generateTestId('search-input')} style={styles.field}>
          <SearchInput
            searchTerm={term}
            onChangeText={onChangeTerm}
            placeholder="Search for a product to find your order"
            searchInputTheme={SearchInputTheme.Light}
            showVoiceSearch={false}
            showBarcodeSearch={false}
            showNimbiButton={false}
          />
        </View>
        {isBusy && <ActivityIndicator aria-label="Searching" size="large" color={theme.colors.brindleTeal} />}
      </View>
    </>
  );
}

function OrderRow({ group, priceFactor }: { group: ReturnableOrderGroup; priceFactor: number }) {
  const { orderGroupId, orderGroupReference, deliveredTime, ...contents } = group;
  return (
    <ReturnOrderCard
      {...contents}
      primaryText={formatDateAs(deliveredTime, 'd MMM yyyy hh:mm a', '')}
      secondaryText={`Order No ${orderGroupReference}`}
      priceFactor={priceFactor}
      onPress={() => safeNavigate('kad-module-rushko-ReturnChooseProducts', { orderGroupId })}
    />
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  // The field brings margins of its own.
  field: { marginHorizontal: -16 },
});
