import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getUiLibraryProductCardGridLayout, LEGACY_GRID_EDGE } from '../../product-cards/card/cardSizes';
import { getResultsTallyText } from './tallyText';

interface ResultsTallyProps {
  productCount?: number;
  /** Lines the text up with the design system's cards. */
  useUiLibraryProductCard?: boolean;
}

/** The line above a grid. It keeps its height while it is empty, so that the cards don't jump. */
export function ResultsTally({ productCount, useUiLibraryProductCard: hasUiLibraryCards }: ResultsTallyProps) {
  const { width } = useWindowDimensions();
  const paddingLeft = hasUiLibraryCards ? getUiLibraryProductCardGridLayout(width).horizontalPadding : LEGACY_GRID_EDGE;
  return (
    <View accessibilityLiveRegion="polite" style={[styles.tally, { paddingLeft }]}>
      <CustomText
        value={getResultsTallyText(productCount)}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontSize={12}
        lineHeight={16}
        fontColor={theme.colors.greyLighter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tally: { minHeight: 33, paddingTop: 12, paddingBottom: 5, backgroundColor: theme.colors.skyLight },
});
