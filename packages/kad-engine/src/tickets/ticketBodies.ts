import { device } from 'kad-platform/device';
import { ServiceTicket } from '../constants';
import type { UserProfile } from '../store/auth';
import type { AppInfoModel } from '../store/device';

interface TypedData {
  mobile?: string;
  idNumber?: string;
  passportNumber?: string;
  email?: string;
  dateOfBirth?: string;
  name?: string;
  surname?: string;
}

export interface ServiceTicketInput {
  /** The case's fixed line; a ticket with the same one is used again for a day. */
  subject: string;
  content: string;
  firstName?: string;
  lastName?: string;
  mobileNumber?: string;
  emailAddress?: string;
  cardNumber?: string;
  /** What the customer typed. */
  inputedData?: TypedData;
}

interface TicketContext {
  profile: UserProfile;
  appInfo: Pick<AppInfoModel, 'version' | 'buildNumber'>;
}

export function bffTicket(input: ServiceTicketInput, context: TicketContext) {
  const { subject, content, inputedData } = input;
  return { subject, content, payload: { inputedData, ...surroundings(context) } };
}

/** The form of the former customer-service system, which reads the context from the padded text. */
export function legacyTicket(input: ServiceTicketInput, context: TicketContext) {
  const contextText = JSON.stringify({ inputedData: typedData(input, context.profile), ...surroundings(context) });
  const margin = `\n${' '.repeat(18)}`;
  return {
    device: [{ key: ServiceTicket.DEVICE_KEY, value: ServiceTicket.DEVICE }],
    contact: [
      {
        name: input.firstName,
        surname: input.lastName,
        contactDetails: [
          { name: ServiceTicket.MOBILE, type: ServiceTicket.MOBILE_TYPE, value: input.mobileNumber },
          { name: ServiceTicket.EMAIL, type: ServiceTicket.EMAIL_TYPE, value: input.emailAddress },
        ],
      },
    ],
    domain: {
      id: ServiceTicket.DOMAIN_ID,
      name: ServiceTicket.DOMAIN_NAME,
      referenceTypes: [
        {
          id: ServiceTicket.REFERENCE_TYPE_ID,
          name: ServiceTicket.REFERENCE_TYPE_NAME,
          value: 'cardNumber' in input ? input.cardNumber : '123123123',
        },
      ],
    },
    message: {
      subject: input.subject,
      content: `${margin}${input.content}\n  ${margin}${contextText}\n${' '.repeat(14)}`,
      type: { id: ServiceTicket.MESSAGE_TYPE_ID, name: ServiceTicket.MESSAGE_TYPE_NAME },
    },
    store: { id: ServiceTicket.STORE_ID },
    attachments: [],
  };
}

function typedData({ inputedData }: ServiceTicketInput, profile: UserProfile): TypedData {
  const nothing = { idNumber: '', passportNumber: '', email: '', dateOfBirth: '', name: '', surname: '' };
  const known = {
    email: profile.email ?? '',
    name: profile.firstName ?? '',
    surname: profile.lastName ?? '',
    mobile: profile.mobileNumber ?? '',
    idNumber: profile.saIdNumber ?? '',
    dateOfBirth: profile.birthDate ?? '',
    passportNumber: profile.passportNumber ?? '',
  };
  return { mobile: profile.mobileNumber, ...nothing, ...(inputedData ?? known) };
}

function surroundings({ profile, appInfo: { version, buildNumber } }: TicketContext) {
  const { uuid, firstName, lastName, mobileNumber, email, passportNumber, saIdNumber, birthDate } = profile;
  const loyalty = profile.loyaltyCards?.cards;
  const customer = {
    uuid,
    firstName,
    lastName,
    mobileNumber,
    email,
    passportNumber,
    saIdNumber,
    birthDate,
    loyalty,
  };
  return {
    ciamData: firstName && lastName ? [customer] : [],
    appData: { version, buildNumber, timestamp: Date.now() },
    channelData: { channel: 'super-app', 'channel-os': `${device.systemName} ${version} (${buildNumber})` },
  };
}
