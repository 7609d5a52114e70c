/** The package's shared views, by the names under which they are known outside. Inside import from the file itself. */
export { BarcodeScanner, KadModal } from 'kad-engine';
export {
  Button,
  Checkbox,
  CustomText,
  EmptyState,
  ScreenBodyTitle,
  ScreenHeader,
  ScreenWrapper,
  Spacer,
  TextInput,
} from 'kad-ui-library';
export { ChooseLocationComponent } from './addresses/ChooseLocation';
export { DeliveryInfoModel } from './addresses/DeliveryInfoModel';
export { PhoneNumberInput } from './customer/PhoneNumberInput';
export { OnboardingErrorScreenContent } from './start-up/OnboardingErrorScreenContent';
export { CurvedPageContentContainer } from './ui/CurvedPageContentContainer';
export { FocusAwareStatusBar } from './ui/FocusAwareStatusBar';
export { HeaderWithHeading } from './ui/HeaderWithHeading';
export { ModalHeading } from './ui/ModalHeading';
export { PageContentContainer } from './ui/PageContentContainer';
export { ScreenContainer } from './ui/ScreenContainer';
