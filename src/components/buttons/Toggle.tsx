import { Platform, Switch, type SwitchProps } from 'react-native';

import { colors, ownColors } from '@/core/theme';

type Props = { label: string; value: boolean; onChange: (value: boolean) => void };

/** A golden switch. */
export const Toggle = ({ label, value, onChange }: Props) => (
  <Switch
    aria-label={label}
    value={value}
    onValueChange={onChange}
    trackColor={{ false: ownColors.switchOff, true: ownColors.switchOn }}
    thumbColor={value ? colors.golden : colors.white}
    ios_backgroundColor={ownColors.switchOff}
    {...browserOnly}
  />
);

const browserOnly = (Platform.OS === 'web' ? { activeThumbColor: colors.golden } : {}) as SwitchProps;
