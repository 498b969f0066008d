import { colors, theme } from '@/core/theme';

import { ActionButton, type ActionButtonProps } from './ActionButton';

type Props = Pick<
  ActionButtonProps,
  'title' | 'onPress' | 'loading' | 'fullWidth' | 'height' | 'fontSize' | 'marginTop'
> & { outlineColor?: string; textColor?: string };

/** The outlined second choice beside a primary button. */
export const NewOutlinedButton = ({
  outlineColor = colors.primary2,
  textColor = colors.white,
  height = 50,
  ...rest
}: Props) => (
  <ActionButton
    {...rest}
    height={height}
    box={{ borderWidth: 1, borderColor: outlineColor }}
    label={{ color: textColor, fontFamily: theme.fonts.bold, textTransform: 'uppercase', letterSpacing: 2 }}
  />
);
