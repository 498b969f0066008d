import type { PreloadPictures } from './types';

export const preloadPictures: PreloadPictures = addresses => {
  for (const address of addresses) new Image().src = address;
};
