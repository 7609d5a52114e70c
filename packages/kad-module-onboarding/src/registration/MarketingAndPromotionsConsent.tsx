import { generateTestId } from 'kad-engine';
import { Checkbox, CustomText, TouchRoom } from 'kad-ui-library';
import { Pressable } from 'react-native';
import { Info } from '../icons/signs';
import { ConsentRow, rowText } from './ConsentRow';

const SENTENCE = 'I agree to receiving marketing and promotional content periodically.';

interface MarketingAndPromotionsConsentProps {
  isMarketingAndPromotionsChecked?: boolean;
  setIsMarketingAndPromotionsChecked?: (isChecked: boolean) => void;
  handleMarketingConsent: () => void;
}

export function MarketingAndPromotionsConsent({
  isMarketingAndPromotionsChecked: isChecked = false,
  setIsMarketingAndPromotionsChecked: setIsChecked = () => {},
  handleMarketingConsent,
}: MarketingAndPromotionsConsentProps) {
  return (
    <ConsentRow>
      <Checkbox
        isChecked={isChecked}
        setIsChecked={setIsChecked}
        accessibilityLabel={SENTENCE}
        testID={generateTestId('marketing-chkbx')}
      />
      <CustomText
        {...rowText}
        value={SENTENCE}
        onPress={() => setIsChecked(!isChecked)}
        accessible={false}
        aria-hidden
        style={{ flex: 1 }}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Info icon"
        testID={generateTestId('marketing-info-icon')}
        onPress={handleMarketingConsent}
      >
        <TouchRoom />
        <Info />
      </Pressable>
    </ConsentRow>
  );
}
