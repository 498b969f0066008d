import { StyleSheet, View } from 'react-native';

import waiting from '@/assets/icons/clock.png';
import done from '@/assets/icons/tick2.png';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { Panel } from './Panel';

const actions = [
  { title: 'Daily Kestrix', completed: true },
  { title: 'Gratitude Daily', completed: false },
  { title: 'Meditation', completed: false },
];

/** How the journals of a day look, one of them written. */
export const TodayActions2 = () => (
  <Panel title="Todays Action">
    {actions.map(({ title, completed }) => (
      <View key={title} style={styles.row}>
        <Icon source={completed ? done : waiting} size={12} color={completed ? colors.done : colors.warn} />
        <MyText style={theme.main.regular}>{title}</MyText>
      </View>
    ))}
  </Panel>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 30 },
});
