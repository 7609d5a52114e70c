/*
 * Holds the state of one chat and changes it on calls from the screen and on streamed answers. For
 * a question, sendMessage starts runTurn, beginTurn adds the question and an empty answer, and the
 * stream's events go through a Turn, whose listeners write back into the state. Two guards keep
 * late results out: a request number for start-ups, and a comparison with the current turn for
 * answers. So resume and beginTurn raise the number and give up the old turn before they touch the
 * messages.
 */
import { announceMessage, getCurrentRouteName, safeNavigate, whenSigningOut } from 'kad-engine';
import { deliveryState, getNimbiState } from '../../delivery/state';
import type { NimbiRecipeCard } from '../../recipe/extractRecipe';
import { getFriendlyStreamErrorMessage, getWriteErrorMessage, resultOf } from '../../service/failures';
import { NimbiApi } from '../../service/NimbiApi';
import { trackChatPromptsEvent, trackChatStartedEvent } from '../analytics';
import type { NimbiChatImage } from '../input/useNimbiChatImagePicker';
import { ObservableState } from '../ObservableState';
import { recordFailure } from '../recordFailure';
import { getBufferedStreamChunk, wholeText } from '../stream/bufferedText';
import { type Greeting, getGreetingSessionState, NO_GREETING } from '../stream/greeting';
import { BLANK_LINE, type NimbiSseEvent, parseSseChunk } from '../stream/parseSse';
import { reduceNimbiStreamEvents } from '../stream/streamState';
import { mapNimbiChatHistoryToMessages } from './historyMessages';
import { getTextBlockValue, type NimbiChatMessage } from './messages';
import type { TurnProgress } from './renderState';
import { mapNimbiChatProducts, streamNimbiChatMessage } from './session';
import { APOLOGY, Turn } from './Turn';

const RECIPE_ROUTE = 'module-smart-cart-ViewFullRecipe';

interface ConversationState extends TurnProgress, Greeting {
  /** Rises when the messages are replaced, so that scroll position and feedback start afresh. */
  transcriptKey: number;
  inputText: string;
  isInitializingChat: boolean;
  isCartRefreshing: boolean;
  /**
   * Outlives the turn, unlike the anchor below, because the follow-up pills belong to this answer.
   */
  activeNimbiMessageId?: string;
  /** The question that stays at the top of the view while its answer grows. */
  anchorMessageId?: string;
}

// Asked again, the assistant would put the same things into the basket a second time.
const BASKET_CHANGED = 'Sorry, my answer got lost, but your basket has changed. Please check it before you ask again.';
const BASKET_UNKNOWN = 'Sorry, my answer got lost. Please check your basket before you ask again.';

/**
 * The last two are named although undefined: update merges, so a missing key would keep its old
 * value.
 */
const NO_TURN = {
  isAwaitingStream: false,
  isTyping: false,
  streamFollowUpPills: [],
  hasStreamedCards: false,
  activeNimbiMessageId: undefined,
  anchorMessageId: undefined,
} satisfies Partial<ConversationState>;

/** The way to the basket closes the chat, and the service keeps no pills: these return with their answer. */
let lastPills: { chatId?: string; pills: string[] } | undefined;
// The pills are kept outside the Conversation and outlive it, so they have to be dropped before
// another customer signs in.
whenSigningOut(() => {
  lastPills = undefined;
});

/** To compare: what is in the basket, and how much of it. */
const basketContent = () =>
  deliveryState()
    .cart.cartLineItems.map(({ productId, quantity }) => `${productId} ${quantity}`)
    .sort()
    .join();

/** What the chat screen shows. No request is cancelled: one that the customer has moved on from is only ignored. */
export class Conversation extends ObservableState<ConversationState> {
  /** The latest one. It stays after its end, for its follow-up pills. */
  private turn?: Turn;
  /**
   * Each start-up takes the next number, and its result counts only while that number is the
   * latest.
   */
  private initRequestId = 0;
  /**
   * Keeps the start event to once per conversation; a stored conversation with a question in it
   * counts as started.
   */
  private hasUserMessage = false;

