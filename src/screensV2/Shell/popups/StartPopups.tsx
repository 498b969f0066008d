import { lazy, Suspense, useEffect, useState } from 'react';

import { getState, useApp } from '@/core/store';

import { findUpdate, type UpdatePrompt } from './updatePrompt';

// At most starts none of them shows
const UpdateModal = lazy(async () => ({ default: (await import('./UpdateModal')).UpdateModal }));
const UpgradeMemberShipModal = lazy(async () => ({
  default: (await import('./UpgradeMemberShipModal')).UpgradeMemberShipModal,
}));
const BookCallModal = lazy(async () => ({ default: (await import('./BookCallModal')).BookCallModal }));
const ConfirmAddress = lazy(async () => ({ default: (await import('./ConfirmAddress')).ConfirmAddress }));

/** What may open over the tabs soon after they stand: a newer version, or the one popup that the start has armed. */
export function StartPopups() {
  const [armed] = useState(getState);
  const isAddressDue = useApp(state => state.isAddressVerfiyCanShow);
  const update = useUpdate();
  return (
    <Suspense fallback={null}>
      {update && <UpdateModal prompt={update} />}
      {armed.canUpdgradeModalShow && <UpgradeMemberShipModal />}
      {armed.canBookCallModalShow && <BookCallModal />}
      {isAddressDue && <ConfirmAddress />}
    </Suspense>
  );
}

function useUpdate() {
  const [prompt, setPrompt] = useState<UpdatePrompt>();
  useEffect(() => {
    let isShown = true;
    void findUpdate().then(found => isShown && setPrompt(found));
    return () => {
      isShown = false;
    };
  }, []);
  return prompt;
}
