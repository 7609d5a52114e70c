import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { lazyScreen, type ScreenConfiguration } from 'kad-engine';
import { ScreenHeader } from 'kad-ui-library';
import { MODULE_ID, routeOf, Screens } from './constants';
import { WelcomeScreen } from './welcome/WelcomeScreen';

const AfterOTPFlowScreen = lazyScreen(async () => (await import('./signInScreens')).AfterOTPFlowScreen);
const Registration = lazyScreen(async () => (await import('./signInScreens')).Registration);
const Consent = lazyScreen(async () => (await import('./signInScreens')).Consent);
const OtpVerification = lazyScreen(async () => (await import('./signInScreens')).OtpVerification);
const EmailOTPVerification = lazyScreen(async () => (await import('./signInScreens')).EmailOTPVerification);
const MarkdownCategories = lazyScreen(async () => (await import('./signInScreens')).MarkdownCategories);

const DarkHeader = (props: NativeStackHeaderProps) => <ScreenHeader {...props} />;
const LightHeader = (props: NativeStackHeaderProps) => <ScreenHeader {...props} variant="light" />;

/** The first one opens while nobody is signed in. */
export const screens = (): ScreenConfiguration[] => [
  screen(Screens.WelcomeScreen, WelcomeScreen, { title: 'WELCOME', headerShown: false }),
  screen(Screens.AfterOTPFlowScreen, AfterOTPFlowScreen, {
    title: 'AfterOTPFlowScreen',
    header: DarkHeader,
    headerShown: false,
  }),
  screen(Screens.Registration, Registration, { title: 'CREATE YOUR ACCOUNT', header: LightHeader }),
  screen(Screens.Consent, Consent, { title: 'Consent', header: DarkHeader }),
  screen(Screens.OtpVerification, OtpVerification, { title: 'OTP VERIFICATION', header: LightHeader }),
  screen(Screens.EmailOTPVerification, EmailOTPVerification, { title: 'EmailOTPVerification', header: LightHeader }),
  screen(Screens.MarkdownCategories, MarkdownCategories, { title: 'MarkdownCategories', header: DarkHeader }),
];

const screen = (
  name: Screens,
  component: ScreenConfiguration['component'],
  options: ScreenConfiguration['options'],
): ScreenConfiguration => ({
  id: `${MODULE_ID}.${name}`,
  name: routeOf(name),
  testID: `module${name}`,
  component,
  options,
  usedForAuthentication: true,
});
