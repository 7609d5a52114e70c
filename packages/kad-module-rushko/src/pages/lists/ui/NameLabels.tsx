/*
 * Prints a list's name as one or two white labels, each as wide as its own text because of
 * `alignItems`, and cut off at one and two lines.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { splitListName } from '../../../customer/lists/rules';

const { colors } = theme;

/** A list's name over its picture: the first word on one white label, the rest on a second. */
export function NameLabels({ name, secondLineSize = 20 }: { name?: string; secondLineSize?: number }) {
  // An empty `secondLine` draws no second label. The `!!` below matters: a bare empty string as a
  // child of a `View` is an error in React Native.
  const { firstLine, secondLine } = splitListName(name);
  return (
    <View style={styles.labels}>
      <CustomText
        value={firstLine}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize={20}
        numberOfLines={1}
        style={styles.label}
      />
      {!!secondLine && (
        <CustomText
          value={secondLine}
          fontFamily={Fonts.OpenSansRegular400}
          fontSize={secondLineSize}
          numberOfLines={2}
          style={styles.label}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { flexShrink: 1, alignItems: 'flex-start' },
  label: {
    maxWidth: '100%',
    paddingHorizontal: 5,
    paddingVertical: 1,
    color: colors.brindleTeal,
    textTransform: 'uppercase',
    backgroundColor: colors.white,
  },
});
