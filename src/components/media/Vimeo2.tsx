import { useWindowDimensions } from 'react-native';

import { useIsTablet } from './useSize';
import { VimeoBox, type VimeoProps } from './VimeoBox';

/** A video on Vimeo in the app's own player, as wide as its place and in the video's own shape. */
export function Vimeo2(props: VimeoProps) {
  const { height } = useWindowDimensions();
  const unknown = { minHeight: useIsTablet() ? 400 : 260 };
  // On a phone held sideways the controls at its foot have to stay in sight
  const style = (aspectRatio?: number) => [
    aspectRatio ? { aspectRatio } : unknown,
    { maxHeight: height * 0.8 },
  ];
  return <VimeoBox {...props} controls="full" style={style} />;
}
