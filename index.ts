import './src/core/platform/engine';
// The launch picture stays until the first screen is there, which loads a moment later
import './src/core/platform/launchScreen';

import { registerRootComponent } from 'expo';

import { App } from './src/App';
import { push } from './src/core/platform/push';

push.start();
registerRootComponent(App);
