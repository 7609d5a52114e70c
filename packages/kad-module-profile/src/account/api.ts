import type { ProfilePictureUpload } from 'kad-contracts/customer';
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
  makeAuthApiCall,
  writeCall,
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
import { DETAILS, getPaidTierProfile } from './storedProfile';

export interface ProfileUpdateDetails {
  firstName: string;
  lastName: string;
  /** With its calling code. */
  mobileNumber: string;
  email: string;
}

const POST_PROFILE_PICTURE = (id: string) => customerUrl(id, '/profile-picture-v2');
export const GET_PROFILE_PICTURE = (id: string) => customerUrl(id, '/profile-picture');

const call = <Reply>(request: Omit<APICall, 'moduleId'>) => makeApiCall<Reply>({ ...request, moduleId: MODULE_ID });

const lookUp = (details: Record<string, string>) =>
  call<UserExistsResponse>({ method: 'GET', url: VERIFY_USER_EXISTS, headers: { ...details, ...gatewayHeaders() } });

const pictureHeaders = (userId: string, accessToken: string) => ({
  access_token: accessToken,
  UserId: userId,
  Authorization: bearer(accessToken),
  'x-api-key': getAppKeyWhenReady(AppKeys.API_KEY_KUDO_SAVINGS),
});

export const ProfileApi = {
  verifyCell: (mobileNumber: string) => lookUp({ mobileNumber }),

  /** With an empty `idNumber` the gateway answers for the e-mail address. */
  verifyIfUserExistsInCiam: (mobileNumber: string, idNumber: string, email: string) =>
    lookUp({ mobileNumber, idNumber, email }),

  getProfilePicture: (userId: string, accessToken: string) =>
    call({ method: 'GET', url: GET_PROFILE_PICTURE(userId), headers: pictureHeaders(userId, accessToken) }),

  uploadProfilePicture: (userId: string, accessToken: string, data: ProfilePictureUpload) =>
    call({ method: 'POST', url: POST_PROFILE_PICTURE(userId), headers: pictureHeaders(userId, accessToken), data }),

  generateOTP: (data: PinRequest) =>
    call<PinReference>({ method: 'POST', url: POST_GENERATEOTP, headers: gatewayHeaders(), data }),

  verifyOTP: (data: PinCheckRequest) =>
    call<PinCheckResponse>({ method: 'POST', url: POST_VERIFYOTP, headers: gatewayHeaders(), data }),

  UpdateCustomerDetails: defineWrite({
    subject: (_update: { accessToken: string; details: ProfileUpdateDetails }) => 'the own details',
    send: ({ accessToken, details }) =>
      writeCall(
        {
          method: 'PATCH',
          url: PATCH_CUSTOMER,
          moduleId: MODULE_ID,
          headers: { access_token: accessToken, ...gatewayHeaders() },
          data: { ...details, accessToken },
        },
        makeAuthApiCall,
      ),
    look: ({ details }) =>
      lookIn(getPaidTierProfile(), ({ response }) => DETAILS.every((name) => response?.[name] === details[name])),
  }),
};
