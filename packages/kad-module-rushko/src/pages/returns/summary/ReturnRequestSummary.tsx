import { generateTestId } from 'kad-engine';
import { useState } from 'react';
import { CreditRequestResolutionOption as Resolution } from '../../../customer/orders/constants';
import { ClockIcon } from '../../../icons/checkoutIcons';
import { ResolutionOptionsModal } from '../ui/ResolutionOptionsModal';
import { ReturnAndCreditItem } from '../ui/ReturnAndCreditItem';
import { ItemsRow, SubTotalRow, type SummaryHalfProps } from './summaryRows';

/** The half about the credit. */
export function ReturnRequestSummary({ summary, onSubmit }: SummaryHalfProps) {
  const { creditProducts, creditChoice, setCreditChoice } = summary;
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <ItemsRow title="View or edit your credit request items" products={creditProducts} />
      <ReturnAndCreditItem
        title="How can we make it right?"
        description={creditChoice}
        icon={<ClockIcon />}
        testID={generateTestId('preferred-resolution')}
        onPress={() => setIsChoosing(true)}
      />
      <SubTotalRow
        products={creditProducts}
        title="Submit Request"
        width={160}
        testID={generateTestId('submit-request-button')}
        onPress={onSubmit}
      />
      <ResolutionOptionsModal
        title="How can we make it right?"
        description="We’re sorry to hear that you had a disappointing experience with our products."
        subTitle="How would you like to proceed?"
        options={[Resolution.REQUIRE_CREDIT, Resolution.NO_CREDIT_REQUIRED]}
        isVisible={isChoosing}
        onPress={setCreditChoice}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
