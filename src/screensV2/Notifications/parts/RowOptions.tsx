import { useState } from 'react';
import { Image, type ImageSourcePropType, PanResponder, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import readIcon from '@/assets/icons/read.png';
import trash from '@/assets/icons/trash.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import type { NotificationItem } from '../records';

type Props = {
  /** The notification whose options are open. */
  item: NotificationItem | undefined;
  onClose: () => void;
  onRead: (item: NotificationItem) => void;
  onDelete: (item: NotificationItem) => void;
};

/** What can be done with one notification; a swipe down closes it, too. */
export function RowOptions({ item, onClose, onRead, onDelete }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => dy > 10,
      onPanResponderGrant: onClose,
    }),
  );
  const choose = (run: Props['onRead']) => () => {
    onClose();
    if (item) run(item);
  };
  return (
    <Sheet isVisible={!!item} onRequestClose={onClose}>
      <View style={[styles.sheet, { paddingBottom: bottom + 12 }]} {...swipe.panHandlers}>
        <View style={styles.handle} />
        <Option icon={trash} title="Delete" onPress={choose(onDelete)} />
        {item?.is_seen === false && <Option icon={readIcon} title="Mark as Read" onPress={choose(onRead)} />}
      </View>
    </Sheet>
  );
}

type OptionProps = { icon: ImageSourcePropType; title: string; onPress: () => void };

const Option = ({ icon, title, onPress }: OptionProps) => (
  <Touchable style={styles.option} onPress={onPress}>
    <Image source={icon} style={styles.icon} tintColor={colors.golden} resizeMode="contain" />
    <MyText type="M" fontSize={15}>
      {title}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  sheet: {
    paddingTop: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.boxColor,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
  },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    marginBottom: 10,
    backgroundColor: colors.gray13,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 54 },
  icon: { width: 20, height: 20 },
});
