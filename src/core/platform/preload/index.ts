import { Image } from 'expo-image';

import type { PreloadPictures } from './types';

export const preloadPictures: PreloadPictures = addresses => void Image.prefetch(addresses).catch(() => {});
