import { useEffect, useState } from 'react';

import type { TabKey } from '@/core/navigation';
import { subscribeToLinks } from '@/core/platform/links';
import { routes } from '@/core/routes';
import { dispatch, getState, setDeepLinkMission, setDeepLinkPage, setOnBoardAnswers } from '@/core/store';
import { usePushMessages } from '@/screensV2/Notifications';
import { openLink, StartPopups, useUnreadCounts } from '@/screensV2/Shell';

import { createTabNavigator } from './TabNavigator';
import {
  DKStack,
  FeedStack,
  GenericStack,
  MenuStack,
  MissionControlStack,
  MissionStack,
  WelcomeStack,
  WheelOfLifeStack,
} from './tabStacks';

const Tabs = createTabNavigator();

const stacks: Record<TabKey, () => React.JSX.Element> = {
  navigator_MissonControl: MissionControlStack,
  navigator_DailyKestrix: DKStack,
  navigator_Feed: FeedStack,
  navigator_MISSION: MissionStack,
  navigator_menu: MenuStack,
  navigator_Generic: GenericStack,
  navigator_welcome: WelcomeStack,
  navigator_WOL: WheelOfLifeStack,
};

/** A signed-in member's app: eight tabs, five of them with a button, and what has to run as long as the session. */
export function BottomTabs() {
  const [first] = useState(firstTab);
  useUnreadCounts();
  usePushMessages();
  useEffect(() => {
    clearOnBoardQuestions();
    return subscribeToLinks(link => void openLink(link));
  }, []);
  return (
    <>
      <Tabs.Navigator initialRouteName={routes[first]}>
        {Object.entries(stacks).map(([key, stack]) => (
          <Tabs.Screen key={key} name={routes[key as TabKey]} component={stack} />
        ))}
      </Tabs.Navigator>
      <StartPopups />
    </>
  );
}

function firstTab(): TabKey {
  const { isWheelOfLife, isDashboard } = getState();
  if (isWheelOfLife) return 'navigator_WOL';
  return isDashboard ? 'navigator_MissonControl' : 'navigator_welcome';
}

/** What led into this session has served: it must not lead the next member or start there again. */
function clearOnBoardQuestions() {
  const { onboardAnswers, deeplinkPage, deepLinkMission } = getState();
  if (onboardAnswers) dispatch(setOnBoardAnswers(undefined));
  if (deeplinkPage) dispatch(setDeepLinkPage(''));
  if (deepLinkMission) dispatch(setDeepLinkMission(null));
}
