import { Emblem } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { bagLine, heartLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { LoveIcon } from '../../icons/cardIcons';

interface EmptyScreenProps {
  /** The emblem's lines. */
  drawing?: string;
  heading: string;
  body?: string;
  /** Tells how to save a product, in place of the body. */
  isMyFavourites?: boolean;
}

/** In place of a list that has nothing in it. */
export function EmptyScreen({ drawing = bagLine, heading, body, isMyFavourites }: EmptyScreenProps) {
  return (
    <View style={styles.page}>
      <View style={styles.emblem}>
        <Emblem drawing={isMyFavourites ? heartLine : drawing} />
      </View>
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
  emblem: { marginBottom: 16 },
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
