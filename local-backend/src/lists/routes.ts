import type { Success } from 'kad-contracts/common';
import type { LinkedUsersResponse, ListResponse, ListsResponse } from 'kad-contracts/lists';
import * as v from 'valibot';
import { newObjectId } from '../core/objectId';
import { del, get, post, put } from '../core/route';
import { text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import {
  addProducts,
  linkedUsersOf,
  listAsSeenBy,
  listsOf,
  listWithId,
  requireMember,
  requireOwner,
  type StoredList,
} from './lists';
import { saveListPhoto } from './photos';

const LISTS = '/catalogue/api/products/mylists';
const LIST = `${LISTS}/:listId`;

const name = v.pipe(text, v.maxLength(100));
const image = v.pipe(v.string(), v.maxLength(10_000_000), v.regex(/^[A-Za-z0-9+/]*={0,2}$/, 'No Base64'));
const productIds = v.array(text);
const numbers = v.object({ InvitedPhoneNumbers: v.array(v.pipe(text, v.digits())) });

interface ListCall {
  shop: Shop;
  customer: Customer;
  params: { listId: string };
}

function listOfMember({ shop, customer, params }: ListCall) {
  const list = listWithId(shop, params.listId);
  requireMember(list, customer);
  return list;
}

function changed(shop: Shop, list: StoredList, change: Partial<StoredList> = {}): Success {
  Object.assign(list, change, { updatedOn: new Date(shop.now()).toISOString() });
  return { success: true };
}

export const listRoutes = [
  post(`${LISTS}/create`, {
    body: v.object({ name, owner: text, productIds, image, invitedPhoneNumbers: v.array(v.string()) }),
  }).answers<ListResponse>(({ shop, customer, body }) => {
    requireOwnId(customer, body.owner);
    const list: StoredList = {
      id: newObjectId(),
      Name: body.name,
      ImageId: body.image ? saveListPhoto(shop, body.image) : undefined,
      Owner: customer.identifier,
      CollaboratorIds: [],
      InvitedPhoneNumbers: body.invitedPhoneNumbers,
      Products: [],
      createdOn: new Date(shop.now()).toISOString(),
    };
    addProducts(list, customer, body.productIds);
    shop.state.lists.lists.push(list);
    return { success: true, list };
  }),

  get(`${LISTS}/:customerId/get-lists`).answers<ListsResponse>(({ shop, customer }) => ({
    success: true,
    lists: listsOf(shop, customer),
  })),

  get(LIST).answers<ListResponse>(({ shop, customer, params }) => ({
    success: true,
    list: listAsSeenBy(listWithId(shop, params.listId), customer),
  })),

  del(LIST).answers<Success>(({ shop, customer, params }) => {
    const list = listWithId(shop, params.listId);
    requireOwner(list, customer);
    shop.state.lists.lists = shop.state.lists.lists.filter((other) => other !== list);
    return { success: true };
  }),

  put(LIST, { body: v.union([v.strictObject({ name }), v.strictObject({ image })]) }).answers<Success>((call) => {
    const { shop, customer, body } = call;
    const list = listOfMember(call);
    if ('image' in body) return changed(shop, list, { ImageId: saveListPhoto(shop, body.image) });
    requireOwner(list, customer);
    return changed(shop, list, { Name: body.name });
  }),

  post(`${LIST}/add-products`, { body: v.object({ userId: text, productIds }) }).answers<Success>((call) => {
    const list = listOfMember(call);
    requireOwnId(call.customer, call.body.userId);
    addProducts(list, call.customer, call.body.productIds);
    return changed(call.shop, list);
  }),

  post(`${LIST}/remove-products`, { body: v.object({ productIds }) }).answers<Success>((call) => {
    const list = listOfMember(call);
    const Products = list.Products.filter(({ productId }) => !call.body.productIds.includes(productId));
    return changed(call.shop, list, { Products });
  }),

  post(`${LIST}/add-numbers`, { body: numbers }).answers<Success>((call) => {
    const list = listOfMember(call);
    const InvitedPhoneNumbers = [...new Set([...list.InvitedPhoneNumbers, ...call.body.InvitedPhoneNumbers])];
    return changed(call.shop, list, { InvitedPhoneNumbers });
  }),

  post(`${LIST}/remove-numbers`, { body: numbers }).answers<Success>((call) => {
    const list = listOfMember(call);
    const InvitedPhoneNumbers = list.InvitedPhoneNumbers.filter(
      (each) => !call.body.InvitedPhoneNumbers.includes(each),
    );
    return changed(call.shop, list, { InvitedPhoneNumbers });
  }),

  // One adds and removes only oneself: other ids in these two bodies are ignored.
  post(`${LIST}/add-collaborators`, { body: v.object({ collaboratorIds: v.array(text) }) }).answers<Success>(
    ({ shop, customer, params, body }) => {
      const list = listWithId(shop, params.listId);
      const own = body.collaboratorIds.filter((id) => id === customer.identifier);
      return changed(shop, list, { CollaboratorIds: [...new Set([...list.CollaboratorIds, ...own])] });
    },
  ),

  post(`${LIST}/remove-collaborator`, { body: v.object({ collaboratorId: text }) }).answers<Success>(
    ({ shop, customer, params, body }) => {
      const list = listWithId(shop, params.listId);
      const CollaboratorIds = list.CollaboratorIds.filter(
        (id) => id !== body.collaboratorId || id !== customer.identifier,
      );
      return changed(shop, list, { CollaboratorIds });
    },
  ),

  get(`${LIST}/linked-users`).answers<LinkedUsersResponse>((call) => ({
    users: linkedUsersOf(call.shop, listOfMember(call)),
  })),
];
