import { FlatList, StyleSheet, View } from 'react-native';

import lock from '@/assets/icons/lock.png';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { AutoSizeImage } from '@/components/images/AutoSizeImage';
import { Icon } from '@/components/images/Icon';
import { SidePanel, usePanelWidth } from '@/components/sheets/SidePanel';
import { ListEmpty } from '@/components/states/ListEmpty';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors, ownColors, theme } from '@/core/theme';

import type { BonusCategory, BonusVideo } from '../records';

type Props = {
  category: BonusCategory;
  videos: BonusVideo[];
  /** The video on the page. */
  shown?: string;
  isVisible: boolean;
  onClose: () => void;
  onChoose: (video: BonusVideo) => void;
  /** The plan that opens the locked ones is asked for. */
  onPlan: (planId: string) => void;
};

/** The videos of a category. Locked ones lead to their plan. */
export const BonusVideoPanel = ({ category, videos, shown, onChoose, onPlan, ...panel }: Props) => (
  <SidePanel title="Videos" {...panel}>
    <FlatList
      data={videos}
      keyExtractor={({ _id }) => _id}
      contentContainerStyle={styles.content}
      ListEmptyComponent={<ListEmpty />}
      renderItem={({ item }) => (
        <Row video={item} isShown={item._id === shown} onPress={() => onChoose(item)}>
          {item.is_locked && !!category.plan && (
            <NewGradientButton
              title={category.upgrade_button_2_text || 'Unlock'}
              marginTop={0}
              onPress={() => onPlan(category.plan ?? '')}
            />
          )}
        </Row>
      )}
    />
  </SidePanel>
);

type RowProps = { video: BonusVideo; isShown: boolean; onPress: () => void; children: React.ReactNode };

function Row({ video, isShown, onPress, children }: RowProps) {
  const width = usePanelWidth() - 42;
  const { title, image, is_locked, locked_statement, detailed_description } = video;
  const content = (
    <>
      <View>
        {image?.thumbnail_2 ? (
          <AutoSizeImage
            source={{ uri: Imagesdomain + image.thumbnail_2 }}
            width={width}
            defaultSize={{ height: (width * 9) / 16 }}
            imageStyle={styles.picture}
          />
        ) : (
          <View style={styles.noPicture} />
        )}
        {is_locked && (
          <View style={styles.shade}>
            <View style={styles.badge}>
              <Icon source={lock} size={16} color={colors.primary2} />
              <MyText fontSize={12} style={styles.statement}>
                {locked_statement || 'Locked'}
              </MyText>
            </View>
          </View>
        )}
      </View>
      <MyText style={theme.main.title}>{title}</MyText>
      <HeadingWebview html={detailed_description} width={width} />
      {children}
    </>
  );
  const style = [styles.row, isShown && styles.shown];
  if (is_locked) return <View style={style}>{content}</View>;
  return (
    <Touchable style={style} aria-label={title} aria-current={isShown} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 10, paddingBottom: 40, gap: 12 },
  row: {
    padding: 10,
    gap: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.boxBorder,
    backgroundColor: colors.boxColor,
  },
  shown: { borderColor: colors.golden },
  picture: { borderRadius: 8 },
  noPicture: { height: 110, borderRadius: 8, backgroundColor: colors.backgorund4 },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ownColors.selectionShade,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '90%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.backgorund2,
  },
  statement: { flexShrink: 1 },
});
