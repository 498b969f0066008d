import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import lock from '@/assets/icons/lock.png';
import chevron from '@/assets/icons/next_black.png';
import screens from '@/assets/icons/screens.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Collapsible } from '@/components/layout/Collapsible';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import type { MenuEntry } from '@/core/records/memberInit';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { markOf } from '../menu';

type Props = { entry: MenuEntry; isOpen: boolean; onPress: () => void; children?: ReactNode };

/** One feature, or a group with its features as `children`. */
export function MenuRow({ entry, isOpen, onPress, children }: Props) {
  const isLocked = entry.is_locked === true;
  const isGroup = Array.isArray(entry.child_options);
  return (
    <>
      <Touchable
        style={styles.row}
        onPress={onPress}
        disabled={isLocked}
        aria-disabled={isLocked}
        aria-expanded={isGroup && !isLocked ? isOpen : undefined}
      >
        <Image
          key={String(isLocked)} // Safari keeps the colour with which a picture was first drawn
          source={entry.icon ? { uri: Imagesdomain + entry.icon } : screens}
          style={styles.icon}
          tintColor={isLocked ? colors.gray : colors.primary2}
        />
        <MyText style={styles.title} numberOfLines={2} color={isLocked ? colors.gray : colors.white}>
          {entry.title}
        </MyText>
        <Mark value={entry.value} />
        <View style={styles.end}>
          {isLocked && <Image source={lock} style={styles.lock} tintColor={colors.gray} />}
          {isGroup && !isLocked && (
            <Image
              source={chevron}
              style={[styles.chevron, isOpen && styles.up]}
              tintColor={colors.iconNotSelectedColor}
            />
          )}
        </View>
      </Touchable>
      {isGroup && <Collapsible isOpen={isOpen}>{children}</Collapsible>}
    </>
  );
}

/** What is done, or waits, behind an entry. */
export function Mark({ value, dotSize = 10 }: { value?: string; dotSize?: number }) {
  const mark = useApp(state => markOf(value, state.member, state.unReadMsgCount));
  const dot = { width: dotSize, height: dotSize, borderRadius: dotSize / 2 };
  if (mark === 'done') return <View style={[styles.dot, dot]} role="img" aria-label="Done" />;
  if (mark === undefined) return null;
  return (
    <View style={styles.badge}>
      <MyText fontSize={12} maxFontSizeMultiplier={1.2}>
        {mark > 99 ? '+99' : mark}
      </MyText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 20 },
  icon: { width: 22, height: 22 },
  title: { flexShrink: 1, marginLeft: 15 },
  dot: { marginLeft: 10, backgroundColor: colors.done },
  badge: {
    minWidth: 20,
    height: 20,
    marginLeft: 10,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.heart,
  },
  end: { flexGrow: 1, alignItems: 'flex-end', paddingLeft: 10 },
  lock: { width: 18, height: 18 },
  chevron: { width: 16, height: 16, transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '-90deg' }] },
});
