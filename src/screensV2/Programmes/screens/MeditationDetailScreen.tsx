import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';

import { meditation as meditationById } from '../api';
import { useFreshSound } from '../hooks/useFreshSound';
import { MediaPage } from '../parts/MediaPage';
import { Recording } from '../parts/Recording';
import { quietly } from '../quietly';

/** The member meditates with a film or a sound. */
export function MeditationDetailScreen({ route }: ScreenProps<'meditationDetail'>) {
  const request = useRecord(meditationById, route.params.id, quietly);
  const meditation = request.record?.meditation;
  useFreshSound(!!meditation);
  return (
    <MediaPage title={meditation?.meditation_category?.title} request={request}>
      {meditation && <Recording recording={meditation} image={meditation.image?.thumbnail_1} hasTitle />}
    </MediaPage>
  );
}
