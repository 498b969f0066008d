import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { MyTextField } from '@/components/fields/MyTextField';
import { BoxView } from '@/components/layout/boxes';
import { MyText } from '@/components/text/MyText';
import type { WheelSettings } from '@/core/records/memberInit';
import { fillPlaces } from '@/core/text';
import { colors, theme } from '@/core/theme';
import { pause } from '@/core/turns/pause';

import type { LifeArea } from '../../records';
import { scoreLine, type WheelForm } from '../../wheel';
import { FramedVideo } from '../FramedVideo';
import { NamedText } from '../NamedText';
import { Wheel } from './Wheel';

type Props = {
  texts: WheelSettings;
  areas: LifeArea[];
  form: WheelForm;
  name?: string;
  onRate: (area: LifeArea, rating: number) => void;
  onIntention: (text: string) => void;
  onSubmit: () => unknown;
};

const ratings = Array.from({ length: 10 }, (_, i) => i + 1);

/** The second part: a rating for each part of life, one after another, and then the member's intention. */
export function Rating({ texts, areas, form, name, onRate, onIntention, onSubmit }: Props) {
  const current = areas.find(area => !form.ratings[area._id]);
  const named = (text: string) => fillPlaces(text, { Name: name });
  return (
    <>
      <FramedVideo url={texts.wheel_of_life_video_url} />
      {!!texts.wheel_of_life_video_description && (
        <BoxView style={styles.highlighted}>
          <NamedText html={texts.wheel_of_life_video_description} beside={60} />
        </BoxView>
      )}
      {current ? (
        <>
          <View style={styles.question} aria-live="polite">
            <MyText style={theme.main.topHeading} align="center" role="heading">
              {named(current.scaling_main_heading)}
            </MyText>
            <MyText style={theme.main.description2} align="center">
              {named(current.question_statement)}
            </MyText>
          </View>
          <View style={styles.ratings}>
            {ratings.map(rating => (
              <Touchable
                key={rating}
                style={styles.rating}
                onPress={() => {
                  onRate(current, rating);
                  return pause(); // a rating is final, and the next area is there at once
                }}
              >
                <MyText type="B">{rating}</MyText>
              </Touchable>
            ))}
          </View>
          <NamedText html={texts.wheel_of_life_description} />
        </>
      ) : (
        <MyText style={theme.main.heading} align="center" role="status">
          {scoreLine(texts.wheel_of_life_score_description, areas, form, name)}
        </MyText>
      )}
      {areas.length > 0 && (
        <Wheel
          areas={areas.map(area => ({
            name: named(area.scaling_main_heading),
            color: area.scaling_color,
            rating: form.ratings[area._id] ?? 0,
          }))}
        />
      )}
      {!current && (
        <>
          <NamedText html={texts.wheel_of_life_description_after_rating} />
          <NamedText html={texts.wheel_of_life_intention_statement} />
          <MyTextField
            multiline
            placeholder={texts.intention_statement_field_placeholder}
            aria-label={texts.intention_statement_field_placeholder || 'Your intention'}
            value={form.intention}
            onChangeText={onIntention}
          />
          <NewGradientButton title={texts.wheel_of_life_submit_button_text || 'Submit'} onPress={onSubmit} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  highlighted: {
    padding: 15,
    borderWidth: 1,
    borderColor: colors.lightGolden2,
    backgroundColor: colors.primary2Dull,
  },
  question: { gap: 8, paddingTop: 5 },
  ratings: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 12,
    maxWidth: 260,
  },
  rating: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
