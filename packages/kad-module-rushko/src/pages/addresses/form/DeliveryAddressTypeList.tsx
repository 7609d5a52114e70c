import { CustomText, Fonts, selectedState, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AddressTypeIcon } from '../icons';
import { deliveryLocationTypes, locationTypeKeys, type SavedLocations } from './addressForm';

const { colors } = theme;

interface DeliveryAddressTypeListProps {
  selectedLocationType: SavedLocations;
  onChangeLocationType: (type: SavedLocations) => void;
}

export function DeliveryAddressTypeList({ selectedLocationType, onChangeLocationType }: DeliveryAddressTypeListProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.tiles}
    >
      {locationTypeKeys.map((type) => {
        const { name } = deliveryLocationTypes[type];
        const isSelected = type === selectedLocationType;
        return (
          <TouchableOpacity
            key={type}
            testID="locationType"
            accessibilityRole="button"
            accessibilityLabel={name.join('')}
            {...selectedState(isSelected)}
            onPress={() => onChangeLocationType(type)}
            style={[styles.tile, isSelected && styles.selectedTile]}
          >
            <AddressTypeIcon type={type} size={27} />
            <View style={styles.lines}>
              {name.map((line) => (
                <CustomText key={line} value={line} style={styles.label} />
              ))}
            </View>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

/** The type of a saved address, which stays as it is. */
export function DeliveryAddressTypeItemSingle({ type }: { type: SavedLocations }) {
  const label = deliveryLocationTypes[type].name[0]?.slice(0, 6).replace(/[^a-z ]/gi, '');
  return (
    <View style={styles.single}>
      <AddressTypeIcon type={type} size={20} />
      <CustomText value={label} style={styles.label} />
    </View>
  );
}

const styles = StyleSheet.create({
  // It scrolls from edge to edge of the screen.
  list: { flexGrow: 0, marginHorizontal: -theme.margin, marginBottom: theme.margin },
  tiles: { gap: 10, paddingHorizontal: theme.margin },
  tile: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 10,
    borderWidth: 3,
    borderRadius: 15,
    borderColor: colors.skyLight,
    backgroundColor: colors.skyLight,
  },
  selectedTile: { borderColor: colors.brindleTeal },
  lines: { height: 24, marginTop: 8 },
  label: {
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 10,
    lineHeight: 12,
    color: colors.greyLight,
    textAlign: 'center',
  },
  single: {
    width: 60,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 10,
    backgroundColor: colors.skyLight,
  },
});
