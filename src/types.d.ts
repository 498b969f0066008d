/// <reference types="expo/types/metro-require" />

declare module '*.ttf' {
  const file: unknown;
  export default file;
}
declare module '*.png' {
  import type { ImageRequireSource } from 'react-native';

  const picture: ImageRequireSource;
  export default picture;
}
