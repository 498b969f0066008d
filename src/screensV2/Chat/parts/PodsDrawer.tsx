import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { ProgressImage } from '@/components/images/ProgressImage';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

import type { PodRoom } from '../records';

type Props = {
  isVisible: boolean;
  rooms: PodRoom[];
  onClose: () => void;
  onChoose: (slug: string) => void;
};

/** The pods of the list that the member comes from. */
export const PodsDrawer = ({ isVisible, ...rest }: Props) => (
  <Sheet isVisible={isVisible} onRequestClose={rest.onClose} place="right" duration={500} label="Pods">
    <Drawer {...rest} />
  </Sheet>
);

function Drawer({ rooms, onClose, onChoose }: Omit<Props, 'isVisible'>) {
  const { top, bottom } = useSafeAreaInsets();
  const screen = useWindowDimensions();
  const width = Math.min(screen.width * 0.9, 420);
  return (
    <View style={[styles.panel, { width, paddingTop: top + 10, paddingBottom: bottom }]}>
      <View style={styles.head}>
        <MyText style={theme.main.heading} role="heading">
          Pods
        </MyText>
        <CrossBtn onPress={onClose} />
      </View>
      <ScrollView>
        {rooms.map(({ room_slug, title, room_image, short_description }) => (
          <Pressable
            key={room_slug}
            role="button"
            aria-label={title}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => onChoose(room_slug)}
          >
            <ProgressImage
              source={{ uri: room_image?.thumbnail_2 && Imagesdomain + room_image.thumbnail_2 }}
              style={styles.picture}
            />
            <View style={styles.texts}>
              <MyText style={theme.main.title} numberOfLines={2}>
                {title}
              </MyText>
              <HeadingWebview html={short_description} style={{ p: small }} width={width - 175} />
            </View>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const small = { ...theme.main.miniDesc, margin: 0, marginTop: 3 };
const styles = StyleSheet.create({
  panel: { height: '100%', backgroundColor: colors.backgorund2 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingBottom: 10,
  },
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 15, paddingVertical: 10 },
  pressed: { backgroundColor: colors.backgorund4 },
  picture: { width: 135, height: 82, borderRadius: 8, backgroundColor: colors.backgorund4 },
  texts: { flex: 1 },
});
