import type { DeepLinkParam, SubscribeToLinks } from './types';

export type { DeepLinkParam } from './types';

/** The package is loaded apart: should it fail on some phone, the app still starts. */
export const subscribeToLinks: SubscribeToLinks = onOpen => {
  let isOver = false;
  let end = () => {};
  const begin = async () => {
    const { default: branch } = await import('react-native-branch');
    if (isOver) return;
    end = branch.subscribe({
      onOpenComplete: ({ error, params, uri }) => {
        if (error) console.log(`subscribe onOpenComplete, Error from opening uri: ${uri} error: ${error}`);
        else if (params?.['+clicked_branch_link']) onOpen(params as DeepLinkParam);
      },
    });
  };
  begin().catch((error: unknown) => console.log('links', error));
  return () => {
    isOver = true;
    end();
  };
};
