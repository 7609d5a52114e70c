import type { Store } from 'kad-contracts/stores';
import type { ScreenProps } from 'kad-engine';
import { CustomText, Fonts, ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrindleIcon } from '../../icons/storeBrands';
import { DistanceChip } from '../DistanceChip';
import { addressOf, distanceTo } from '../storeRules';
import { Directions } from './Directions';
import { StoreContacts } from './StoreContacts';
import { StoreDetailsSections } from './StoreDetailsSections';

export function StoreDetails({ route }: ScreenProps<'module-profile-StoreDetails'>) {
  const { store, searchedCoordinates } = route.params;
  return (
    <ScreenWrapper>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.row}>
          <CustomText
            value={store.name}
            accessibilityRole="header"
            headingLevel={1}
            fontSize={24}
            lineHeight={28}
            fontFamily={Fonts.OpenSansExtraBold800}
            textTransform="uppercase"
            style={styles.fill}
          />
          <DistanceChip distance={distanceTo(store, searchedCoordinates)} />
        </View>
        <View style={styles.row}>
          <CustomText
            value={addressOf(store)}
            selectable
            fontSize={14}
            fontFamily={Fonts.OpenSansSemiBold600}
            style={styles.fill}
          />
          <Directions store={store} />
        </View>
        <StoreContacts store={store} />
        <StoreDetailsSections store={store} />
        <StoreDescription store={store} />
      </ScrollView>
    </ScreenWrapper>
  );
}

function StoreDescription({ store: { name, description } }: { store: Store }) {
  const paragraph = { fontSize: 12, lineHeight: 16, fontFamily: Fonts.OpenSansRegular400 };
  return (
    <View style={styles.description}>
      <View style={styles.row}>
        <BrindleIcon />
        <CustomText
          value="Store Information"
          accessibilityRole="header"
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
        />
      </View>
      <CustomText
        value={`Get grocery specials, deals, and discounts in the area by visiting your local ${name}.`}
        {...paragraph}
      />
      {description ? <CustomText value={description} {...paragraph} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 16, paddingTop: 26, paddingBottom: 40 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  description: { gap: 10, padding: 16, borderRadius: 15, backgroundColor: theme.colors.skyLight },
});
