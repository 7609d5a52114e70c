// No screen uses this yet.

import { useNavigation, useRoute } from '@react-navigation/native';
import { TouchRoom, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { Close } from '../icons/signs';
import { StyledDivider } from '../ui/StyledDivider';
import { Title } from '../ui/Title';

/** The title of a text, with a cross where there is a way back. */
export function ConsentHeader() {
  const { goBack } = useNavigation();
  // The route may have been opened without params, hence the empty object. The cast checks nothing
  // at run time; the defaults then give an empty title and no cross.
  const { title = '', isBackButtonVisible = false } = (useRoute().params ?? {}) as {
    title?: string;
    isBackButtonVisible?: boolean;
  };
  // The title takes all the width that the cross leaves, and stands 12 from the left beside a
  // cross but 5 without one.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Title value={title} fontSize={28} style={{ flex: 1, marginLeft: isBackButtonVisible ? 12 : 5 }} />
        {isBackButtonVisible && (
          <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={goBack}>
            <TouchRoom />
            <Close color={theme.colors.charcoalDark} />
          </Pressable>
        )}
      </View>
      <StyledDivider />
    </View>
  );
}

/**
 * The white shadow is shifted 10 down and blurred over 30, which softens the lower edge of the
 * header.
 */
const styles = StyleSheet.create({
  header: {
    paddingTop: 20,
    paddingLeft: 10,
    paddingRight: 16,
    backgroundColor: theme.colors.white,
    boxShadow: `0px 10px 30px ${theme.colors.white}`,
  },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
});
