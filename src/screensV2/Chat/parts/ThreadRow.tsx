import { StyleSheet, View } from 'react-native';

import camera from '@/assets/icons/camera.png';
import microphone from '@/assets/icons/microphone.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

import { type BadgeSetting, isOnline, nameOf } from '../partner';
import type { ChatPartner, ChatThread } from '../records';
import { previewOf } from '../text';
import { PartnerPicture } from './PartnerPicture';

type Props = {
  thread: ChatThread;
  partner: ChatPartner;
  /** How many messages the member has not read. */
  unread: number;
  badges: BadgeSetting;
  onPress: () => void;
};

/** One conversation: the partner, the last message, and what waits to be read. */
export function ThreadRow({ thread, partner, unread, badges, onPress }: Props) {
  const time = useServerTime();
  const { message_type: kind } = thread;
  const icon = kind === 'image' ? camera : kind === 'audio' && microphone;
  return (
    <Touchable style={styles.row} pressedStyle={styles.pressed} onPress={onPress}>
      <PartnerPicture partner={partner} isOnline={isOnline(partner)} badges={badges} size={40} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <MyText style={[theme.main.title, styles.fill]} numberOfLines={1}>
            {nameOf(partner)}
          </MyText>
          <MyText fontSize={11} color={colors.silver} maxFontSizeMultiplier={1.2}>
            {time.moment(thread.last_message_date_time, theme.dateTimeFormats.dateTime)}
          </MyText>
        </View>
        <View style={styles.line}>
          {icon && <Icon source={icon} size={16} color={colors.silver} />}
          <MyText
            fontSize={13}
            color={unread > 0 ? colors.white : colors.silver}
            numberOfLines={1}
            style={styles.fill}
          >
            {previewOf(thread)}
          </MyText>
          {unread > 0 && (
            <View style={styles.unread}>
              <MyText
                type="B"
                fontSize={11}
                color={colors.black}
                maxFontSizeMultiplier={1.2}
                aria-label={`${unread} unread`}
              >
                {unread}
              </MyText>
            </View>
          )}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.backgorund4,
  },
  pressed: { backgroundColor: colors.boxColor },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 },
  fill: { flex: 1 },
  unread: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.golden,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
