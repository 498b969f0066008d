import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import back from '@/assets/icons/chevron_left.png';
import { Touchable } from '@/components/buttons/Touchable';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { Sheet } from '@/components/sheets/Sheet';
import { ListFailed } from '@/components/states/ListFailed';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

import type { PollOption } from '../../records';
import { Heading } from './Heading';
import { type LoadVoters, VotersView } from './VotersView';

type Props = {
  /** "Poll" or "Survey". */
  title: string;
  /** Nothing while the sheet is closed. */
  postId?: string;
  isLoading: boolean;
  statement?: string;
  isExpired: boolean;
  expiry?: string;
  loadVoters: LoadVoters;
  onClose: () => void;
  onRetry: () => void;
  /** The options; nothing when they could not be loaded. */
  renderResponses?: (onVoters: (option: PollOption) => void) => ReactNode;
};

/** What has been answered to a poll or a survey, and behind each option who chose it. */
export function ResultsModal(props: Props) {
  const { title, postId, isLoading, loadVoters, onClose, onRetry, renderResponses } = props;
  const { width, height } = useWindowDimensions();
  const time = useServerTime();
  const [chosen, setChosen] = useState<{ postId?: string; option: PollOption }>();
  const option = chosen?.postId === postId ? chosen?.option : undefined;
  const close = () => {
    setChosen(undefined);
    onClose();
  };
  return (
    <Sheet
      isVisible={!!postId}
      onRequestClose={close}
      place="centre"
      animation="zoom"
      duration={300}
      label={title}
    >
      <View style={[styles.card, { width, maxHeight: height - 100 }]}>
        <View style={styles.header}>
          {option ? (
            <Touchable
              aria-label="Back"
              style={styles.back}
              hitSlop={theme.main.hitSlop}
              onPress={() => setChosen(undefined)}
            >
              <Image source={back} style={styles.icon} tintColor={colors.white} />
            </Touchable>
          ) : (
            <View style={styles.space} />
          )}
          <MyText type="B" fontSize={16}>
            {title}
          </MyText>
          <CrossBtn onPress={close} />
        </View>
        {option && postId ? (
          <VotersView postId={postId} option={option} load={loadVoters} />
        ) : renderResponses ? (
          <ScrollView style={styles.scroll} contentContainerStyle={styles.overview}>
            <Heading>{`${title} Statement`}</Heading>
            <MyText style={styles.statement}>{props.statement}</MyText>
            <Heading>Expiration</Heading>
            <MyText>
              {props.isExpired ? 'Expired' : time.clock(props.expiry, theme.dateTimeFormats.dateTimeWithAT)}
            </MyText>
            {renderResponses(next => setChosen({ postId, option: next }))}
          </ScrollView>
        ) : (
          !isLoading && (
            <View style={styles.failed}>
              <ListFailed onRetry={onRetry} />
            </View>
          )
        )}
        {isLoading && <Spinner size="small" color={colors.golden} style={styles.spinner} />}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 15, backgroundColor: colors.boxColor, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.tabDisbaleColor,
  },
  space: { width: 25 },
  back: {
    width: 25,
    height: 25,
    borderRadius: 12.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.icon,
  },
  icon: { width: 12, height: 12 },
  scroll: { flexGrow: 0 },
  overview: { paddingHorizontal: 15, paddingBottom: 20 },
  statement: { lineHeight: 20 },
  failed: { paddingBottom: '25%' },
  spinner: { height: 80 },
});
