import { useState } from 'react';

import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';

import { CountdownTimer } from './CountdownTimer';
import { CountdownTimerWithView } from './CountdownTimerWithView';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000);

function Countdowns() {
  const [hasEnded, setHasEnded] = useState(false);
  const [soon] = useState(() => inDays(3 / 86_400));
  const [later] = useState(() => inDays(9.17));
  const [late] = useState(() => inDays(123.4));
  return (
    <Samples>
      <Sample title="To a reminder">
        <CountdownTimer reminderTime="23:59" beforeHours={24} />
      </Sample>
      <Sample title="To an event">
        <CountdownTimerWithView reminderTime={later} noTimeFormat />
      </Sample>
      <Sample title="More than a hundred days">
        <CountdownTimerWithView reminderTime={late} noTimeFormat />
      </Sample>
      <Sample title="Soon over">
        <MyText>{hasEnded ? 'Over' : 'Not yet'}</MyText>
        <CountdownTimerWithView reminderTime={soon} noTimeFormat stopTimer={() => setHasEnded(true)} />
      </Sample>
    </Samples>
  );
}

export const pages: GalleryPages = { countdowns: Countdowns };
