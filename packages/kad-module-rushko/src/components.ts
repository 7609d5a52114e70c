/** The package's shared views, for its neighbours. Inside the package import from the file itself. */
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
export { PhoneNumberInput } from './checkout/PhoneNumberInput';
export { OnboardingErrorScreenContent } from './start-up/OnboardingErrorScreenContent';
export { CurvedPageContentContainer } from './ui/CurvedPageContentContainer';
export { FocusAwareStatusBar } from './ui/FocusAwareStatusBar';
export { HeaderWithHeading } from './ui/HeaderWithHeading';
export { ModalHeading } from './ui/ModalHeading';
export { PageContentContainer } from './ui/PageContentContainer';
export { ScreenContainer } from './ui/ScreenContainer';
