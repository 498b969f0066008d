import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

/** The least that an app of this kind can be: what the measurements are compared with. */
registerRootComponent(() => createElement(Text, null, 'Hello world'));
