import { useState } from 'react';
import { View } from 'react-native';

import { CountdownTiles } from '@/components/states/CountdownTiles';
import { MyText } from '@/components/text/MyText';
import { theme } from '@/core/theme';
import { secondsUntil } from '@/core/time/countdown';

import { endOf } from '../progress';
import type { ChallengeRecord } from '../records';

/** The time that is left for a challenge. It goes by itself when the last day is over. */
export function ChallengeCountDountTimer({ challange }: { challange: ChallengeRecord }) {
  const end = endOf(challange.challange_info);
  const [over, setOver] = useState<number>();
  if (!end || end === over || secondsUntil(end) === 0) return null;
  return (
    <View>
      <MyText style={theme.main.heading} role="heading">
        Countdown Timer
      </MyText>
      <CountdownTiles key={end} until={end} onEnd={() => setOver(end)} />
    </View>
  );
}
