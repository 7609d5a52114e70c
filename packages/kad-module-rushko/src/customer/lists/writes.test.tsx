import type { MyList } from 'kad-contracts/lists';
import { listsService } from 'local-backend/src/lists/service';
import { testDeliveryWrites } from '../../api/testing';
import * as api from './api';
import { currentUserId } from './listActions';
import { productIdsOf } from './rules';

type Account = { lists: MyList[] };

/** The first is the customer's own; the second is a friend's. */
async function lists() {
  const { result } = await api.getMyListByUserId(currentUserId());
  const [joined, own] = result?.lists ?? [];
  if (!own || !joined) throw new Error('The customer has no lists');
  return { own, joined, listId: own.id, userId: currentUserId() };
}

const names = ({ lists }: Account) => lists.map(({ Name }) => Name);
const ownList = ({ lists }: Account) => lists.find(({ Name }) => Name !== 'Braai Day');

testDeliveryWrites(api, [listsService], {
  createNewList: {
    args: () => ({
      name: 'Picnic',
      owner: currentUserId(),
      productIds: ['bread'],
      image: '',
      collaboratorIds: [],
      invitedPhoneNumbers: [],
    }),
    held: names,
    becomes: ['Braai Day', 'Weekly Basics', 'Picnic'],
  },
  deleteMyList: { args: lists, held: names, becomes: ['Braai Day'] },
  removeCollaboratorToMyListById: {
    args: async () => ({ listId: (await lists()).joined.id, userId: currentUserId() }),
    held: names,
    becomes: ['Weekly Basics'],
  },
  updateMyListName: {
    args: async () => ({ ...(await lists()), name: 'Basics' }),
    held: names,
    becomes: ['Braai Day', 'Basics'],
  },
  updateMyListImage: {
    args: async () => ({ ...(await lists()), image: btoa('\x89PNG\r\n\x1a\n') }),
    held: (account: Account) => ownList(account)?.ImageId,
    becomes: expect.any(String),
  },
  addProductsToMyList: {
    args: async () => ({ ...(await lists()), productIds: ['bread'] }),
    held: (account: Account) => productIdsOf(ownList(account) as MyList).slice(6),
    becomes: ['bread'],
  },
  removeProductsFromMyList: {
    args: async () => {
      const { own, listId } = await lists();
      return { listId, productIds: productIdsOf(own).slice(1) };
    },
    held: (account: Account) => productIdsOf(ownList(account) as MyList).length,
    becomes: 1,
  },
  addPhoneNumberToMyListById: {
    args: async () => ({ ...(await lists()), mobile: '27831112222' }),
    held: (account: Account) => ownList(account)?.InvitedPhoneNumbers?.slice(1),
    becomes: ['27831112222'],
  },
  addCollaboratorsToMyListById: {
    args: () => ({ list: { id: '6600000000000000000000b1' }, userId: currentUserId() }),
    held: names,
    becomes: ['Month End', 'Braai Day', 'Weekly Basics'],
  },
});
