import branch from 'react-native-branch';

import type { DeepLinkParam, SubscribeToLinks } from './types';

export type { DeepLinkParam } from './types';

export const subscribeToLinks: SubscribeToLinks = onOpen => {
  const end = branch.subscribe({
    onOpenComplete: ({ error, params, uri }) => {
      if (error) console.log(`subscribe onOpenComplete, Error from opening uri: ${uri} error: ${error}`);
      else if (params?.['+clicked_branch_link']) onOpen(params as DeepLinkParam);
    },
  });
  return end;
};
