import { registerRootComponent } from 'expo';
import { hideSplashScreen } from 'kad-platform/splash-screen';
import { Gallery } from './Gallery';

registerRootComponent(Gallery);
hideSplashScreen();
