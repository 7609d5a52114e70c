import type { CustomerProfile, ProfilePictureUpload } from 'kad-contracts/customer';
import type {
  PinCheckRequest,
  PinCheckResponse,
  PinReference,
  PinRequest,
  UserExistsResponse,
} from 'kad-contracts/gateway';
import {
  type APICall,
  AppKeys,
  bearer,
  defineWrite,
  getAppKeyWhenReady,
  lookIn,
  makeApiCall,
  notSent,
  writeCall,
  writeCallWithRefresh,
} from 'kad-engine';
import { MODULE_ID } from '../constants';
import {
  customerUrl,
  gatewayHeaders,
  PATCH_CUSTOMER,
  POST_GENERATEOTP,
  POST_VERIFYOTP,
  VERIFY_USER_EXISTS,
} from '../services';
import { DETAILS, getCustomerRecord, getPaidTierProfile } from './storedProfile';

export interface ProfileUpdateDetails {
  firstName: string;
  lastName: string;
  /** With its calling code. */
  mobileNumber: string;
  email: string;
}

const POST_PROFILE_PICTURE = (id: string) => customerUrl(id, '/profile-picture-v2');
export const GET_PROFILE_PICTURE = (id: string) => customerUrl(id, '/profile-picture');

const lookUp = (details: Record<string, string>) =>
  makeApiCall<UserExistsResponse>({
    url: VERIFY_USER_EXISTS,
    moduleId: MODULE_ID,
    headers: { ...details, ...gatewayHeaders() },
  });

const post = <Reply>(url: string, headers: APICall['headers'], data: object) =>
  writeCall<Reply>({ method: 'POST', url, moduleId: MODULE_ID, headers, data });

const pictureHeaders = (userId: string, accessToken: string) => ({
  access_token: accessToken,
  UserId: userId,
  Authorization: bearer(accessToken),
  'x-api-key': getAppKeyWhenReady(AppKeys.API_KEY_KUDO_SAVINGS),
});

interface PictureUpload {
  /** Names the picture that this one replaces: only beside it can one tell afterwards whether this one was stored. */
  record?: Pick<CustomerProfile, 'identifier' | 'profilePicture'>;
  accessToken: string;
  data: ProfilePictureUpload;
}

export const ProfileApi = {
  verifyCell: (mobileNumber: string) => lookUp({ mobileNumber }),

  /** With an empty `idNumber` the gateway answers for the e-mail address. */
  verifyIfUserExistsInCiam: (mobileNumber: string, idNumber: string, email: string) =>
    lookUp({ mobileNumber, idNumber, email }),

  getProfilePicture: (userId: string, accessToken: string) =>
    makeApiCall({
      url: GET_PROFILE_PICTURE(userId),
      moduleId: MODULE_ID,
      headers: pictureHeaders(userId, accessToken),
    }),

  uploadProfilePicture: defineWrite({
    // Another photo is no correction of this one: it is simply sent.
    subject: ({ data }: PictureUpload) => data.image,
    send: ({ record: { identifier } = {}, accessToken, data }) =>
      identifier
        ? post(POST_PROFILE_PICTURE(identifier), pictureHeaders(identifier, accessToken), data)
        : notSent("The customer's record is missing"),
    look: ({ record }) =>
      lookIn(getCustomerRecord(), ({ userProfile }) => {
        const picture = userProfile?.profilePicture;
        return !!picture && picture !== record?.profilePicture;
      }),
  }),

  generateOTP: defineWrite({
    subject: ({ target }: PinRequest) => target.identifier,
    send: (request) => post<PinReference>(POST_GENERATEOTP, gatewayHeaders(), request),
    isComplete: ({ reference }) => reference,
    noLook: "A PIN's reference stands in the answer only. The next press sends another PIN.",
  }),

  verifyOTP: defineWrite({
    subject: ({ target }: PinCheckRequest) => target.reference,
    send: (check) => post<PinCheckResponse>(POST_VERIFYOTP, gatewayHeaders(), check),
    noLook: 'Nothing shows that a number is proven, and a right PIN is refused when it is sent again.',
  }),

  UpdateCustomerDetails: defineWrite({
    subject: (_update: { accessToken: string; details: ProfileUpdateDetails }) => 'the own details',
    send: ({ accessToken, details }) =>
      writeCallWithRefresh({
        method: 'PATCH',
        url: PATCH_CUSTOMER,
        moduleId: MODULE_ID,
        headers: { access_token: accessToken, ...gatewayHeaders() },
        data: { ...details, accessToken },
      }),
    look: ({ details }) =>
      lookIn(getPaidTierProfile(), ({ response }) => DETAILS.every((name) => response?.[name] === details[name])),
  }),
};
