import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { CountdownTimerWithView } from '@/components/states/CountdownTimerWithView';
import { MyText } from '@/components/text/MyText';
import { gotoURL } from '@/core/platform/openAddress';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';

import { countdownTarget } from '../countdown';
import type { EventTimer } from '../records';

type Props = { timer?: EventTimer; memberKind: unknown };

/** Counts down to a portal's event, and is gone once that has begun. */
export function Countdown({ timer, memberKind }: Props) {
  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  const [isOver, setIsOver] = useState(false);
  const target = countdownTarget(timer, memberKind, { adminTimeZone, userTimeZone });
  if (!timer || !target || isOver) return null;
  const { title, button_text, button_link } = timer;
  return (
    <View style={styles.block}>
      <MyText style={theme.main.title} align="center" role="heading">
        Countdown Timer
      </MyText>
      <CountdownTimerWithView reminderTime={target} noTimeFormat stopTimer={() => setIsOver(true)} />
      {!!title && (
        <View style={styles.box}>
          <HeadingWebview html={title} />
          {!!button_text && !!button_link && (
            <CustomButton title={button_text} center onPress={() => gotoURL(button_link)} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  box: { padding: 15, gap: 15, borderRadius: 10, backgroundColor: colors.backgorund3 },
});
