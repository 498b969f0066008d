import { StyleSheet, View } from 'react-native';

import calendar from '@/assets/icons/calendar.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { Touchable } from '@/components/buttons/Touchable';
import { UserImage } from '@/components/images/UserImage';
import { ItemCountView } from '@/components/states/ItemCountView';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';
import { writtenDay } from '@/core/time/days';

import { progressOf } from '../progress';
import type { ChallengeRecord, Participant } from '../records';
import { ChallengeVideo } from './ChallengeVideo';
import { ProgressBlock } from './ProgressBlock';

type Props = { challenge: ChallengeRecord; onOpen: () => void; onPeople: () => void };

/** A challenge in its list: what it is, how far the member has come, and who else does it. */
export function ChallengeCard({ challenge, onOpen, onPeople }: Props) {
  const { title, short_description, people_doing: people = [] } = challenge;
  const progress = progressOf(challenge.challange_info);
  return (
    <View style={styles.card} role="article" aria-label={title}>
      <ChallengeVideo url={challenge.challange_intro_video_url} />
      <Touchable role="link" style={styles.texts} pressedStyle={styles.pressed} onPress={onOpen}>
        <MyText style={theme.main.heading}>{title}</MyText>
        {!!short_description && <MyText style={theme.main.description}>{short_description}</MyText>}
      </Touchable>
      {progress && (
        <ProgressBlock progress={progress}>
          {progress.start && (
            <ItemCountView
              icon={calendar}
              text1={writtenDay(progress.start, theme.dateTimeFormats.date)}
              text2="Start Date"
            />
          )}
        </ProgressBlock>
      )}
      <View style={styles.foot}>
        {progress?.isComplete ? (
          <View />
        ) : (
          <NewSimpleButton
            title={progress ? 'View Challenge' : 'Accept Challenge'}
            fitToContent
            marginTop={0}
            onPress={onOpen}
          />
        )}
        {people.length > 0 && (
          <People
            people={people}
            total={Math.max(challenge.total_people_doing_this ?? 0, people.length)}
            onPress={onPeople}
          />
        )}
      </View>
    </View>
  );
}

/** The member's colour in the community. */
export const ringOf = ({ membership_level_badge_info: badge }: Participant) =>
  badge?.membership_level_badge_id?.color_code;

type PeopleProps = { people: Participant[]; total: number; onPress: () => void };

const People = ({ people, total, onPress }: PeopleProps) => (
  <Touchable
    aria-label={`${total} doing this challenge`}
    hitSlop={theme.main.hitSlop}
    style={styles.people}
    pressedStyle={styles.pressed}
    onPress={onPress}
  >
    {people.map((person, i) => {
      const ring = ringOf(person);
      return (
        <View key={person._id ?? i} style={[i > 0 && styles.next, { zIndex: people.length - i }]}>
          <UserImage
            size={32}
            image={person.profile_image}
            name={person.first_name}
            borderWidth={ring ? 2 : undefined}
            borderColor={ring}
          />
        </View>
      );
    })}
    {total > people.length && (
      <View style={styles.more}>
        <MyText type="M" fontSize={11}>
          +{total - people.length}
        </MyText>
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  card: { gap: 15 },
  texts: { gap: 5 },
  pressed: { opacity: 0.7 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  people: { flexDirection: 'row', alignItems: 'center' },
  next: { marginLeft: -15 },
  more: {
    minWidth: 30,
    height: 30,
    marginLeft: 5,
    paddingHorizontal: 5,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray14,
  },
});
