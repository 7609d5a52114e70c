import type { DisplayCategory } from 'kad-contracts/catalogue';
import { type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CurvedPageContentContainer } from '../../../ui/CurvedPageContentContainer';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { ViewAllLink } from '../../../ui/SectionHeader';
import { DiscoverFrame } from './DiscoverFrame';
import { DisplayCategoryList, VIEW_ALL_CATEGORY_ID } from './DisplayCategoryList';
import { discoverJourneyOf } from './journey';

const { colors, padding } = theme;
const previousPageName = 'DiscoverSubCategories';

export function DiscoverSubCategories({ route }: ScreenProps<'kad-module-rushko-DiscoverSubCategories'>) {
  const { displayCategory } = route.params;
  const open = (pressed: DisplayCategory) => {
    if (pressed.id === VIEW_ALL_CATEGORY_ID) openList(displayCategory);
    else if ((pressed.displayCategories?.length ?? 0) <= 1) openList(pressed);
    else openDepartment(pressed, displayCategory);
  };

  return (
    <DiscoverFrame pageTitle="Discover" previousPageName={displayCategory.name}>
      <CurvedPageContentContainer backgroundColour={colors.white}>
        <View style={styles.header}>
          <View style={styles.titleRow}>
            <CustomText
              value={displayCategory.name}
              accessibilityRole="header"
              fontSize={30}
              lineHeight={36}
              fontFamily={Fonts.OpenSansExtraBold800}
              fontColor={colors.black80}
              textTransform="uppercase"
              style={styles.title}
            />
            <View style={styles.viewAll}>
              <ViewAllLink testID="view-all-text" onPress={() => openList(displayCategory)} />
            </View>
          </View>
          <HorizontalLineDivider marginTop={padding} />
        </View>
        <DisplayCategoryList
          showViewAllCategory
          displayCategories={displayCategory.displayCategories}
          l1CategoryImageId={displayCategory.imageId}
          backgroundColor={colors.skyLight}
          onPress={open}
        />
      </CurvedPageContentContainer>
    </DiscoverFrame>
  );
}

function openList(displayCategory: DisplayCategory) {
  safeNavigate('kad-module-rushko-ProductListScreenDiscoverTab', {
    displayCategory,
    addToBasketJourney: discoverJourneyOf(displayCategory),
    previousPageName,
  });
}

function openDepartment(displayCategory: DisplayCategory, departmentCategory: DisplayCategory) {
  safeNavigate('kad-module-rushko-DepartmentPagesScreen', {
    screenName: displayCategory.name,
    screenImageId: displayCategory.imageId,
    displayCategory,
    departmentCategory,
    previousPageName,
  });
}

const styles = StyleSheet.create({
  header: { paddingTop: padding, paddingHorizontal: padding },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, marginRight: 8 },
  viewAll: { marginTop: 10 },
});
