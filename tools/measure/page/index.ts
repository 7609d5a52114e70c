import { registerRootComponent } from 'expo';
import { hideSplashScreen } from 'kad-platform/splash-screen';
import { Lists } from './Lists';
import { timeCalls } from './timeCalls';

registerRootComponent(Lists);
hideSplashScreen();
Object.assign(globalThis, { timeCalls });
