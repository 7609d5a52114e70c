import type { Success } from './common';

/** A shopping list. The capitalised keys are the service's. People are named by their `identifier`. */
export interface MyList {
  id: string;
  Name?: string;
  /** A file of the catalogue. */
  ImageId?: string;
  Owner?: string;
  CollaboratorIds?: string[];
  /** Pending invitations, like "27821234567", and the owner's number behind the word "owner". */
  InvitedPhoneNumbers?: string[];
  /** `userId` is who added the product. */
  Products?: { productId: string; userId: string }[];
  createdOn?: string;
  updatedOn?: string;
}

/** A member of a list, or someone who is invited to it. */
export interface LinkedUser {
  id: string;
  firstName?: string;
  lastName?: string;
  mobile?: string;
  profilePicture?: string;
  inviteAccepted: boolean;
}

export interface CreateListRequest {
  name: string;
  owner: string;
  productIds: string[];
  /** Base64 without a prefix, or empty. */
  image: string;
  collaboratorIds: string[];
  invitedPhoneNumbers: string[];
}

export interface ListResponse extends Success {
  list?: MyList;
}

/** Oldest first. */
export interface ListsResponse extends Success {
  lists?: MyList[];
}

export interface LinkedUsersResponse {
  users?: LinkedUser[];
}
