import { getAnalytics, logEvent as log } from '@react-native-firebase/analytics';

import type { LogEvent } from './types';

export const logEvent: LogEvent = async (name, parameters) => {
  log(getAnalytics(), name, parameters);
};
