import { registerRootComponent } from 'expo';
import { Lists } from './Lists';
import { timeCalls } from './timeCalls';

registerRootComponent(Lists);
Object.assign(globalThis, { timeCalls });
