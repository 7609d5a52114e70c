/*
 * Draws a fixed column of buttons that lead to the card, the slips and the offers. A table outside
 * the component pairs an icon and a title with the function that opens the destination, and the
 * component maps it to rows in the same order, so a further row needs just a further entry.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { openCard, openPersonalisedOffers, openSlips } from '../../destinations';
import { ChevronRight } from '../../icons/arrows';
import { SlipsAndSavings } from '../../icons/benefits';
import { KudoSavingsCard, ManageCard } from '../../icons/cards';

/**
 * The titles double as React keys, so they must stay unique. The open functions go to onPress
 * unwrapped and therefore receive the press event as their argument.
 */
const navItems = [
  { Icon: ManageCard, title: 'Manage My Card', open: openCard, testID: 'managemy-card-txt' },
  { Icon: SlipsAndSavings, title: 'My Slips & Savings', open: openSlips, testID: 'myslips-savings-txt' },
  {
    Icon: KudoSavingsCard,
    title: 'My Personalised Offers',
    open: openPersonalisedOffers,
    testID: 'my-personalised-offers-txt',
  },
];

export function NavItemsSection() {
  return (
    <View style={styles.items}>
      {navItems.map(({ Icon, title, open, testID }) => (
        <TouchableOpacity
          key={title}
          accessibilityRole="button"
          onPress={open}
          style={styles.item}
          testID={generateTestId(testID)}
        >
          <Icon width={25} height={25} />
          <CustomText
            value={title}
            fontSize={14}
            lineHeight={16}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={theme.colors.charcoalDark}
            style={styles.title}
          />
          <ChevronRight width={9} height={16} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The title's flex of 1 takes the width left over in the row, which pushes the chevron to the
 * right edge.
 */
const styles = StyleSheet.create({
  items: { gap: 8 },
  item: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingLeft: 12,
    paddingRight: 15,
    borderRadius: 15,
    backgroundColor: theme.colors.skyLighter,
  },
  title: { flex: 1 },
});
