/*
 * Builds a page's top from a back arrow, a title and a `SearchInput`, in one of two layouts. The
 * breadcrumb layout puts arrow, title and right-hand content above the box; the plain one puts the
 * arrow beside the box, or a title above it in place of the arrow. Props that are not the header's
 * own go on to `SearchInput`. The pills read and write the delivery choice in the shared store, so
 * the header itself holds none of it.
 */
import { useNavigation } from '@react-navigation/native';
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BackArrowIcon } from '../../../icons/kitIcons';
import { goBackOrHome } from '../../../navigation/resets';
import { EMPTY_SERVICE_OPTIONS } from '../../../serviceOptions';
import { ServiceOptionDeliveryTimeHeader } from '../../../shop/slots/ServiceOptionDeliveryTimeHeader';
import { useDelivery, useDeliveryActions } from '../../../store';
import { SearchInput, type SearchInputProps } from './SearchInput';
import { SearchHeaderTheme } from './themes';

const { colors } = theme;

/**
 * Used in the breadcrumb row only. On a window 340 wide the narrow set applies: 14 beside the
 * arrow, 20 when `hideBackArrow` is set; at 360 and above it is 16 and 24.
 */
const TITLE_SIZES = { alone: 24, besideArrow: 16 };
const NARROW_TITLE_SIZES = { alone: 20, besideArrow: 14 };

export interface SearchHeaderProps extends SearchInputProps {
  headerTheme?: SearchHeaderTheme;
  pageTitle?: string;
  uppercaseTitle?: boolean;
  hideBackArrow?: boolean;
  /**
   * Left out, the arrow is white under the dark theme and grey under the light one.
   */
  backButtonColor?: string;
  /** Called before the header goes back. It must not navigate: that is what `customGoBack` is for. */
  onBackPressed?: () => void;
  /** In place of the step back. */
  customGoBack?: () => void;
  /** In place of the delivery pills. */
  rightComponent?: ReactNode;
  /**
   * Applies to the layout without a breadcrumb row; that row brings its own top margin.
   */
  searchInputMarginTop?: number;
}

/** The top of every page with a search box. With pills or a right component, arrow and title get a row of their own. */
export function SearchHeader({
  headerTheme = SearchHeaderTheme.Dark,
  pageTitle,
  uppercaseTitle,
  hideBackArrow,
  backButtonColor,
  onBackPressed,
  customGoBack,
  rightComponent,
  searchInputMarginTop = theme.margin,
  ...input
}: SearchHeaderProps) {
  const navigation = useNavigation();
  // Beside the pills, a small phone has room for about one word.
  const isNarrow = useWindowDimensions().width < 360;
  const isDark = headerTheme === SearchHeaderTheme.Dark;
  // If both are given, `rightComponent` wins and the pills are not drawn.
  const hasBreadcrumb = input.showDeliveryServiceOptions || !!rightComponent;
  const arrowSize = hasBreadcrumb ? 16 : 20;

  // `onBackPressed` runs first, while the page is still in place. Exactly one step back follows,
  // so a navigation inside `onBackPressed` would add a second one.
  const goBack = () => {
    onBackPressed?.();
    if (customGoBack) customGoBack();
    else goBackOrHome(navigation);
  };
  // Becomes `false` when hidden, which React renders as nothing, so both layouts can place it
  // without a check.
  const backArrow = !hideBackArrow && (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      testID={generateTestId('search-header-back-button')}
      onPress={goBack}
      style={styles.back}
    >
      <TouchRoom />
      <BackArrowIcon
        width={arrowSize}
        height={arrowSize}
        fill={backButtonColor ?? (isDark ? colors.white : colors.greyLight)}
      />
    </TouchableOpacity>
  );

  // The title falls back from `pageTitle` to `previousPageName` to "Home". Trimming comes after
  // the first choice: an empty `pageTitle` gives way to `previousPageName`, but one of blanks
  // alone is picked, trimmed to nothing and ends as "Home".
  if (hasBreadcrumb) {
    return (
      <View style={isDark && styles.dark}>
        <View style={styles.breadcrumb}>
          {backArrow}
          <Title
            value={(pageTitle || input.previousPageName)?.trim() || 'Home'}
            fontSize={(isNarrow ? NARROW_TITLE_SIZES : TITLE_SIZES)[hideBackArrow ? 'alone' : 'besideArrow']}
            style={isNarrow && [styles.narrowTitle, !hideBackArrow && styles.narrowTitleBesideArrow]}
            isUppercase={uppercaseTitle}
          />
          {rightComponent || <DeliveryPills />}
        </View>
        <SearchInput {...input} />
      </View>
    );
  }
  // A `pageTitle` takes the arrow's place here and is set in capitals whatever `uppercaseTitle`
  // says.
  return (
    <View style={[isDark && styles.dark, { paddingTop: searchInputMarginTop }]}>
      {!!pageTitle && <Title value={pageTitle} fontSize={24} isUppercase />}
      <View style={styles.searchRow}>
        {!pageTitle && backArrow}
        <View style={styles.searchBox}>
          <SearchInput {...input} />
        </View>
      </View>
    </View>
  );
}

interface TitleProps {
  value: string;
  fontSize: number;
  isUppercase?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * Limited to one line and allowed to shrink, so a long title is cut short instead of pushing the
 * pills or the right component out of the row.
 */
function Title({ value, fontSize, isUppercase, style }: TitleProps) {
  return (
    <CustomText
      value={value}
      accessibilityRole="header"
      headingLevel={1}
      numberOfLines={1}
      fontFamily={Fonts.OpenSansExtraBold800}
      fontSize={fontSize}
      fontColor={colors.white}
      textTransform={isUppercase ? 'uppercase' : undefined}
      style={[styles.title, style]}
    />
  );
}

/**
 * Shows the empty options until the store holds a choice. A press writes to the store, so other
 * readers of `catalogue.serviceOptions`, such as the product list page, see the new choice too.
 */
function DeliveryPills() {
  const selected = useDelivery(({ catalogue }) => catalogue.serviceOptions);
  const { updateUserSelectedServiceOptions } = useDeliveryActions().catalogue;
  return (
    <View>
      <ServiceOptionDeliveryTimeHeader
        showDeliveryServiceOptions
        selectedServiceOption={selected ?? EMPTY_SERVICE_OPTIONS}
        onPress={updateUserSelectedServiceOptions}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: colors.charcoalbase },
  // As high as the pills are to touch, with or without them: arrow and search box stand where other pages have them.
  breadcrumb: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: 8, paddingRight: theme.margin },
  back: { marginLeft: theme.margin },
  title: { flexGrow: 1, flexShrink: 1, marginHorizontal: theme.margin },
  narrowTitle: { marginRight: 4 },
  narrowTitleBesideArrow: { marginLeft: 8 },
  searchRow: { flexDirection: 'row', alignItems: 'center' },
  searchBox: { flex: 1 },
});
