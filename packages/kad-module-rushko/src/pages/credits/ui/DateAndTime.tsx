import { formatDateAs } from 'kad-engine';
import { BoldText } from '../../../ui/text/StyledText';

/** "5 March 2025 at 09:05 AM", inside a sentence. */
export const DateAndTime = ({ time }: { time: number }) => (
  <>
    <BoldText>{formatDateAs(time, 'd MMMM yyyy')}</BoldText> at <BoldText>{formatDateAs(time, 'hh:mm a')}</BoldText>
  </>
);
