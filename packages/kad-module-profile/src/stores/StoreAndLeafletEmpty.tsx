/*
 * Shows a centred title and description where there is nothing to list.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

interface StoreAndLeafletEmptyProps {
  testID?: string;
  title: string;
  description: string;
}

export function StoreAndLeafletEmpty({ testID, title, description }: StoreAndLeafletEmptyProps) {
  // as const keeps 'center' a literal type; widened to string it would not fit a text alignment.
  const look = {
    fontFamily: Fonts.OpenSansSemiBold600,
    fontColor: theme.colors.skyDark,
    textAlign: 'center',
  } as const;
  return (
    <View testID={testID} style={styles.empty}>
      <CustomText value={title} fontSize={19} {...look} />
      <CustomText value={description} fontSize={15} {...look} />
    </View>
  );
}

/**
 * Growing by 0.8 takes only four fifths of the free height, which lifts the text slightly above
 * the middle.
 */
const styles = StyleSheet.create({
  empty: { flexGrow: 0.8, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
});
