import { RefreshControl, type RefreshControlProps } from 'react-native';

import { colors } from '@/core/theme';

/** Lets the member pull a list down to load it anew. */
export const MyRefreshControl = ({ refreshing = false, ...rest }: Partial<RefreshControlProps>) => (
  <RefreshControl
    refreshing={refreshing}
    tintColor={colors.golden}
    colors={[colors.golden]}
    progressBackgroundColor={colors.backgorund}
    {...rest}
  />
);
