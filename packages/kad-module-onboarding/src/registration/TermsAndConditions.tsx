import { generateTestId } from 'kad-engine';
import { Checkbox, CustomText, theme } from 'kad-ui-library';
import { Text } from 'react-native';
import { ConsentTitle } from '../constants';
import { ConsentRow, rowText } from './ConsentRow';

interface TermsAndConditionsProps {
  isTsAndCsChecked?: boolean;
  setIsTsAndCsChecked?: (isChecked: boolean) => void;
  handleTermsOfUse: () => void;
  handlePrivacyPolicy: () => void;
}

export function TermsAndConditions({
  isTsAndCsChecked: isChecked = false,
  setIsTsAndCsChecked: setIsChecked = () => {},
  handleTermsOfUse,
  handlePrivacyPolicy,
}: TermsAndConditionsProps) {
  const toggle = () => setIsChecked(!isChecked);
  return (
    <ConsentRow>
      <Checkbox
        isChecked={isChecked}
        setIsChecked={setIsChecked}
        accessibilityLabel="By proceeding, you agree to our Terms & Conditions & Privacy Policy."
        testID={generateTestId('terms-chkbx')}
      />
      <Text allowFontScaling={false} style={{ flex: 1 }}>
        <CustomText {...rowText} value="By proceeding, you agree to our" onPress={toggle} aria-hidden />
        <DocumentLink title={ConsentTitle.TermsAndConditions} onPress={handleTermsOfUse} testID="terms-link" />
        <CustomText {...rowText} value=" &" aria-hidden />
        <DocumentLink title={ConsentTitle.PrivacyPolicy} onPress={handlePrivacyPolicy} testID="privacy-policy-link" />
      </Text>
    </ConsentRow>
  );
}

const DocumentLink = ({ title, onPress, testID }: { title: string; onPress: () => void; testID: string }) => (
  <CustomText
    {...rowText}
    value={` ${title}`}
    fontColor={theme.colors.brindleTeal}
    accessibilityRole="link"
    accessibilityLabel={title}
    onPress={onPress}
    testID={generateTestId(testID)}
  />
);
