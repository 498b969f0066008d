import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import lock from '@/assets/icons/lock.png';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { BoxView } from '@/components/layout/boxes';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { InfoModal, type InfoModalHandle } from '@/components/sheets/InfoModal';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import type { MissionRecord, MissionSchedule } from '@/core/records/mission';
import { fillPlaces } from '@/core/text';
import { colors, theme } from '@/core/theme';
import { GenericQuestionsScreen } from '@/screensV2/Questions';

import { completionDate } from '../dates';
import { isLocked, isMissed } from '../day';
import type { ScheduleCompletionReply } from '../records';
import { CreatePostModal, type CreatePostModalHandle } from './CreatePostModal';
import { useTickedDay } from './useTickedDay';

type Props = {
  day: MissionSchedule;
  mission: MissionRecord;
  /** What a press on a locked or missed day does. */
  onClosed: () => void;
  onCompleted?: () => void;
  /** Whether the answers of a completed day can be read again. */
  hasAnswers?: boolean;
};

/** The actions of a day, its questions in a sheet, and its completion: the earlier form of a day's work. */
export function TickedDay({ day, mission, onClosed, onCompleted, hasAnswers = false }: Props) {
  const info = useRef<InfoModalHandle>(null);
  const composer = useRef<CreatePostModalHandle>(null);
  const { height } = useWindowDimensions();
  const { content_settings: texts = {}, question_configration: button } = day;

  const congratulate = (reply: ScheduleCompletionReply & { message: string }) => {
    onCompleted?.();
    const { content_settings: settings = {} } = mission;
    const mayShare =
      texts.allow_user_to_create_reward_feed ||
      (settings.allow_user_to_create_reward_feed && reply.user_mission_completed);
    if (!texts.congratulation_description) return showAlert(reply.message);
    const share = () => {
      info.current?.closeModal();
      const post = {
        missionId: mission._id,
        isReward: settings.show_gif_image_on_reward_feed,
        rewardImage: settings.reward_feed_image,
      };
      setTimeout(() => composer.current?.openModal(post), 400);
    };
    const html = fillPlaces(texts.congratulation_description, {
      rewarded_coins: day.reward_coins,
      completed_date: completionDate(day),
    });
    info.current?.openModal(html, '', true, mayShare ? settings.reward_post_button_text : '', share);
  };
  const work = useTickedDay({ mission, day, onCompleted: congratulate });
  const isClosed = isLocked(day) || isMissed(day);
  const closeQuestions = () => work.setIsAsking(false);
  return (
    <View style={isClosed && styles.closed}>
      {work.actions.length > 0 && (
        <BoxView>
          {!!texts.action_statement_heading && (
            <MyText style={theme.main.heading}>{texts.action_statement_heading}</MyText>
          )}
          {work.actions.map(action => (
            <View key={action._id} style={work.isCompleted && styles.dim}>
              <MyCheckbox
                label={action.action_statement}
                required={action.is_required}
                value={work.ticked.includes(action._id)}
                disabled={work.isCompleted}
                onPress={() => work.toggle(action)}
              />
            </View>
          ))}
        </BoxView>
      )}
      {hasAnswers && work.isCompleted && button?.show_question && !!button.button_text && (
        <NewGradientButton title={button.button_text} onPress={() => work.setIsAsking(true)} />
      )}
      {work.isReady && !work.isCompleted && !isClosed && (
        <NewGradientButton
          title={texts.complete_schedule_button_text || 'Complete Schedule'}
          loading={work.isBusy}
          onPress={work.onComplete}
        />
      )}
      {isClosed && (
        <Touchable aria-label="Locked" style={styles.cover} onPress={onClosed}>
          {isLocked(day) && <Icon source={lock} size={24} color={colors.primary2} />}
        </Touchable>
      )}
      <Sheet
        isVisible={work.isAsking}
        onRequestClose={closeQuestions}
        duration={300}
        label="Questions"
        hasForm
      >
        <View style={[styles.questions, { height: height * 0.8 }]}>
          <View style={styles.cross}>
            <CrossBtn onPress={closeQuestions} />
          </View>
          <GenericQuestionsScreen
            from="mission"
            Id={mission._id}
            other_module_id={day._id}
            noSingalSave
            disable={work.isCompleted}
            onAnswerSubmit={() => {
              closeQuestions();
              setTimeout(() => void work.finish(), 300);
            }}
          />
        </View>
      </Sheet>
      <InfoModal ref={info} />
      <CreatePostModal ref={composer} />
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { opacity: 0.6 },
  // Also a day without actions has to be pressed
  closed: { minHeight: 80 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.black}66`,
  },
  questions: {
    flexShrink: 1,
    paddingTop: 10,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.boxColor,
  },
  cross: { alignSelf: 'flex-end', marginRight: 10 },
});
