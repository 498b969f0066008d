import { StyleSheet, Text, View } from 'react-native';

import heart from '@/assets/icons/heart_yellow.png';
import type { Member } from '@/core/records/member';
import { colors, theme } from '@/core/theme';

import { Icon } from './Icon';
import { UserImage } from './UserImage';

type Props = {
  member?: Partial<Member>;
  /** The key of a picture that stands in place of the member's own. */
  customImage?: string;
  size?: number;
  imgBorderWidth?: number;
  imgBorderColor?: string;
  showLike?: boolean;
  titleSize?: number;
  secondText?: string;
  hideEmail?: boolean;
  showPhoneNumber?: boolean;
  subText?: string;
  marginLeft?: number;
};

/** A member's picture, name and how to reach them. */
export function MemberView(props: Props) {
  const {
    member = {},
    customImage,
    size = 30,
    imgBorderWidth = 0.25,
    imgBorderColor = colors.golden,
  } = props;
  const { showLike, titleSize = 12, secondText = '', subText = '', marginLeft = 5 } = props;
  const { hideEmail = false, showPhoneNumber = false } = props;
  const name = member.name || [member.first_name, member.last_name].filter(Boolean).join(' ');
  return (
    <View style={[styles.row, { height: size + 5, marginLeft }]}>
      <View aria-hidden>
        <UserImage
          size={size}
          borderWidth={imgBorderWidth}
          borderColor={imgBorderColor}
          image={customImage || member.profile_image}
          name={member.name || member.first_name}
        />
        {showLike && <Icon source={heart} size={15} color={colors.heart} style={styles.heart} />}
      </View>
      <View style={styles.texts}>
        <Text style={[styles.name, { fontSize: titleSize }]} numberOfLines={1}>
          {name}
          {!!secondText && <Text style={styles.second}>{secondText}</Text>}
        </Text>
        {!hideEmail && !!member.email && <Text style={styles.contact}>{member.email}</Text>}
        {showPhoneNumber && !!member.contact_number && (
          <Text style={styles.contact}>{member.contact_number}</Text>
        )}
        {!!subText && <Text style={[styles.sub, { fontSize: titleSize - 2 }]}>{subText}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  heart: { position: 'absolute', right: -5, bottom: -5 },
  texts: { flexShrink: 1, marginLeft: 10 },
  name: { fontFamily: theme.fonts.bold, color: colors.white, includeFontPadding: false },
  second: { textTransform: 'capitalize' },
  contact: { fontFamily: theme.fonts.medium, fontSize: 10, color: colors.white, includeFontPadding: false },
  sub: { fontFamily: theme.fonts.regular, color: colors.white, includeFontPadding: false },
});
