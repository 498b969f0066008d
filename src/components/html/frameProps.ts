import type { ViewStyle } from 'react-native';

export type FrameProps = { address: string; title: string; style: ViewStyle };
