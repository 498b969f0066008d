import { decodeHTML } from 'entities';
import { FlatList, StyleSheet, View } from 'react-native';

import star from '@/assets/icons/star_filled.png';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { BoxView } from '@/components/layout/boxes';
import { Player } from '@/components/media/Player';
import { ListEmpty } from '@/components/states/ListEmpty';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

import type { ProgrammeReview } from '../../records';

type Props = { reviews: ProgrammeReview[]; emptyLabel: string };

/** What clients say about a programme. */
export const Reviews = ({ reviews, emptyLabel }: Props) => (
  <FlatList
    data={reviews}
    keyExtractor={({ _id }) => _id}
    renderItem={({ item }) => <Review review={item} />}
    contentContainerStyle={styles.list}
    showsVerticalScrollIndicator={false}
    ListEmptyComponent={<ListEmpty label={emptyLabel} />}
    ListHeaderComponent={
      reviews.length > 0 ? (
        <View style={styles.heading}>
          <MyText style={theme.main.topHeading} align="center" role="heading">
            What Our Clients Say About Us
          </MyText>
          <MyText style={theme.main.description} align="center">
            It is for anyone who wants calmness and serenity in their life, and it’s perfect for people that
            crave clarity and direction and are ready to uplevel their thinking and results.
          </MyText>
        </View>
      ) : undefined
    }
  />
);

function Review({ review }: { review: ProgrammeReview }) {
  const { review_type: type, review_images_url: picture, review_file_url: film } = review;
  return (
    <BoxView style={styles.review}>
      {type === 'image' && !!picture?.thumbnail_1 && (
        <ProgressImage source={{ uri: Imagesdomain + picture.thumbnail_1 }} style={styles.picture} />
      )}
      {type === 'video' && !!film && <Player url={film} height={250} />}
      <MyText style={theme.main.title} align="center">
        {decodeHTML(review.client_name ?? '')}
      </MyText>
      <MyText style={theme.main.description} align="center">
        {decodeHTML(review.short_description ?? '')}
      </MyText>
      <View style={styles.stars} role="img" aria-label="Five stars">
        {[1, 2, 3, 4, 5].map(place => (
          <Icon key={place} source={star} size={18} color={colors.golden} />
        ))}
      </View>
    </BoxView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 10, paddingBottom: 50 },
  heading: { gap: 10, marginVertical: 10 },
  review: { alignItems: 'center', gap: 8, marginTop: 10, padding: 15 },
  picture: { width: 90, height: 90, borderRadius: 45 },
  stars: { flexDirection: 'row', gap: 4 },
});
