import { useHelpTicket } from '../help-ticket/useHelpTicket';
import { Bold, Paragraph } from '../ui/Paragraph';
import type { RegistrationForm } from './api';

/** For a customer whose ID number or e-mail address belongs to another account. */
export function useAccountTicket() {
  const raiseTicket = useHelpTicket({
    text: (referenceNumber) => <AccountNotice referenceNumber={referenceNumber} />,
    buttonTitle: 'Got it',
  });

  return ({ firstName, lastName, mobileNumber, emailAddress, id, idType, dateOfBirth }: RegistrationForm) =>
    raiseTicket({
      firstName,
      lastName,
      mobileNumber,
      emailAddress,
      subject: 'Rushko App Issue 4: Create Account Flow - Email or ID number linked to a different CIAM account',
      content:
        'We are unable to create the account for the customer due to them providing some data that already exists in CIAM',
      inputedData: {
        ...(idType === 'SAID' ? { idNumber: id } : { passportNumber: id }),
        email: emailAddress,
        mobile: mobileNumber,
        dateOfBirth,
        name: firstName,
        surname: lastName,
      },
    });
}

const AccountNotice = ({ referenceNumber }: { referenceNumber: string }) => (
  <>
    <Paragraph>
      Some of the information you have provided already exists, which prevents us from creating your account. But please
      don’t worry.
    </Paragraph>
    <Paragraph>
      A member of the Rushko team will contact you within 24 hours to assist. Please bear with us, you’ll be ready to
      shop in no time.
    </Paragraph>
    <Paragraph>
      Your reference # is <Bold>{referenceNumber}</Bold>
    </Paragraph>
  </>
);
