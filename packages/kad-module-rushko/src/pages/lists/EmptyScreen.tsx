/*
 * Fills the place of an empty list with a drawing and a heading. Ordinary lists go to the engine's
 * message page with their own text, while favourites get a hint with a heart drawn in the middle
 * of the sentence.
 */
import { Emblem, MessagePage } from 'kad-engine';
import { CustomText, EmptyState, Fonts, theme } from 'kad-ui-library';
import { bagLine, heartLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { LoveIcon } from '../../icons/cardIcons';

const { greyLighter } = theme.colors;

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
  // Past this line `drawing` and `body` are not used: favourites have a fixed emblem and hint.
  if (!isMyFavourites) return <MessagePage drawing={drawing} title={heading} titleTransform="capitalize" text={body} />;
  // The hint is two texts around an icon. Grouped under one label, it is read out as a single
  // sentence with the heart named in words.
  return (
    <EmptyState
      picture={<Emblem drawing={heartLine} />}
      title={heading}
      titleTransform="capitalize"
      color={greyLighter}
    >
      <View accessible accessibilityLabel="Tap on the heart to save products you like here." style={styles.hint}>
        <CustomText value="Tap on the" style={styles.text} />
        <LoveIcon size={30} color={greyLighter} />
        <CustomText value="to save products you like here." style={styles.text} />
      </View>
    </EmptyState>
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 16, color: greyLighter, textAlign: 'center' },
});
