import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import close from '@/assets/icons/close1.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { colors, theme } from '@/core/theme';

import { type Attachment, addressOf, logoOf } from '../attachments';

type Props = {
  attachment: Attachment;
  onPress?: () => void;
  onRemove?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One attachment: a picture as it is, a document as its icon. */
export function AttachmentTile({ attachment, onPress, onRemove, style }: Props) {
  const logo = logoOf(attachment);
  return (
    <View style={style}>
      <Touchable
        style={styles.tile}
        disabled={!onPress}
        aria-label={logo ? 'Document' : 'Picture'}
        onPress={onPress}
      >
        {logo ? (
          <Image source={logo} style={styles.logo} resizeMode="contain" />
        ) : (
          <ProgressImage source={{ uri: addressOf(attachment) }} style={StyleSheet.absoluteFill} />
        )}
      </Touchable>
      {onRemove && <RemoveButton label="Remove the attachment" onPress={onRemove} />}
    </View>
  );
}

/** A small white cross on red, over the upper right corner of its parent. */
export const RemoveButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable style={styles.remove} hitSlop={theme.main.hitSlop} aria-label={label} onPress={onPress}>
    <Icon source={close} size={9} color={colors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.boxColor,
  },
  logo: { width: '50%', height: '50%' },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.danger,
  },
});
