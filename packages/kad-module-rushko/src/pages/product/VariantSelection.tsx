import { Image } from 'expo-image';
import { settings } from 'kad-platform/settings';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { Drawing } from 'kad-ui-library/artwork';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { getImageURIFromFileId } from '../../shop/catalogue/images';
import { RadioButton } from '../../ui/controls/RadioButton';
import { ModalHeading } from '../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { QuantitySetter } from '../product-cards/card/QuantitySetter';
import { PurchaseFooter } from './purchase/PurchaseControls';

const { colors } = theme;
const POSITIONS = [0, 1, 2, 3];

/** The layout of a colour chooser, with sample content. No screen opens it, and only its cross acts. */
export function VariantSelection() {
  return (
    <ScreenContainer backgroundColour={colors.white}>
      <ModalHeading
        renderHeaderComponent={() => (
          <View style={styles.row}>
            <CustomText value="CHOOSE A COLOUR" accessibilityRole="header" style={styles.title} />
            <GroupColours />
          </View>
        )}
      />
      <ScrollView style={styles.body}>
        <View style={styles.count}>
          <CustomText
            value={`${POSITIONS.length} `}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.charcoalbase}
          />
          <CustomText value="colours found" fontFamily={Fonts.OpenSansRegular400} fontColor={colors.charcoalDark} />
        </View>
        <View style={styles.grid}>
          {POSITIONS.map((index) => (
            <VariantSelectionCard key={index} index={index} />
          ))}
        </View>
      </ScrollView>
      <PurchaseFooter>
        <View style={styles.row}>
          <View style={styles.half}>
            <QuantitySetter quantity={0} />
          </View>
          <View style={styles.half}>
            <Button variant="ecommerce" title="Add to Basket" />
          </View>
        </View>
      </PurchaseFooter>
    </ScreenContainer>
  );
}

function VariantSelectionCard({ index }: { index: number }) {
  const isSelected = index === 0;
  const uri = getImageURIFromFileId(settings.sampleImageId);
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <Image accessibilityLabel="" source={{ uri }} contentFit="contain" style={styles.image} />
      <CustomText
        value="Sample product"
        fontFamily={Fonts.OpenSansMedium500}
        fontSize={13}
        fontColor={colors.charcoalDark}
      />
      <View style={styles.radio}>
        <RadioButton size={40} isChecked={isSelected} />
      </View>
    </View>
  );
}

function GroupColours() {
  return (
    <Drawing viewBox="0 0 40 20">
      <Circle cx={10} cy={10} r={9} fill={colors.raDerizuFauxSalmon} />
      <Circle cx={20} cy={10} r={9} fill={colors.alertMedium} />
      <Circle cx={30} cy={10} r={9} fill={colors.brindleTeal} />
    </Drawing>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  half: { flex: 1 },
  title: { flexShrink: 1, fontSize: 24, fontFamily: Fonts.OpenSansExtraBold800, color: colors.charcoalbase },
  body: { backgroundColor: colors.skyLight },
  count: { flexDirection: 'row', marginLeft: 7, padding: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', paddingHorizontal: 10 },
  card: {
    width: '48%',
    maxWidth: 180,
    height: 290,
    gap: 45,
    marginBottom: 10,
    paddingVertical: 30,
    paddingHorizontal: 10,
    borderRadius: theme.borderRadius,
    borderWidth: 2,
    borderColor: colors.skyLight,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.brindleTeal },
  image: { alignSelf: 'center', width: 104, height: 104 },
  radio: { position: 'absolute', top: 10, right: 10 },
});
