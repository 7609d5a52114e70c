import { defineWrite, ServiceTicket, ServiceTicketAPI, type UserProfile } from 'kad-engine';
import { MODULE_ID } from '../constants';

export const AccountDeletionApi = {
  generateServiceTicket: defineWrite({
    subject: (_customer: { profile: UserProfile; cardNumber?: string }) => 'the account',
    send: ({ profile, cardNumber }) =>
      ServiceTicketAPI.generateServiceTicket(MODULE_ID, deletionTicket(profile, cardNumber)),
    noLook: 'Nobody can read which tickets were filed. A second request asks for the same.',
  }),
};

const deletionTicket = ({ firstName, lastName, mobileNumber, email }: UserProfile, cardNumber?: string) => ({
  device: [{ key: ServiceTicket.DEVICE_KEY, value: ServiceTicket.DEVICE }],
  contact: [
    {
      name: firstName,
      surname: lastName,
      contactDetails: [
        { name: ServiceTicket.MOBILE, type: ServiceTicket.MOBILE_TYPE, value: mobileNumber },
        { name: ServiceTicket.EMAIL, type: ServiceTicket.EMAIL_TYPE, value: email },
      ],
    },
  ],
  domain: {
    id: 'Rushko_OFC',
    name: 'Rushko_OFC',
    referenceTypes: [
      { id: ServiceTicket.REFERENCE_TYPE_ID, name: ServiceTicket.REFERENCE_TYPE_NAME, value: cardNumber },
    ],
  },
  message: {
    subject: 'Please Delete My Account',
    content: 'Please Delete My Account I do not want to deal with Rushko anymore',
    type: { id: 'complaint', name: 'complaint' },
  },
  store: { id: ServiceTicket.STORE_ID },
  attachments: [],
});
