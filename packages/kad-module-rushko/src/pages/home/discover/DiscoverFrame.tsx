import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SearchHeader, type SearchHeaderProps } from '../../search/header/SearchHeader';
import { SearchInputTheme } from '../../search/header/themes';

const { charcoalbase } = theme.colors;

/** A page of the Discover tab under its search header. */
export function DiscoverFrame({ children, ...header }: SearchHeaderProps & { children: ReactNode }) {
  return (
    <ScreenContainer screenShowsAppBottomNav backgroundColour={charcoalbase} topColour={charcoalbase}>
      <SearchHeader
        {...header}
        searchInputTheme={SearchInputTheme.Light}
        showSoftInputOnFocus={false}
        navigateToSearchWhenSelected
        showDeliveryServiceOptions
        trackSelectedMacroFilters
      />
      {children}
    </ScreenContainer>
  );
}
