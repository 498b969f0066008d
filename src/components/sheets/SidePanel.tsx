import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CrossBtn } from '@/components/layout/CrossBtn';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { Sheet } from './Sheet';

type Props = { title: string; isVisible: boolean; onClose: () => void; children: ReactNode };

/** A panel that slides in from the right, as high as the screen. */
export const SidePanel = ({ title, isVisible, onClose, children }: Props) => (
  <Sheet isVisible={isVisible} onRequestClose={onClose} place="right" duration={500} label={title}>
    <Panel title={title} onClose={onClose}>
      {children}
    </Panel>
  </Sheet>
);

export const usePanelWidth = () => Math.min(useWindowDimensions().width * 0.9, 420);

function Panel({ title, onClose, children }: Omit<Props, 'isVisible'>) {
  const { top, bottom } = useSafeAreaInsets();
  const width = usePanelWidth();
  return (
    <View style={[styles.panel, { width, paddingTop: top + 10, paddingBottom: bottom }]}>
      <View style={styles.head}>
        <MyText style={theme.main.heading} role="heading">
          {title}
        </MyText>
        <CrossBtn onPress={onClose} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: '100%', backgroundColor: colors.backgorund2 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingBottom: 10,
  },
});
