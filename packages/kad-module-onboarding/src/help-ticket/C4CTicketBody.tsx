/*
 * Tells a customer with a sign-in problem that a consultant has the case, and shows the ticket's
 * reference number in bold for later enquiries.
 */
import { Bold, Paragraph } from '../ui/Paragraph';

export function C4CTicketBody({ referenceNumber }: { referenceNumber: string }) {
  return (
    <>
      <Paragraph>There’s a problem logging you into your account. But please don’t worry.</Paragraph>
      <Paragraph>
        This issue has been assigned to a dedicated Rushko consultant who’ll have it sorted within 24 hours. We’ll
        notify you via email when you’re ready to shop.
      </Paragraph>
      <Paragraph>
        Your ticket reference # is <Bold>{referenceNumber}</Bold>.
      </Paragraph>
    </>
  );
}
