/*
 * Draws the row of shortcuts to orders, savings and the loyalty card below the profile header. The
 * store decides how two of them look: the subscription picks the savings icon and title, and the
 * loyalty cards pick the card picture. NavigationItem gives the tiles a common shape, sized from
 * the window width.
 */
import { generateTestId, isSubscriptionActive, safeNavigate, useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BrindleCardPicture, TollmarkCardPicture } from '../icons/cardPictures';
import { RushkoBag } from '../icons/counters';
import { KudoSavingsIcon, KudoSavingsPlusIcon } from '../icons/loyalty';
import { getCardTheme, LoyaltyCardType } from './cardTheme';

const { colors } = theme;

/** Three tiles on the edge between the dark band and the page. */
export function ProfileHeaderButtons() {
  // With no loyalty cards in the profile this is Brindle, so the third tile has a picture to show
  // in that case too.
  const cardTheme = useStoreState(({ auth }) => getCardTheme(auth.userProfile.loyaltyCards));
  // Only the first subscription counts. The helper's answer is compared with 'active' because it
  // is a status and not a boolean.
  const hasPlan = useStoreState(
    ({ auth }) => isSubscriptionActive(auth.userProfile.kudoSavingsPlus?.subscriptions?.[0]) === 'active',
  );
  return (
    <View>
      <View style={styles.band} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        <NavigationItem
          Icon={RushkoBag}
          title={'My\nOrders'}
          testID="my-orders-btn"
          onNavigationPress={() => safeNavigate('kad-module-rushko-MyOrders', { previousPageName: 'My Profile' })}
        />
        <NavigationItem
          Icon={hasPlan ? KudoSavingsPlusIcon : KudoSavingsIcon}
          title={hasPlan ? 'My Kudo\nSavings Plus' : 'My Kudo\nSavings'}
          testID="my-kudo-savings-btn"
          onNavigationPress={() => safeNavigate('module-kudo-savings-Home')}
        />
        <NavigationItem
          Icon={cardTheme === LoyaltyCardType.BRINDLE ? BrindleCardPicture : TollmarkCardPicture}
          title={'View My\nKS Card'}
          testID="my-notifications-btn"
          onNavigationPress={() => safeNavigate('module-kudo-savings-StopLinkedCard')}
        />
      </ScrollView>
    </View>
  );
}

interface NavigationItemProps {
  Icon: ComponentType;
  /**
   * A newline splits the title over two lines on the tile. The spoken label replaces the first
   * newline with a space, so a title should hold no more than one.
   */
  title: string;
  onNavigationPress: () => void;
  testID: string;
}

function NavigationItem({ Icon, title, onNavigationPress, testID }: NavigationItemProps) {
  // A quarter of the window, so three tiles leave one quarter for the gaps. At a width of 360 each
  // side is 90, the icon area is 41.4 high and the text size is 12; at 320 the side is 80 and the
  // text drops to 11. The hook makes the tiles follow rotation and resizing.
  const side = useWindowDimensions().width / 4;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title.replace('\n', ' ')}
      testID={generateTestId(testID)}
      activeOpacity={0.85}
      onPress={onNavigationPress}
      style={[styles.tile, { width: side, height: side }]}
    >
      <View style={[styles.icon, { height: side * 0.46 }]}>
        <Icon />
      </View>
      <CustomText
        value={title}
        fontSize={side < 90 ? 11 : 12}
        lineHeight={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.charcoalDark}
        textAlign="center"
      />
    </TouchableOpacity>
  );
}

/**
 * The band is taken out of the layout and rendered before the tiles, so it lies behind their upper
 * part. Its offset of -1 makes it overlap whatever is above by a pixel.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: -1, width: '100%', height: '46%', backgroundColor: colors.charcoalbase },
  tiles: { flexGrow: 1, justifyContent: 'space-evenly', paddingBottom: 12 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 15,
    backgroundColor: colors.white,
    boxShadow: '0px 2px 8px rgba(22, 28, 35, 0.12)',
  },
  icon: { justifyContent: 'center' },
});
