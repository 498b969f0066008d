import { useWindowDimensions } from 'react-native';

/** The height of a hosted video for the width of the window. */
export function getScreenSizeForTab(width: number) {
  if (width > 1000) return 480;
  if (width > 700) return 380;
  return width > 430 ? 260 : 220;
}

/** Tablets get higher players. */
export const useIsTablet = () => {
  const { width, height } = useWindowDimensions();
  return Math.min(width, height) >= 600;
};
