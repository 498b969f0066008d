import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import cross from '@/assets/icons/close1.png';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Touchable } from '@/components/buttons/Touchable';
import { MyWebView4 } from '@/components/html/MyWebView4';
import { ProgressImage } from '@/components/images/ProgressImage';
import { useLayer } from '@/components/sheets/useLayer';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

import type { ChallengeReward } from '../records';

export type ChallengeRewardModalHandle = { openModal: (reward: ChallengeReward) => void };
type Props = { ref?: Ref<ChallengeRewardModalHandle>; onAddPost: (reward: ChallengeReward) => void };

/** Congratulates the member on a reward, and leads on to a post about it. */
export function ChallengeRewardModal({ ref, onAddPost }: Props) {
  const layer = useLayer();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const share = (reward: ChallengeReward) => {
    layer.close();
    timer.current = setTimeout(() => onAddPost(reward), 120);
  };
  useImperativeHandle(ref, () => ({
    openModal: reward =>
      layer.open(
        () => <Congratulation reward={reward} onClose={layer.close} onShare={() => share(reward)} />,
        {
          place: 'centre',
          animation: 'fade',
          duration: 100,
          label: 'Reward',
          onRequestClose: layer.close,
          behind: reward.image && (
            <ProgressImage source={{ uri: Imagesdomain + reward.image }} style={styles.picture} />
          ),
        },
      ),
  }));
  return null;
}

type CongratulationProps = { reward: ChallengeReward; onClose: () => void; onShare: () => void };

function Congratulation({ reward, onClose, onShare }: CongratulationProps) {
  const { width } = useWindowDimensions();
  const { congratulations_message: message, share_thought_button_text: title } = reward;
  return (
    <View style={[styles.box, { width: Math.min(width - 20, 500) }]}>
      <Touchable style={styles.cross} hitSlop={theme.main.hitSlop} aria-label="Close" onPress={onClose}>
        <Image source={cross} style={styles.icon} tintColor={colors.beige} />
      </Touchable>
      <MyWebView4 html={message} width={Math.min(width, 530) - 50} />
      {!!title && <CustomButton fullWidth title={title} onPress={onShare} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  box: { padding: 15, borderRadius: 15, gap: 15, backgroundColor: colors.backgorund5 },
  cross: { alignSelf: 'flex-end' },
  icon: { width: 14, height: 14 },
});
