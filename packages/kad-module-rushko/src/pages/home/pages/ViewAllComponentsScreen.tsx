import type { ScreenProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { ComponentTypes } from '../../../shop/catalogue/merchandising';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { ModalHeading } from '../../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { ScrollableContainer } from '../../../ui/ScrollableContainer';
import { DepartmentList } from '../../search/DepartmentList';
import type { ViewAllComponentsRouteParams } from '../screens';
import { BrandList } from '../sections/BrandList';
import { ImageComponentList } from '../sections/ImageComponentList';

const { margin, padding, colors } = theme;

/** All tiles of one section. */
export function ViewAllComponentsScreen({ route }: ScreenProps<'kad-module-rushko-ViewAllComponentsScreen'>) {
  return (
    <ScreenContainer topColour={colors.white} backgroundColour={colors.white}>
      <ScrollableContainer backgroundColour={colors.white}>
        <ModalHeading heading={route.params.heading} showBackArrowButton hideCloseButton />
        <HorizontalLineDivider marginLeft={margin} marginRight={margin} marginBottom={margin} />
        <Tiles {...route.params} />
      </ScrollableContainer>
    </ScreenContainer>
  );
}

function Tiles({ componentTypeId, components = [] }: ViewAllComponentsRouteParams) {
  switch (componentTypeId) {
    case ComponentTypes.Landscape:
    case ComponentTypes.Portrait:
    case ComponentTypes.Square:
    case ComponentTypes.Banner:
      return <ImageComponentList components={components} />;
    case ComponentTypes.Department:
    case ComponentTypes.Destination:
      return <DepartmentList components={components} />;
    case ComponentTypes.Circular:
      return (
        <View style={styles.brands}>
          <BrandList components={components} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  brands: { marginHorizontal: margin, padding, borderRadius: 15, backgroundColor: colors.skyLighter },
});
