// No screen uses this yet.

import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { Close } from '../icons/signs';
import { StyledDivider } from './dividers';

/**
 * Taken out once, for the component and the styles below.
 */
const { colors } = theme;

/**
 * Only goBack is asked of the navigation, so an object of any screen's navigation type fits.
 */
interface ConsentHeaderProps {
  navigation: { goBack(): void };
  title?: string;
  isBackButtonVisible?: boolean;
}

/**
 * A title in capitals with a divider below. The button that goes back is drawn as a cross at the
 * right end and announced as "Close". It is hidden unless asked for, and the title then starts 5
 * from the edge of the row instead of 12.
 */
export function ConsentHeader({ navigation, title, isBackButtonVisible }: ConsentHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <CustomText
          value={title}
          accessibilityRole="header"
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize={28}
          fontColor={colors.charcoalDark}
          textTransform="uppercase"
          style={[styles.title, { marginLeft: isBackButtonVisible ? 12 : 5 }]}
        />
        {isBackButtonVisible && (
          <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={() => navigation.goBack()}>
            <TouchRoom />
            <Close color={colors.charcoalDark} />
          </Pressable>
        )}
      </View>
      <View style={styles.shadow}>
        <StyledDivider />
      </View>
    </View>
  );
}

/**
 * The title's flex takes up the free width, which pushes the button to the right end and makes a
 * long title wrap instead of running under it.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingLeft: 10, paddingRight: 16, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 10 },
  title: { flex: 1 },
  shadow: { boxShadow: `1px 1px 30px ${colors.white}` },
});
