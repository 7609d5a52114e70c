/*
 * Turns the events of one answer into its message and its progress. fold adds new events to the
 * stream state, lets the typewriter show the text bit by bit, and puts a recipe in as soon as it
 * comes; finish waits for the typing and then adds the products. Changes to the message go through
 * write, which replaces the object so that observers see a new value.
 */
import { extractRecipeCardPayload, type NimbiRecipeCard } from '../../recipe/extractRecipe';
import { extractBonusBuys, extractProductsFromPayload } from '../../service/nestedPayloads';
import type { NimbiSseEvent } from '../stream/parseSse';
import { EMPTY_STREAM, reduceNimbiStreamEvents } from '../stream/streamState';
import { appendProductsBlock, appendRecipeBlock, type NimbiChatMessage, upsertTextBlock } from './messages';
import type { TurnProgress } from './renderState';
import { mapNimbiChatProducts } from './session';
import { Typewriter } from './Typewriter';

export const APOLOGY = "Sorry, I couldn't respond right now. Please try again.";

interface Listeners {
  onAnswer(answer: NimbiChatMessage): void;
  onProgress(progress: Partial<TurnProgress>): void;
  onRecipe(recipe: NimbiRecipeCard): void;
}

/** Writes one streamed answer into its message. After `giveUp` its listeners hear nothing more. */
export class Turn {
  stream = EMPTY_STREAM;
  /** The customer has opened a full recipe: the answer goes on behind it. */
  hasOpenedRecipe = false;

  private readonly typewriter = new Typewriter({
    onTextChange: (text) => this.write({ blocks: upsertTextBlock(this.answer.blocks, text) }),
    onTypingChange: (isTyping) => this.listeners?.onProgress({ isTyping }),
  });

  constructor(
    public answer: NimbiChatMessage,
    private listeners?: Listeners,
  ) {}

  fold(events: NimbiSseEvent[]) {
    if (!this.listeners) return;
    const before = this.stream;
    this.stream = reduceNimbiStreamEvents(events, before);
    const { streamedText, followUpPills, latestFeedbackChatId, latestRecipePayload, productBonusBuys } = this.stream;

    // streamedText is the whole text so far, and the typewriter works out what is still to be
    // typed.
    this.typewriter.queueText(streamedText);
    if (latestFeedbackChatId !== before.latestFeedbackChatId) this.write({ feedbackChatId: latestFeedbackChatId });
    // Compared by identity with the state before: otherwise each later chunk would write and
    // report the same recipe again.
    const card = latestRecipePayload !== before.latestRecipePayload && extractRecipeCardPayload(latestRecipePayload);
    if (card) {
      const recipe = { ...card, bonusBuys: card.bonusBuys ?? productBonusBuys };
      this.write({ blocks: appendRecipeBlock(this.answer.blocks, recipe) });
      this.listeners.onRecipe(recipe);
    }
    const hasStreamedCards = this.hasRecipe() || this.products().items.length > 0;
    this.listeners.onProgress({ streamFollowUpPills: followUpPills, hasStreamedCards });
  }

  /** The products follow when the text has been typed out. */
  async finish() {
    await this.typewriter.waitForDrain();
    // Checked again, because giveUp resets the typewriter and thereby ends the wait above.
    if (!this.listeners) return;
    this.showErrorIfEmpty(APOLOGY);
    const { items, bonusBuys } = this.products();
    this.write({ blocks: appendProductsBlock(this.answer.blocks, mapNimbiChatProducts(items, bonusBuys)) });
  }

  /** An answer that has begun keeps what it has. */
  showErrorIfEmpty(text: string) {
    // A recipe alone counts as an answer, and text of nothing but spaces does not.
    if (this.stream.streamedText.trim() || this.hasRecipe()) return;
    // Stops pending typing, which could otherwise write over the error text.
    this.typewriter.reset();
    this.write({ blocks: upsertTextBlock(this.answer.blocks, text) });
  }

  giveUp() {
    // The listeners go first, since reset reports the end of the typing.
    this.listeners = undefined;
    this.typewriter.reset();
  }

  private hasRecipe() {
    return this.answer.blocks.some(({ type }) => type === 'recipe');
  }

  private products() {
    const { productPayload, finalPayload, productBonusBuys } = this.stream;
    // The final payload is the fallback when no separate product payload came.
    const payload = productPayload ?? finalPayload;
    return { items: extractProductsFromPayload(payload), bonusBuys: productBonusBuys ?? extractBonusBuys(payload) };
  }

  private write(changes: Partial<NimbiChatMessage>) {
    this.answer = { ...this.answer, ...changes };
    this.listeners?.onAnswer(this.answer);
  }
}
