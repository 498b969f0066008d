import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';

import lock from '@/assets/icons/lock.png';
import next from '@/assets/icons/next_black.png';
import play from '@/assets/icons/play.png';
import tick from '@/assets/icons/tick2.png';
import warning from '@/assets/icons/warn.png';
import { Touchable } from '@/components/buttons/Touchable';
import { AutoSizeImage } from '@/components/images/AutoSizeImage';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import type { PictureSource } from '@/components/images/pictureProps';
import { CollapseText } from '@/components/text/CollapseText';
import { MyText } from '@/components/text/MyText';
import { useIsLonger } from '@/components/text/useIsLonger';
import { Imagesdomain } from '@/core/config';
import { colors, ownColors, theme } from '@/core/theme';

import { formatLessonTime } from './formatLessonTime';
import { CornerMark, DownloadButton, LockStrip, PictureBadge } from './lessonParts';

export type LessonCardProps = {
  title?: string;
  numberOfTitleLines?: number;
  description?: string;
  descriptionStyle2?: boolean;
  /** The key of the picture. */
  imageUrl?: string;
  /** A picture of the app in its place. */
  localImage?: PictureSource;
  /** Shown when there is no picture. */
  icon?: ImageSourcePropType;
  onPress?: () => void;
  categoryTitle?: string;
  onCategoryPress?: () => void;
  locked?: boolean;
  /** Together with `locked`: a lock in the corner. */
  showLocked?: boolean;
  /** Together with `locked`: a strip that says why. */
  lockString?: string;
  completed?: boolean;
  /** Hours, minutes and seconds with colons between them. */
  duration?: string;
  /** Another short text in the place of the duration. */
  durationString?: string;
  onDurationStringPress?: () => void;
  /** Shows the download button when it isn't empty. */
  downloadPath?: string;
  onDownloadPress?: () => unknown;
  enableSelection?: boolean;
  isSelected?: boolean;
  marginHorizontal?: number;
  mt?: number;
};

type Props = LessonCardProps & {
  /** Gives the picture its own height, and the card a least one. */
  isNatural: boolean;
  hasWarning?: boolean;
  /** Stands in the place of the description. */
  children?: ReactNode;
};

/** A picture with marks and a badge, and beside it what it is about. */
export function LessonCard(props: Props) {
  const { title = '', numberOfTitleLines = 2, description = '', descriptionStyle2, isNatural } = props;
  const { enableSelection, isSelected, marginHorizontal = 10, mt = 10, onPress } = props;
  const { locked, lockString, downloadPath, categoryTitle, onCategoryPress } = props;
  const { isLonger, measure } = useIsLonger(title, 1, theme.main.title.lineHeight);
  const style = [
    styles.card,
    { marginHorizontal, marginTop: mt },
    isNatural && styles.natural,
    enableSelection && styles.selectable,
    enableSelection && isSelected && styles.selected,
  ];
  const content = (
    <>
      {!!categoryTitle && (
        <Touchable
          style={styles.category}
          disabled={!isNatural && !onCategoryPress}
          onPress={() => onCategoryPress?.()}
        >
          <Text style={styles.categoryText}>{categoryTitle} </Text>
          {(isNatural || onCategoryPress) && <Icon source={next} size={10} color={colors.primary2} />}
        </Touchable>
      )}
      <View style={styles.row}>
        <Picture {...props} />
        <View style={styles.texts}>
          {title !== '' && (
            <MyText
              style={theme.main.title}
              numberOfLines={numberOfTitleLines}
              onPress={onPress}
              {...measure}
            >
              {title}
            </MyText>
          )}
          {description !== '' && (
            <View style={styles.description}>
              <CollapseText
                desc={description}
                numOfLines={isLonger ? 2 : 3}
                style={descriptionStyle2 ? theme.main.description2 : theme.main.miniDesc}
              />
            </View>
          )}
          {props.children}
          <View style={styles.end}>
            {!!lockString && locked && <LockStrip text={lockString} />}
            {!!downloadPath && <DownloadButton onPress={props.onDownloadPress} />}
          </View>
        </View>
      </View>
    </>
  );
  // A card that only holds buttons is none itself: they would count as switched off with it
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable
      style={style}
      // The whole card takes presses; keyboards and screen readers find the title, and the buttons beside it
      accessible={false}
      role="none"
      tabIndex={-1}
      onPress={onPress}
    >
      {content}
    </Touchable>
  );
}

function Picture(props: Props) {
  const { imageUrl, localImage, icon, isNatural, isSelected } = props;
  const { duration = '', durationString = '', onDurationStringPress } = props;
  const { locked, showLocked, completed, hasWarning } = props;
  const source = localImage ?? (imageUrl ? { uri: Imagesdomain + imageUrl } : undefined);
  return (
    <View>
      {source && isNatural && <AutoSizeImage source={source} width={150} defaultSize={{ height: 80 }} />}
      {source && !isNatural && <ProgressImage source={source} style={styles.picture} />}
      {!source && (
        <View style={isNatural ? styles.naturalIcon : styles.picture}>
          {icon && <Image source={icon} style={styles.icon} resizeMode="contain" />}
        </View>
      )}
      {isSelected && (
        <View style={styles.shade}>
          <View style={styles.disc}>
            <Icon source={play} size={24} color={colors.black} />
          </View>
        </View>
      )}
      {duration !== '' && <PictureBadge text={formatLessonTime(duration)} />}
      {durationString !== '' && <PictureBadge text={durationString} onPress={onDurationStringPress} />}
      {locked && showLocked && (
        <CornerMark icon={lock} color={colors.primary2} tint={colors.black} size={15} label="Locked" />
      )}
      {hasWarning && (
        <CornerMark
          icon={warning}
          color={ownColors.warningMark}
          tint={colors.black}
          size={15}
          label="Warning"
        />
      )}
      {completed && (
        <CornerMark
          icon={tick}
          color={ownColors.completedMark}
          tint={colors.white}
          size={13}
          label="Completed"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.boxColor, overflow: 'hidden' },
  natural: { minHeight: 80 },
  selectable: { padding: 5 },
  selected: { backgroundColor: colors.box2, borderWidth: 1, borderColor: colors.boxBorder },
  category: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: colors.primary2Dull,
  },
  categoryText: { ...theme.main.title, color: colors.primary2 },
  row: { flexDirection: 'row' },
  picture: { width: 140, height: 100, alignItems: 'center', justifyContent: 'center' },
  naturalIcon: { width: 140, minHeight: 100, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 60, height: 60 },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ownColors.selectionShade,
  },
  disc: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  texts: { flex: 1, paddingHorizontal: 10, paddingVertical: 8 },
  description: { marginTop: 2 },
  end: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 3 },
});
