import { Vibration } from 'react-native';

/** Asks the device to vibrate; browsers and tablets without a motor stay still. */
export function vibrate(pattern: number[]) {
  try {
    Vibration.vibrate(pattern);
  } catch {
    // a browser that has seen no press yet refuses
  }
}
