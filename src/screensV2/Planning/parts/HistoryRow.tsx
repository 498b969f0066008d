import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/chevron_right.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

type Props = { title: string; children?: ReactNode; onPress: () => void };

/** Something that the member has finished, and the way to it. */
export const HistoryRow = ({ title, children, onPress }: Props) => (
  <Touchable style={styles.row} onPress={onPress}>
    <View style={styles.texts}>
      <MyText type="M" style={styles.title}>
        {title}
      </MyText>
      {children}
    </View>
    <Icon source={arrow} size={14} color={colors.golden} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
  texts: { flex: 1, gap: 6 },
  title: { lineHeight: 20 },
});
