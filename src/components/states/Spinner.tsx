import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** The small busy sign; screen readers hear of it, too. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label="Loading" {...props} />
);
