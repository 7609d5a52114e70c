import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

export function EmptySearchResults() {
  return (
    <View style={styles.box}>
      <CustomText
        value="No results, try adjusting your filters"
        fontFamily={Fonts.OpenSansBold700}
        fontSize={16}
        fontColor={theme.colors.greyLightest}
        textAlign="center"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, marginTop: 100 },
});