  constructor(private readonly getAndUpdateAllCarts: () => Promise<{ sixtyMinCart: unknown; oneDayCart: unknown }>) {
    super({
      ...NO_TURN,
      ...NO_GREETING,
      chatMessages: [],
      transcriptKey: 0,
      inputText: '',
      isInitializingChat: true,
      isCartRefreshing: false,
    });
  }

  /** The service answers with the conversation that it keeps, or with a greeting. */
  loadInitialConversation() {
    return this.initialize('Failed to initialize Nimbi chat session', async () => {
      const answer = wholeText(resultOf(await NimbiApi.openChat()));
      // An event ends at a blank line, so one is added to complete the last event.
      return parseSseChunk(answer + BLANK_LINE).events;
    });
  }

  startNewChat() {
    // Clears the chat at once, and has to come before initialize: resume raises the number and
    // would outdate the new request.
    this.resume(undefined);
    return this.initialize('Failed to create Nimbi chat session', async () => {
      const answer = getBufferedStreamChunk(await NimbiApi.createChatSession());
      return parseSseChunk(answer + BLANK_LINE).events;
    });
  }

  /** Replaces all that is shown by a stored conversation. */
  resume(payload: unknown) {
    this.initRequestId++;
    this.giveUpTurn();
    // A start-up that has just been outdated no longer lowers isInitializingChat itself.
    this.update({ ...NO_GREETING, inputText: '', isInitializingChat: false });
    this.showHistory(payload);
  }

  setInputText(inputText: string) {
    this.update({ inputText });
  }

  /** Gives false when nothing is sent: there is nothing to send, or an answer is still coming. */
  sendMessage(text: string, { image, isPill }: { image?: NimbiChatImage; isPill?: boolean } = {}): boolean {
    const query = text.trim();
    if (this.get().isAwaitingStream || (!query && !image)) return false;
    const uuid = getNimbiState().userId ?? '';
    if (isPill) trackChatPromptsEvent({ uuid, prompt: text });
    else if (query && !this.hasUserMessage) {
      this.hasUserMessage = true;
      trackChatStartedEvent({ uuid });
    }
    // Not awaited: beginTurn runs before the first wait, so isAwaitingStream is already true on
    // return and a second tap is refused.
    this.runTurn(query, image);
    return true;
  }

  viewFullRecipe(recipe: NimbiRecipeCard, feedbackChatId?: string) {
    // Set before navigating, because the blur that follows would otherwise give up the running
    // answer.
    if (this.turn) this.turn.hasOpenedRecipe = true;
    this.openFullRecipe(recipe, feedbackChatId);
  }

  /** Another screen has come in front. */
  blur() {
    if (this.get().isAwaitingStream && !this.turn?.hasOpenedRecipe) this.giveUpTurn();
  }

  close() {
    this.initRequestId++;
    this.giveUpTurn();
  }

  private async initialize(failureMessage: string, load: () => Promise<NimbiSseEvent[]>) {
    const id = ++this.initRequestId;
    this.update({ isInitializingChat: true });
    try {
      const events = await load();
      if (id !== this.initRequestId) return;
      this.showHistory(reduceNimbiStreamEvents(events).chatHistoryPayload);
      this.update(getGreetingSessionState(events));
    } catch (failure) {
      recordFailure(failureMessage, failure);
    }
    // An outdated request leaves the flag alone, since a newer one may still be loading.
    if (id === this.initRequestId) this.update({ isInitializingChat: false });
  }

  private showHistory(payload: unknown) {
    const chatMessages = mapNimbiChatHistoryToMessages({ payload, mapProducts: mapNimbiChatProducts });
    this.hasUserMessage = chatMessages.some(({ role }) => role === 'user');
    this.update({ chatMessages, transcriptKey: this.get().transcriptKey + 1 });
    const answer = chatMessages.at(-1);
    // Without the first check, an answer without an id would match pills stored without one, as
    // undefined equals undefined.
    if (lastPills?.chatId && answer?.feedbackChatId === lastPills.chatId) {
      this.update({ activeNimbiMessageId: answer.id, streamFollowUpPills: lastPills.pills });
    }
  }

