/*
 * Builds the address and headers with which a protected document or picture is fetched. The two
 * exported builders work out an address and pass it to buildPharmacyDocumentSource, which adds the
 * signed-in customer's credentials. Without an address or credentials the result is undefined, so
 * callers must be ready to show nothing.
 */
import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { getStore } from 'kad-engine';
import { CHANNEL, Relationship } from '../constants';
import { AUTH_BASE_URL } from '../requests';
import { documentUrl } from './api';

/** For the engine's picture, PDF and download adapters, which send the headers to the retailer's own hosts only. */
export interface AuthenticatedSource {
  uri: string;
  headers: { Authorization: string; Userid: string; channel: string };
}

/**
 * Needs both the user id and the token; half a pair counts as signed out.
 */
function getAuthCredentials() {
  const state = getStore()?.getState();
  const userId = state?.auth.userProfile.userId;
  const accessToken = state?.tokens.accessToken;
  return userId && accessToken ? { userId, accessToken } : undefined;
}

function buildPharmacyDocumentSource(uri?: string | null): AuthenticatedSource | undefined {
  const credentials = getAuthCredentials();
  if (!uri || !credentials) return undefined;
  const { userId, accessToken } = credentials;
  // The token is the one in the store at this moment; a source kept for later still holds it.
  return { uri, headers: { Authorization: `Bearer ${accessToken}`, Userid: userId, channel: CHANNEL } };
}

export const buildPharmacyDocumentSourceById = (id?: string | null) =>
  buildPharmacyDocumentSource(id && documentUrl(id));

/** The customer's own picture, which the customer service keeps. */
function buildRushkoProfileImage() {
  const userId = getAuthCredentials()?.userId;
  return buildPharmacyDocumentSource(
    userId && `${AUTH_BASE_URL}/customers/${encodeURIComponent(userId)}/profile-picture`,
  );
}

/**
 * A missing patient is not Self and has no picture address, so the result is undefined.
 */
export const getProfileAvatarSource = (patient?: Pick<PharmacyPatient, 'relationship' | 'profilePictureURL'> | null) =>
  patient?.relationship === Relationship.Self
    ? buildRushkoProfileImage()
    : buildPharmacyDocumentSource(patient?.profilePictureURL);
