import type { TextProps } from 'react-native';

export type FittingTextProps = Omit<TextProps, 'numberOfLines'> & { fontSize: number; numberOfLines: number };
