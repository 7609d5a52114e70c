// The screens of the road to a signed-in customer share most of their code, so they load as one.
export { AfterOTPFlowScreen } from './after-pin/AfterOTPFlowScreen';
export { Consent } from './documents/Consent';
export { MarkdownCategories } from './documents/MarkdownCategories';
export { CaptureMobileNumber } from './mobile-number/CaptureMobileNumber';
export { EmailOTPVerification } from './pin/EmailOTPVerification';
export { OtpVerification } from './pin/OtpVerification';
export { Registration } from './registration/Registration';
