import type { ComponentRef, Ref } from 'react';
import type { Text, TextProps } from 'react-native';

/** Whether a text takes more than so many lines: spread `measure` over it. */
export type UseIsLonger = (
  text: string,
  most: number,
  lineHeight: number,
) => {
  isLonger: boolean;
  measure: Pick<TextProps, 'onTextLayout'> & { ref?: Ref<ComponentRef<typeof Text>> };
};