  private async runTurn(query: string, image?: NimbiChatImage) {
    const turn = this.beginTurn(query, image?.uri);
    // Taken before the request goes out, for example as bread 1,milk 2. It is sorted, so a changed
    // order alone is no change.
    const basketBefore = basketContent();
    // Used only if the turn fails; a completed answer shows no warning.
    let warning: string | undefined;
    try {
      const outcome = await streamNimbiChatMessage(
        { query, image },
        {
          onEvents: (events) => turn.fold(events),
          onCartUpdateStarted: () => this.update({ isCartRefreshing: true }),
          onCartUpdated: async () => {
            const isKnown = await this.refreshCartsAfterUpdate();
            if (!isKnown) warning = BASKET_UNKNOWN;
            else if (basketContent() !== basketBefore) warning = BASKET_CHANGED;
          },
        },
      );
      // Being signed out is no failure here; finish then puts the apology into an empty answer.
      if (outcome !== 'signed out' && outcome.state !== 'done') throw new Error(getWriteErrorMessage(outcome));
      await turn.finish();
    } catch (failure) {
      recordFailure('Failed to stream Nimbi chat response', failure);
      // A basket warning goes before the message for the failure itself, because asking again
      // could repeat the change.
      turn.showErrorIfEmpty(warning ?? getFriendlyStreamErrorMessage(failure) ?? APOLOGY);
    }
    // The customer has moved on: the flags now belong to a newer turn or to none.
    if (turn !== this.turn) return;
    lastPills = { chatId: turn.answer.feedbackChatId, pills: turn.stream.followUpPills };
    this.update({ isAwaitingStream: false, anchorMessageId: undefined });
    // Asterisks are taken out so that a screen reader does not read out Markdown emphasis.
    announceMessage((turn.stream.streamedText.trim() || getTextBlockValue(turn.answer)).replaceAll('*', ''));
  }

  private beginTurn(text: string, imageUri?: string): Turn {
    this.initRequestId++;
    this.giveUpTurn();
    const now = Date.now();
    const question: NimbiChatMessage = { id: `${now}-user`, role: 'user', blocks: [{ type: 'text', text }], imageUri };
    const turn: Turn = new Turn(
      { id: `${now}-nimbi`, role: 'nimbi', blocks: [] },
      {
        // Replaces the last message, so this turn's answer has to be the last one. It is, because
        // an older turn is given up before messages are added or replaced.
        onAnswer: (answer) => this.update({ chatMessages: [...this.get().chatMessages.slice(0, -1), answer] }),
        onProgress: (progress) => this.update(progress),
        onRecipe: (recipe) => {
          // After a return to the chat the route differs, and a newer recipe must not pull the
          // customer away again.
          const isShown = turn.hasOpenedRecipe && getCurrentRouteName() === RECIPE_ROUTE;
          if (isShown) this.openFullRecipe(recipe, turn.answer.feedbackChatId);
        },
      },
    );
    this.turn = turn;
    this.update({
      chatMessages: [...this.get().chatMessages, question, turn.answer],
      inputText: '',
      isAwaitingStream: true,
      activeNimbiMessageId: turn.answer.id,
      anchorMessageId: question.id,
    });
    return turn;
  }

  private giveUpTurn() {
    this.turn?.giveUp();
    this.turn = undefined;
    this.update(NO_TURN);
  }

  /** False when the carts could not be fetched. */
  private async refreshCartsAfterUpdate(): Promise<boolean> {
    const { sixtyMinCart, oneDayCart } = await this.getAndUpdateAllCarts();
    // One of the two carts is enough.
    const isKnown = !!(sixtyMinCart || oneDayCart);
    if (!isKnown) recordFailure('Failed to refresh carts after Nimbi cart update', 'No carts');
    this.update({ isCartRefreshing: false });
    return isKnown;
  }

  private openFullRecipe({ bonusBuys, products, ...recipe }: NimbiRecipeCard, feedbackChatId?: string) {
    // The deals go into the mapping of the products, so they are left out of the recipe that is
    // passed on. The recipe's own deals go before those of the current turn.
    const deals = bonusBuys ?? this.turn?.stream.productBonusBuys;
    safeNavigate(RECIPE_ROUTE, {
      ...recipe,
      chatId: recipe.chatId ?? feedbackChatId,
      products: products?.map(({ title, items }) => ({ title, items: mapNimbiChatProducts(items, deals) })),
    });
  }
}
