/** The package's shared views, by the names under which they are known outside. Inside import from the file itself. */
export { KadModal } from 'kad-engine';
export {
  Button,
  Checkbox,
  CustomText,
  MobileNumberInput,
  ScreenHeader,
  ScreenWrapper,
  Spacer,
  TextInput,
} from 'kad-ui-library';
export { DobCheckerModal } from './after-pin/DobCheckerModal';
export { IdPassportCheckerModal } from './after-pin/IdPassportCheckerModal';
export { ConsentBody } from './documents/ConsentBody';
export { ConsentHeader } from './documents/ConsentHeader';
export { CaptureMobileNumber } from './mobile-number/CaptureMobileNumber';
export { ImageContainer } from './mobile-number/ImageContainer';
export { MarketingAndPromotionsConsent } from './registration/MarketingAndPromotionsConsent';
export { Registration as Register } from './registration/Registration';
export { TermsAndConditions } from './registration/TermsAndConditions';
export { Loader } from './ui/Loader';
export { LottieVideo } from './ui/LottieVideo';
export { ModalContainer } from './ui/ModalContainer';
export { ModalWithBodyTitle } from './ui/ModalWithBodyTitle';
export { PopUp } from './ui/PopUp';
export { Introductory } from './welcome/Introductory';
export { IntroductoryInfo } from './welcome/IntroductoryInfo';
