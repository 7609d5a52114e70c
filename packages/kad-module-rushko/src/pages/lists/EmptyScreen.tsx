import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { LoveIcon } from '../../icons/cardIcons';

interface EmptyScreenProps {
  heading: string;
  body?: string;
  /** Tells how to save a product, in place of the body. */
  isMyFavourites?: boolean;
}

/** In place of a list that has nothing in it. */
export function EmptyScreen({ heading, body, isMyFavourites }: EmptyScreenProps) {
  return (
    <View style={styles.page}>
      <CustomText value={heading} accessibilityRole="header" style={styles.heading} />
      {isMyFavourites ? (
        <View accessible accessibilityLabel="Tap on the heart to save products you like here." style={styles.hint}>
          <CustomText value="Tap on the" style={styles.body} />
          <LoveIcon size={30} color={theme.colors.greyLight} />
          <CustomText value="to save products you like here." style={styles.body} />
        </View>
      ) : (
        <CustomText value={body} style={styles.body} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  heading: {
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 20,
    color: theme.colors.greyLight,
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  hint: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  body: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: theme.colors.greyLighter, textAlign: 'center' },
});
