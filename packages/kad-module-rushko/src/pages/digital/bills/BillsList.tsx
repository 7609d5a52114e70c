import { generateTestId, MessagePage, type ScreenProps } from 'kad-engine';
import { CustomText, ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { magnifierLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightButtonIcon } from '../../../icons/kitIcons';
import { OrderSearchInput } from '../../orders/history/OrderSearchInput';
import { BillIcon } from '../icons';
import { PagedList } from '../PagedList';
import { text } from '../textStyles';
import { BILLERS, type Biller, matchesSearch } from './samples';

export function BillsList({ route }: ScreenProps<'kad-module-rushko-BillsList'>) {
  const [searchTerm, setSearchTerm] = useState('');
  const bills = route.params?.bills ?? BILLERS;
  return (
    <ScreenWrapper>
      <PagedList
        data={bills.filter(({ title }) => matchesSearch(title, searchTerm))}
        header={
          <View style={styles.header}>
            <ScreenBodyTitle
              title="BILLS WE SUPPORT"
              divider={false}
              lineHeight={28}
              letterSpacing={-0.28}
              marginLeft={0}
            />
            <OrderSearchInput
              testID={generateTestId('bills-list-search')}
              placeholder="Find a biller"
              value={searchTerm}
              onChangeText={setSearchTerm}
              isSearching={!!searchTerm}
              onClear={() => setSearchTerm('')}
            />
          </View>
        }
        empty={<MessagePage drawing={magnifierLine} title="No Results Found" />}
        renderItem={({ item }) => <BillerListItem biller={item} />}
      />
    </ScreenWrapper>
  );
}

function BillerListItem({ biller: { id, title, placeholderColor } }: { biller: Biller }) {
  return (
    <View testID={generateTestId(`biller-${id}`)} style={styles.row}>
      <View style={[styles.logo, { backgroundColor: placeholderColor }]}>
        {!placeholderColor && <BillIcon size={20} />}
      </View>
      <CustomText value={title} style={[text.semiBold, styles.title]} />
      <ChevronRightButtonIcon size={40} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: theme.padding },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  title: { flex: 1 },
});
