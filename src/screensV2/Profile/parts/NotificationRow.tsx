import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { ProgressImage } from '@/components/images/ProgressImage';
import { Imagesdomain } from '@/core/config';
import { colors } from '@/core/theme';

import type { NotificationSetting } from '../records';

type Props = {
  setting: NotificationSetting;
  isOn: boolean;
  onSwitch: (isOn: boolean) => void;
  /** The times at which it comes. */
  children?: ReactNode;
};

/** One kind of notification, with its switch. */
export function NotificationRow({ setting, isOn, onSwitch, children }: Props) {
  const { icon, description = '', notification_for } = setting;
  const { width } = useWindowDimensions();
  const label = description.replace(/<[^>]*>/g, ' ').trim() || notification_for;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <View style={styles.icon}>
          {!!icon && (
            <ProgressImage source={{ uri: Imagesdomain + icon }} style={styles.icon} resizeMode="contain" />
          )}
        </View>
        <View style={styles.text}>
          <HeadingWebview html={description} width={width - taken} />
        </View>
        <Toggle label={label} value={isOn} onChange={onSwitch} />
      </View>
      {children}
    </View>
  );
}

/** What stands beside the text: margins, icon, switch and the gaps. */
const taken = 30 + 35 + 50 + 24;
const styles = StyleSheet.create({
  box: {
    gap: 12,
    paddingVertical: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 35, height: 35 },
  text: { flex: 1 },
});
