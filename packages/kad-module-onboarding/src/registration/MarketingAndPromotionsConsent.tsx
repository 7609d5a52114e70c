import { generateTestId } from 'kad-engine';
import { Checkbox, CustomText, theme } from 'kad-ui-library';
import { Drawing, infoLine, Line } from 'kad-ui-library/artwork';
import { Pressable } from 'react-native';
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
        hitSlop={12}
      >
        <Drawing viewBox="0 0 24 24" width={20} height={20}>
          <Line d={infoLine} stroke={theme.colors.brindlTeal} />
        </Drawing>
      </Pressable>
    </ConsentRow>
  );
}
