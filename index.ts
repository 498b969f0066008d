import './src/core/platform/engine';

import { registerRootComponent } from 'expo';

import { App } from './src/App';
import { push } from './src/core/platform/push';

push.start();
registerRootComponent(App);
