import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { openScreen } from '@/core/navigation';

import type { PortalVideo } from '../records';

type Props = { video?: PortalVideo | null; title: string };

/** Leads to the questions of a video, where it has some. */
export function QuestionButton({ video, title }: Props) {
  const { show_question, button_text = '' } = video?.question_configration ?? {};
  const label = button_text.trim();
  if (!video || !show_question || !label) return null;
  return (
    <NewGradientButton
      title={label}
      marginTop={0}
      onPress={() =>
        openScreen('genericQuestionsScreen', { title, Id: video._id, from: 'kestrix_event_video' })
      }
    />
  );
}
