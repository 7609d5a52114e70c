import { MessagePage } from 'kad-engine';

const bankCardLine = 'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2M2 10h20M6 15h4';

export const PaymentMethodsEmptyMessage = ({ title, body }: { title: string; body: string }) => (
  <MessagePage drawing={bankCardLine} title={title} text={body} />
);
