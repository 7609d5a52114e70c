import { giftCardLine, infoLine, smartphoneLine, tickLine, userLine } from 'kad-ui-library/artwork';
import { LineIcon } from '../../icons/LineIcon';

const drawn = (line: string) =>
  function Icon({ size = 24, color }: { size?: number; color?: string }) {
    return <LineIcon line={line} size={size} color={color} />;
  };

export const TopUpIcon = drawn(smartphoneLine);
export const VoucherCodeIcon = drawn(giftCardLine);
export const InformationIcon = drawn(infoLine);
export const CopiedIcon = drawn(tickLine);
export const AccountHolderIcon = drawn(userLine);
export const BillIcon = drawn('M5 2.5h14v19l-3.5-2-3.5 2-3.5-2-3.5 2zM9 8h6M9 12h6');
export const BillerIcon = drawn('M3 9l9-6 9 6zM3 21h18M6 12v6M12 12v6M18 12v6');
export const CopyIcon = drawn(
  'M10 8h9a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2M4 15.7A2 2 0 0 1 3 14V5a2 2 0 0 1 2-2h9a2 2 0 0 1 1.7 1',
);
export const QuestionIcon = drawn(
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0M9.2 9.3a2.9 2.9 0 1 1 4.3 2.5c-1 .6-1.5 1-1.5 2M12 17.2z',
);
