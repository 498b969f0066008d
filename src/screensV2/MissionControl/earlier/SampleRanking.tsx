import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/down2.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { UserImage } from '@/components/images/UserImage';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { Panel } from './Panel';

const rows = Object.entries({
  'Amara Nwosu': '403.3m',
  'Kenji Watanabe': '332.6m',
  'Grace Whitfield': '198.1m',
  'Omar Farouk': '176.5m',
  'Lucia Romero': '129.3m',
  'Tom Reed': '101.9m',
  'Priya Nair': '76.2m',
  'Mateo Silva': '75.7m',
  'Layla Haddad': '64.3m',
  'Walter Hughes': '42.3m',
});
const periods = ['Weekly', 'Monthly', 'Annually'];

/** How a ranking by periods looks. */
export function SampleRanking() {
  const [period, setPeriod] = useState('Monthly');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choice = (
    <View style={styles.chips}>
      <MyText fontSize={12}>Veltra</MyText>
      <Touchable style={styles.chip} onPress={() => setIsOpen(true)} aria-label={`Period: ${period}`}>
        <MyText fontSize={12}>{period}</MyText>
        <Icon source={arrow} size={8} color={colors.white} />
      </Touchable>
    </View>
  );
  return (
    <>
      <Panel title="Leaderboards" end={choice}>
        {rows.map(([name, value], i) => (
          <View key={name} style={[styles.row, { opacity: Math.min(1, (rows.length - i) * 0.2) }]}>
            <UserImage name={name} size={27} borderWidth={i === 0 ? 2 : 0} borderColor={colors.primary3} />
            <MyText style={styles.name}>{name}</MyText>
            <MyText type="B" fontSize={12}>
              {value}
            </MyText>
          </View>
        ))}
      </Panel>
      <Sheet isVisible={isOpen} onRequestClose={close} place="bottom" label="Period">
        <View style={styles.sheet}>
          {periods.map(one => (
            <Touchable
              key={one}
              style={styles.period}
              onPress={() => {
                setPeriod(one);
                close();
              }}
            >
              <MyText fontSize={16}>{one}</MyText>
            </Touchable>
          ))}
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 35 },
  name: { flex: 1 },
  sheet: {
    padding: 20,
    paddingBottom: 40,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.boxColor,
  },
  period: { height: 40, justifyContent: 'center' },
});
