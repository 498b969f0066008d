import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ItemCountView } from '@/components/states/ItemCountView';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

type Props = {
  title: string;
  icon?: ImageSourcePropType;
  /** Leads to everything of which the section shows the beginning. */
  onViewAll?: () => void;
};

/** The heading of a section of the home. */
export const SectionHeader = ({ title, icon, onViewAll }: Props) => (
  <View style={styles.row}>
    {icon && <Image source={icon} style={styles.icon} resizeMode="contain" />}
    <MyText style={styles.title} role="heading">
      {title}
    </MyText>
    {onViewAll && (
      <Touchable
        onPress={onViewAll}
        hitSlop={theme.main.hitSlop}
        aria-label={`View all: ${title.toLowerCase()}`}
      >
        <ItemCountView text1="View All" text1Color={colors.primary2} mb={0} />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30 },
  icon: { width: 18, height: 18 },
  title: { ...theme.main.title, flex: 1, fontSize: 16 },
});
