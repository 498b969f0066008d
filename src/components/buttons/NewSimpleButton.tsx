import type { TextStyle } from 'react-native';

import { colors, theme } from '@/core/theme';

import { ActionButton, type ActionButtonProps } from './ActionButton';

type Props = ActionButtonProps & {
  /** The border's colour. */
  backgroundColor1?: string;
  bgColor?: string;
  textColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  textTransform?: TextStyle['textTransform'];
  letterSpacing?: number;
};

/** An outlined or plain secondary button. */
export const NewSimpleButton = ({
  backgroundColor1 = colors.primary2,
  bgColor = colors.tranparent,
  textColor = colors.primary2,
  height = 40,
  fontSize = 14,
  borderWidth = 1,
  borderRadius = 5,
  textTransform = 'none',
  letterSpacing = 1,
  ...rest
}: Props) => (
  <ActionButton
    {...rest}
    height={height}
    fontSize={fontSize}
    iconColor={textColor}
    box={{ backgroundColor: bgColor, borderColor: backgroundColor1, borderWidth, borderRadius }}
    label={{ color: textColor, fontFamily: theme.fonts.regular, textTransform, letterSpacing }}
  />
);
