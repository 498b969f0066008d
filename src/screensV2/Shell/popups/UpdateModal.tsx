import { useEffect, useState } from 'react';

import { gotoURL } from '@/core/platform/openAddress';
import { useApp } from '@/core/store';

import { PopupBox } from './PopupBox';
import { findUpdate, type UpdatePrompt } from './updatePrompt';
import { useStartPopup } from './useStartPopup';

/** Tells the member about a newer version of the app; after some starts it does not go away any more. */
export function UpdateModal() {
  const [prompt, setPrompt] = useState<UpdatePrompt>();
  useEffect(() => {
    let isShown = true;
    void findUpdate().then(found => isShown && setPrompt(found));
    return () => {
      isShown = false;
    };
  }, []);
  return prompt && <Prompt prompt={prompt} />;
}

let wasSeen = false;

function Prompt({ prompt: { storeUrl, isForced } }: { prompt: UpdatePrompt }) {
  const description = useApp(state => state.mobileSettings?.app_update_description);
  const { isVisible, close } = useStartPopup(isForced || !wasSeen, () => {
    wasSeen = true;
  });
  return (
    <PopupBox
      label="New version"
      isVisible={isVisible}
      onClose={isForced ? undefined : close}
      html={description}
      button={{ title: 'Update', onPress: () => gotoURL(storeUrl) }}
    />
  );
}
