import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** A browser makes room for the keyboard by itself. */
export const KeyboardProvider = ({ children }: { children?: ReactNode }) => children;

export const KeyboardAwareScrollView = (props: ScrollViewProps & { bottomOffset?: number }) => (
  <ScrollView {...props} />
);
