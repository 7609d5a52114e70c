import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SearchHeader, type SearchHeaderProps } from '../../search/header/SearchHeader';
import { SearchInputTheme } from '../../search/header/themes';

const { colors } = theme;

interface ShopPageProps extends SearchHeaderProps {
  /** The page lies inside the My Shop tab, not over the tabs. */
  isInTab?: boolean;
  children: ReactNode;
}

/** A page of My Shop, under a box that leads to the search. */
export function ShopPage({ isInTab, children, ...header }: ShopPageProps) {
  return (
    <ScreenContainer
      screenShowsAppBottomNav={isInTab}
      backgroundColour={colors.charcoalbase}
      topColour={colors.charcoalbase}
      bottomInsetColour={isInTab ? undefined : colors.white}
    >
      <SearchHeader
        navigateToSearchWhenSelected
        showSoftInputOnFocus={false}
        searchInputTheme={SearchInputTheme.Light}
        {...header}
      />
      <View style={styles.body}>{children}</View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: colors.skyLight } });
