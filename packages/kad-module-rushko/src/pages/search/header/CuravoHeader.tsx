/*
 * Draws a bar with the logo and, beneath it, a search box that leads to the search screen. It
 * takes no props, so no search term reaches the box and the placeholder is what it shows.
 */
import { useNavigation } from '@react-navigation/native';
import { CuravoLogo, ScreenHeaderBar, ScreenSubHeaderContainer } from 'kad-ui-library';
import { CURAVO_BRANDING, CURAVO_LOGO_WIDTH } from './curavoBranding';
import { SearchInput } from './SearchInput';
import { SearchInputTheme } from './themes';

/** The top of the pharmacy's pages. */
export function CuravoHeader() {
  const navigation = useNavigation();
  // With `showSoftInputOnFocus` false, `SearchInput` skips the blur that it otherwise does before
  // opening the search.
  return (
    <>
      <ScreenHeaderBar
        isBreadcrumb
        variant="curavo"
        navigation={navigation}
        centerComponent={<CuravoLogo width={CURAVO_LOGO_WIDTH.header} />}
      />
      <ScreenSubHeaderContainer variant="curavo" padding={0}>
        <SearchInput
          navigateToSearchWhenSelected
          searchInputTheme={SearchInputTheme.Light}
          placeholder={CURAVO_BRANDING.searchPlaceholder}
          showSoftInputOnFocus={false}
          trackSelectedMacroFilters
        />
      </ScreenSubHeaderContainer>
    </>
  );
}
