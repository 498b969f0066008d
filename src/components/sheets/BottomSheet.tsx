import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CoinRain } from '@/components/states/CoinRain';
import { colors } from '@/core/theme';

import { CloseCross } from './CloseCross';
import { MessageBody } from './MessageBody';
import { useLayer } from './useLayer';

export type BottomSheetHandle = {
  /** `onClosed` runs once when the member dismisses the sheet, not when it is closed by this handle. */
  openModal: (
    text?: string,
    subText?: string | null,
    isHtml?: boolean,
    buttonTitle?: string,
    onButton?: () => unknown,
    onClosed?: () => void,
    hasCoinRain?: boolean,
  ) => void;
  closeModal: () => void;
};
type Props = { ref?: Ref<BottomSheetHandle>; header?: () => ReactNode };

/** A message that slides up from the bottom, on some occasions under a rain of coins. */
export function BottomSheet({ ref, header }: Props) {
  const layer = useLayer();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => ({
    openModal: (text, subText, isHtml, buttonTitle, onButton, onClosed, hasCoinRain = false) => {
      const dismiss = () => {
        layer.close();
        clearTimeout(timer.current); // pressed twice, it still steps back once
        if (onClosed) timer.current = setTimeout(onClosed, 400);
      };
      layer.open(
        () => (
          <SheetFrame onClose={dismiss}>
            <MessageBody {...{ text, subText, isHtml, buttonTitle, onButton, header }} />
          </SheetFrame>
        ),
        {
          duration: 300,
          label: 'Message',
          onRequestClose: dismiss,
          behind: hasCoinRain && <CoinRain />,
        },
      );
    },
    closeModal: layer.close,
  }));
  return null;
}

function SheetFrame({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.sheet}>
      <View style={styles.cross}>
        <CloseCross onPress={onClose} />
      </View>
      {children}
      <View style={[styles.filler, { height: bottom + 10 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  cross: { marginRight: 5 },
  // Lies under the round corners of the box, too
  filler: { marginTop: -10, zIndex: -1, backgroundColor: colors.boxColor },
});
