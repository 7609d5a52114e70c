/*
 * Draws one chat message: a question as photo and chip on the right, an answer as a column of
 * text, recipe, products, pills and thumbs, as far as it has them. Presses and the position of a
 * question go back to the parent through callbacks. The memo compares props by identity, so the
 * parent must pass stable callbacks and a new `message` object whenever its content changes.
 */
import { Chip, Fonts, theme } from 'kad-ui-library';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SmartBasketJourney } from '../../constants';
import { ProductRow } from '../../delivery/ProductRow';
import type { NimbiRecipeCard } from '../../recipe/extractRecipe';
import { RecipeCard } from '../../recipe/RecipeCard';
import { Picture } from '../../ui/Picture';
import { getTextBlockValue, hasVisibleMessageContent, type NimbiChatMessage } from '../conversation/messages';
import { recordFailure } from '../recordFailure';
import { closeOpenStrong } from './markdownBlocks';
import { NimbiChatBubble } from './NimbiChatBubble';
import { NimbiFeedbackRow } from './NimbiFeedbackRow';
import { NimbiFollowUpPills } from './NimbiFollowUpPills';

interface MessageProps {
  message: NimbiChatMessage;
  /** It is the answer that is still arriving or being typed out. */
  isComing: boolean;
  /**
   * Undefined draws no pills; an empty list would still mount their container with its margin.
   */
  followUpPills?: string[];
  onFollowUpPillPress(pill: string): void;
  onViewFullRecipe(recipe: NimbiRecipeCard, feedbackChatId?: string): void;
  /**
   * `y` is relative to the direct parent view, not to the screen.
   */
  onUserMessageLayout(id: string, y: number): void;
}

/** Memoised by hand: its list renders at every tick of the typewriter. */
export const NimbiChatMessageView = memo((props: MessageProps) =>
  props.message.role === 'user' ? <Question {...props} /> : <Answer {...props} />,
);

function Question({ message, onUserMessageLayout }: MessageProps) {
  // A question may be a photo alone, in which case the empty text draws no chip.
  const text = getTextBlockValue(message);
  return (
    <View style={styles.question} onLayout={({ nativeEvent }) => onUserMessageLayout(message.id, nativeEvent.layout.y)}>
      {message.imageUri && <Picture uri={message.imageUri} label="Attached image" style={styles.photo} />}
      {text !== '' && (
        <Chip
          value={text}
          variant="dark"
          position="end"
          backgroundColor="#1F2F3B"
          fontColor={theme.colors.white}
          fontFamily={Fonts.OpenSansRegular400}
        />
      )}
    </View>
  );
}

function Answer({ message, isComing, followUpPills, onFollowUpPillPress, onViewFullRecipe }: MessageProps) {
  // Returning null rather than an empty view keeps the bottom margin from showing before there is
  // any content.
  if (!hasVisibleMessageContent(message)) return null;
  const { id, blocks, feedbackChatId } = message;
  // Trimming only decides whether there is a bubble; the text itself keeps its white space. While
  // the answer is coming it passes through `closeOpenStrong` first.
  const text = getTextBlockValue(message);
  // Only the first recipe block is drawn, and likewise the first products block. The card prefers
  // the recipe's own chat id, while `onViewFullRecipe` is given the message's.
  const recipe = blocks.find((block) => block.type === 'recipe')?.recipe;
  const products = blocks.find((block) => block.type === 'products')?.products;
  // The thumbs need a chat id to send with the score, and wait until the answer has stopped
  // growing.
  const canBeRated = !!feedbackChatId && !isComing;
  // The margin takes the place of the thumbs, which bring their own spacing. While the answer is
  // coming there is neither.
  return (
    <View style={!canBeRated && !isComing && styles.spaced}>
      {text.trim() !== '' && <NimbiChatBubble text={isComing ? closeOpenStrong(text) : text} />}
      {recipe && (
        <View style={styles.recipe}>
          <RecipeCard
            recipe={recipe}
            chatId={recipe.chatId ?? feedbackChatId}
            onShareFailure={recordFailure}
            onViewFullRecipe={() => onViewFullRecipe(recipe, feedbackChatId)}
          />
        </View>
      )}
      {products && (
        <View style={styles.products}>
          <ProductRow
            testID={`nimbi-chat-product-carousel-${id}`}
            products={products}
            addToBasketJourney={SmartBasketJourney.NIMBI_CHAT_JOURNEY}
            bleed={12}
          />
        </View>
      )}
      {followUpPills && (
        <NimbiFollowUpPills
          testID="nimbi-chat-follow-up-pills"
          alignment="left"
          pills={followUpPills}
          onPillPress={onFollowUpPillPress}
        />
      )}
      {canBeRated && <NimbiFeedbackRow chatId={feedbackChatId} />}
    </View>
  );
}

/**
 * A question is as wide as its content, up to 80% of the row.
 */
const styles = StyleSheet.create({
  question: { alignSelf: 'flex-end', alignItems: 'flex-end', maxWidth: '80%', marginBottom: 24 },
  photo: { width: 160, height: 160, marginBottom: 6, borderRadius: 12 },
  spaced: { marginBottom: 24 },
  recipe: { marginVertical: 16 },
  products: { marginVertical: 12 },
});
