import { VimeoBox, type VimeoProps } from './VimeoBox';

const wholeParent = () => ({ flex: 1 });

/** The video of the app tour: it fills its parent, and a tap anywhere stops it or plays on. */
export const VimeoTour = (props: VimeoProps) => (
  <VimeoBox {...props} controls="tap and seek" style={wholeParent} posterFit="contain" />
);
