import { StyleSheet } from 'react-native';

import calendar from '@/assets/icons/calendar.png';
import { Icon } from '@/components/images/Icon';
import { Row } from '@/components/layout/boxes';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

type Props = {
  /** What the date is of, in front of it. */
  label?: string;
  time?: string;
  pattern: string;
};

/** A time of the server as a date in the member's zone. */
export function DateLine({ label = '', time, pattern }: Props) {
  const { moment } = useServerTime();
  return (
    <Row alignItems="center" style={styles.row}>
      <Icon source={calendar} size={15} color={colors.golden} />
      <MyText color={colors.silver}>
        {label}
        {moment(time, pattern)}
      </MyText>
    </Row>
  );
}

const styles = StyleSheet.create({ row: { gap: 8 } });
