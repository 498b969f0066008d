import type { ComponentRef, Ref } from 'react';
import type { View, ViewProps } from 'react-native';

/** To be spread over a view. */
type Spread = ViewProps & { ref?: Ref<ComponentRef<typeof View>> };

/** Keeps screen readers and the keyboard out of what lies under a dialog. */
export type UseCovered = (isCovered: boolean) => Spread;

/** Brings the focus into an open dialog, and back to where it was. */
export type UseDialogFocus = (isOpen: boolean) => Spread;
