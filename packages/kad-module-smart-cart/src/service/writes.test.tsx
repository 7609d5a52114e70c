/*
 * Runs the writes of `NimbiApi` against backend services in this process. For each write it names
 * the arguments, the value to look up in the account and what that value becomes.
 */
import type { ChatEvaluationRequest, Conversation } from 'kad-contracts/assistant';
import { testWrites } from 'kad-engine/test-writes';
import { assistantService } from 'local-backend/src/assistant/service';
import { catalogueService } from 'local-backend/src/catalogue/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { NimbiApi } from './NimbiApi';

// The delivery package, whose slices these are, is not part of this test.
jest.mock('../delivery/state', () => ({
  ...jest.requireActual('../delivery/state'),
  // The slices may be empty but must exist, because the request code reads one level into each.
  deliveryState: () => ({ catalogue: {}, deliveryAddress: {}, user: {} }),
}));

interface Account {
  assistant: { conversations: Conversation[]; evaluations: ChatEvaluationRequest[] };
}

/**
 * A rating needs the id of a chat, so a question is asked first and the id is read from the
 * answer's text. Without a finished answer the id is empty.
 */
async function answerId() {
  const outcome = await NimbiApi.streamChatCompletion({ query: 'coffee' });
  const answer = outcome !== 'signed out' && outcome.state === 'done' ? outcome.result : '';
  return /"chatId":"(\w+)"/.exec(answer)?.[1] ?? '';
}

testWrites(
  NimbiApi,
  {
    streamChatCompletion: {
      args: () => ({ query: 'tea' }),
      held: ({ assistant }: Account) => assistant.conversations[0]?.preview,
      becomes: 'tea',
    },
    sendChatEvaluation: {
      args: async () => ({ chatId: await answerId(), score: 1 as const }),
      held: ({ assistant }: Account) => assistant.evaluations[0]?.score,
      becomes: 1,
    },
  },
  { startServices: () => backendInProcess(catalogueService, assistantService) },
);
