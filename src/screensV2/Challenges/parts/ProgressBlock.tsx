import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import calendar from '@/assets/icons/calendar.png';
import { ItemCountView } from '@/components/states/ItemCountView';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import type { progressOf } from '../progress';

type Props = {
  progress: NonNullable<ReturnType<typeof progressOf>>;
  hasPercent?: boolean;
  /** What stands before the count of days. */
  children?: ReactNode;
};

/** The days of a challenge: which one it is today, and how many the member has completed. */
export function ProgressBlock({ progress, hasPercent = true, children }: Props) {
  const { day, done, total, share, percent } = progress;
  return (
    <View style={styles.block}>
      <View style={styles.pills}>
        {children}
        <ItemCountView icon={calendar} text1={`${day}/${total}`} text2="Days in Total" />
      </View>
      <View style={styles.row}>
        {hasPercent && (
          <MyText
            type="B"
            fontSize={16}
            color={colors.golden}
            maxFontSizeMultiplier={1.2}
            style={styles.percent}
          >
            {percent}%
          </MyText>
        )}
        <View style={styles.fill}>
          <View
            role="progressbar"
            aria-label="Completed days"
            aria-valuemin={0}
            aria-valuemax={total}
            aria-valuenow={done}
            style={styles.path}
          >
            <View style={styles.line}>
              <View style={[styles.run, { width: `${share * 100}%` }]} />
            </View>
            <View style={[styles.thumb, { left: `${share * 100}%` }]}>
              <View style={styles.bubble}>
                <MyText type="M" fontSize={11} color={colors.black} maxFontSizeMultiplier={1.2}>
                  Day {done}
                </MyText>
              </View>
              <View style={styles.knob} />
            </View>
          </View>
          <View style={styles.ends}>
            <MyText
              fontSize={12}
              color={colors.silver}
              align="center"
              maxFontSizeMultiplier={1.2}
              style={styles.end}
            >
              Day 1
            </MyText>
            <MyText
              fontSize={12}
              color={colors.silver}
              align="center"
              maxFontSizeMultiplier={1.2}
              style={styles.end}
            >
              Day {total}
            </MyText>
          </View>
        </View>
      </View>
    </View>
  );
}

const thumbWidth = 60;
const styles = StyleSheet.create({
  block: { gap: 8 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  row: { flexDirection: 'row' },
  percent: { width: 52, marginTop: 24 },
  fill: { flex: 1 },
  // The bubble has room at both ends
  path: { height: 42, marginHorizontal: thumbWidth / 2, justifyContent: 'flex-end' },
  line: { height: 6, marginBottom: 5, borderRadius: 3, backgroundColor: colors.gray14, overflow: 'hidden' },
  run: { height: '100%', backgroundColor: colors.golden },
  thumb: {
    position: 'absolute',
    bottom: 0,
    width: thumbWidth,
    marginLeft: -thumbWidth / 2,
    alignItems: 'center',
  },
  bubble: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    marginBottom: 4,
    borderRadius: 10,
    backgroundColor: colors.golden,
  },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: colors.golden },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  end: { width: thumbWidth },
});
