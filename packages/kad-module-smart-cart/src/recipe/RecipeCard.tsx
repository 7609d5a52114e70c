/*
 * Shows a recipe's picture, title and key figures, with a button that shares it as a PDF. The same
 * markup serves a compact card and the head of the full recipe; the variant picks the differing
 * styles and the title's line limit. A share that fails goes to the parent through onShareFailure,
 * so the card itself shows no error.
 */
import { generateTestId, useSendOnce } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { FilePdfIcon } from '../icons/chat';
import { Picture } from '../ui/Picture';
import type { NimbiRecipeCard } from './extractRecipe';
import { shareNimbiRecipePdfForRecipe } from './recipePdf';

const { colors } = theme;

interface RecipeCardProps {
  /**
   * Just the fields the card draws, so a caller may pass a larger recipe object.
   */
  recipe: Pick<NimbiRecipeCard, 'title' | 'imageUrl' | 'summary'>;
  /** Of the answer that brought the recipe; without it there is no PDF. */
  chatId?: string;
  /**
   * Compact cuts the title after three lines; full lets it run on.
   */
  variant?: 'compact' | 'full';
  /**
   * Gets a fixed message and the caught failure; telling the customer is up to the parent.
   */
  onShareFailure(message: string, failure: unknown): void;
  /**
   * Without it the "View Full Recipe" button is left out, as on the full recipe's own screen.
   */
  onViewFullRecipe?: () => void;
}

export function RecipeCard({ recipe, chatId, variant = 'compact', onShareFailure, onViewFullRecipe }: RecipeCardProps) {
  const { title, imageUrl, summary } = recipe;
  const look = looks[variant];
  // While a share runs, isSending darkens the button and marks it busy for screen readers. It
  // stays enabled, since disabled depends on chatId alone.
  const { send: sharePdf, isSending } = useSendOnce(async () => {
    // The button is disabled in this case too; the check also narrows chatId to a string for the
    // call below.
    if (!chatId) return;
    // Catching here means the send ends normally after a failure, once the parent has been told.
    await shareNimbiRecipePdfForRecipe({ chatId, title }).catch((failure) =>
      onShareFailure('Failed to share Nimbi recipe PDF', failure),
    );
  });

  // The variant's styles come second in the arrays, so they win over the shared ones. Labels serve
  // as keys for the figures and must differ within a recipe. Each figure is one accessible
  // element, so its value and label are read together.
  return (
    <View testID={generateTestId('recipe-card')} style={[styles.card, look.card]}>
      <Picture uri={imageUrl} label={`Recipe image for ${title}`} style={look.picture} />
      <View style={look.content}>
        <View style={styles.header}>
          <CustomText
            value={title}
            accessibilityRole="header"
            numberOfLines={variant === 'compact' ? 3 : undefined}
            style={[styles.title, look.title]}
          />
          <Button
            title="Share PDF"
            accessibilityLabel="Share recipe as PDF"
            testID={generateTestId('recipe-share-pdf')}
            LeadingIcon={<FilePdfIcon />}
            disabled={!chatId}
            aria-busy={isSending}
            onPress={() => sharePdf()}
            width="auto"
            height={32}
            paddingHorizontal={12}
            borderRadius={16}
            buttonColor={isSending ? colors.brindleDarker : colors.brindleDark}
            titleColor={colors.white}
            fontSize={12}
            fontFamily={Fonts.OpenSansBold700}
          />
        </View>
        <View style={styles.summary}>
          {summary.map(({ value, label }) => (
            <View key={label} accessible style={styles.figure}>
              <CustomText value={value} style={styles.value} />
              <CustomText value={label} style={styles.label} />
            </View>
          ))}
        </View>
        {onViewFullRecipe && (
          <Button
            title="View Full Recipe"
            accessibilityLabel="View full recipe"
            testID={generateTestId('recipe-view-full')}
            variant="primary"
            marginTop={16}
            onPress={onViewFullRecipe}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Both sheets carry the same four keys, even where one is empty, so look.card or look.content
 * exists for either variant.
 */
const looks = {
  compact: StyleSheet.create({
    card: { borderRadius: 30 },
    picture: { height: 160 },
    content: { marginHorizontal: 16, marginBottom: 16 },
    title: { fontSize: 17, letterSpacing: -0.36 },
  }),
  full: StyleSheet.create({
    card: {},
    picture: { height: 259, borderRadius: 20 },
    content: {},
    title: { fontSize: 20, letterSpacing: -0.4 },
  }),
};

/**
 * Hiding the overflow clips the picture to the compact card's corners of 30. The full card has no
 * radius, so its picture brings its own.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingVertical: 16 },
  title: {
    flex: 1,
    alignSelf: 'center',
    fontFamily: Fonts.OpenSansExtraBold800,
    textTransform: 'uppercase',
    color: colors.charcoalDark,
  },
  summary: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.skyBase,
  },
  figure: { flex: 1 },
  value: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 16, textAlign: 'center', color: colors.charcoalDark },
  label: { fontSize: 12, textAlign: 'center', color: colors.greyLighter },
});
