/*
 * Gathers the title, placeholder, logo widths, screen colour and header settings of the Curavo
 * look. `CuravoHeader` uses the texts and widths directly, while `useBannerBranding` offers the
 * two functions as part of its pharmacy look.
 */
import { CuravoLogo, theme } from 'kad-ui-library';
import type { SearchHeaderProps } from './SearchHeader';
import { SearchHeaderTheme } from './themes';

export const CURAVO_BRANDING = { title: 'Curavo', searchPlaceholder: 'Search Curavo' };
export const CURAVO_LOGO_WIDTH = { header: 156, searchHeader: 110 };

export const getCuravoScreenColor = () => theme.colors.curavoTeal;

export const getCuravoSearchHeaderConfig = (): SearchHeaderProps => ({
  headerTheme: SearchHeaderTheme.Light,
  placeholder: CURAVO_BRANDING.searchPlaceholder,
  pageTitle: CURAVO_BRANDING.title,
  uppercaseTitle: true,
  backButtonColor: theme.colors.white,
  rightComponent: <CuravoLogo width={CURAVO_LOGO_WIDTH.searchHeader} />,
});
