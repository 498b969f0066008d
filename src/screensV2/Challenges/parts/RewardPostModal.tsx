import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { openTab } from '@/core/navigation';
import { dispatch, setSideBarScreen } from '@/core/store';
import { Composer, type ComposerHandle } from '@/screensV2/Feed';

import type { ChallengeReward } from '../records';

export type RewardPostModalHandle = { openModal: (reward: ChallengeReward) => void };
type Props = { ref?: Ref<RewardPostModalHandle>; challengeId: string };

/** The sheet in which the member tells the community of a reward. */
export function RewardPostModal({ ref, challengeId }: Props) {
  const composer = useRef<ComposerHandle>(null);
  const [leadsToFeed, setLeadsToFeed] = useState(false);
  useImperativeHandle(ref, () => ({
    openModal: reward => {
      setLeadsToFeed(!!reward.move_to_orivel);
      composer.current?.openReward(`challenge/${challengeId}`, {
        gif: reward.image ?? '',
        title: reward.create_post_title,
        buttonTitle: reward.create_post_submit_button_text,
      });
    },
  }));
  const gotoOrivel = () => {
    if (!leadsToFeed) return;
    openTab('navigator_Feed');
    dispatch(setSideBarScreen('Kestrix.HomeScreen'));
  };
  return (
    <Composer
      ref={composer}
      feedSetting={{}}
      isMentionEnabled={false}
      onCreated={gotoOrivel}
      onUpdated={gotoOrivel}
    />
  );
}
