/*
 * Builds the chat history with which one seeded customer starts: conversations of one exchange
 * each, about coffee, a recipe and a photo of tomatoes. The photo is drawn here as SVG and saved
 * to the shop's uploads, so the history reads it back like one that was sent in. Questions are
 * ready-made, while product and dish ids come from the catalogue and the cookbook.
 */
import { box, circle, ellipse, line, picture, rect } from '../catalogue/pictures/svg';
import { productNamed } from '../catalogue/products';
import { HOUR_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import type { Shop } from '../core/shop';
import type { ByUid } from '../core/stored';
import { seededCustomer } from '../customer/customer';
import type { Chats, Exchange, KeptConversation } from './conversations';
import { cookbook } from './cookbook';
import { dishId } from './recipes';
import { recipeAnswer } from './rules';

/**
 * Later shapes cover earlier ones: shadow, fruit, highlight, stalk. The highlight scales with the
 * radius, but the stalk has one size for all.
 */
const tomato = (x: number, y: number, radius: number) =>
  ellipse(x + 6, y + 10, radius, radius, '#000', 0.15) +
  circle(x, y, radius, '#dc3a2c') +
  ellipse(x - radius / 2.4, y - radius / 2.4, radius / 5, radius / 7, '#fff', 0.45) +
  line(`M${x} ${y}l-16-7m16 7 3-17m-3 17 17-2m-17 2 8 15m-8-15-12 13`, '#2c7a3b', 6);

const TOMATOES_ON_A_BOARD = picture(
  320,
  320,
  rect(box(0, 0, 320, 320), '#e9e4dc') +
    rect(box(24, 36, 272, 248), '#d2a46c', 28) +
    tomato(112, 120, 52) +
    tomato(218, 146, 46) +
    tomato(144, 220, 44),
);

const idsOf = (...names: string[]) => names.map((name) => productNamed(name).id);

export function seedChats(shop: Shop): ByUid<Chats> {
  const conversation = (hoursAgo: number, exchange: Omit<Exchange, 'chatId' | 'askedAt'>): KeptConversation => ({
    conversationId: newObjectId(),
    exchanges: [{ ...exchange, chatId: newObjectId(), askedAt: shop.now() - hoursAgo * HOUR_MS }],
  });
  // Newest first, at 5, 50 and 100 hours, all within the 168 hours after which `conversationsOf`
  // leaves a chat out. The first one becomes the current one below.
  const conversations = [
    conversation(5, {
      question: 'Show me coffee',
      text: 'Here is what I found at your store.',
      productIds: idsOf('Kettle & Clove Ground Coffee 250 g', 'Kettle & Clove Instant Coffee 200 g'),
    }),
    ...cookbook
      .slice(0, 1)
      .map((dish) =>
        conversation(50, { question: `${dish.title} recipe`, text: recipeAnswer(dish).text, dishId: dishId(dish) }),
      ),
    conversation(100, {
      question: 'Do you have tomatoes like these?',
      photo: { mimeType: 'image/svg+xml', uploadId: shop.uploads.save(Buffer.from(TOMATOES_ON_A_BOARD)) },
      text: 'I cannot see photos, so I go by your words.\n\nHere is what I found at your store.',
      productIds: idsOf('Little Acre Vine Tomatoes 1 kg', 'Casa Lenzi Chopped Tomatoes 400 g'),
    }),
  ];
  return {
    [seededCustomer(shop, 7).uid]: { conversations, currentId: conversations[0]?.conversationId, evaluations: [] },
  };
}
