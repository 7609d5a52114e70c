import type { ScreenProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { useDelivery } from '../../../store';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SearchInputTheme } from '../../search/header/themes';
import { useBannerBranding } from '../../search/header/useBannerBranding';
import { AppScreenView } from './AppScreenView';
import { PagesScreenHeader } from './PagesScreenHeader';
import { usePagesScreen } from './usePagesScreen';

export function PagesScreen({
  route,
}: ScreenProps<'kad-module-rushko-PagesScreen' | 'kad-module-rushko-PagesStandaloneScreen'>) {
  const { screenId, screenName, screenImageId, screenType, displayNameFontColor, previousPageName } = route.params;
  const { renderHeaderSection, getScreenColor } = useBannerBranding();
  const serviceOptions = useDelivery(({ catalogue }) => catalogue.serviceOptions);
  const { showDisplayName, displayName, fontColor, imageId, ...page } = usePagesScreen({
    screenId,
    screenImageId,
    screenDisplayName: screenName,
    displayNameFontColor,
  });

  return (
    <ScreenContainer
      screenShowsAppBottomNav={route.name === 'kad-module-rushko-PagesScreen'}
      backgroundColour={getScreenColor()}
    >
      {renderHeaderSection({
        pageTitle: previousPageName,
        previousPageName: screenName,
        searchInputTheme: SearchInputTheme.Light,
        navigateToSearchWhenSelected: true,
        showDeliveryServiceOptions: true,
        trackSelectedMacroFilters: true,
      })}
      {showDisplayName && (
        <PagesScreenHeader
          screenName={displayName}
          screenType={screenType}
          screenImageId={imageId}
          displayNameFontColor={fontColor}
        />
      )}
      <View style={styles.body}>
        <AppScreenView
          {...page}
          showNoDataFallback
          previousPageName={screenName}
          selectedServiceOptions={serviceOptions}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: theme.colors.skyLight },
});
