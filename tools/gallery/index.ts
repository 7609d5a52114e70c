import { registerRootComponent } from 'expo';
import { hideSplashScreen } from 'kad-platform/splash-screen';
import { installKeyboardSupport } from 'kad-ui-library';
import { Gallery } from './Gallery';

installKeyboardSupport();
// The gallery shares the app's index.html, but lays its pages out itself.
document.documentElement.classList.remove('phone-frame');
registerRootComponent(Gallery);
hideSplashScreen();
