import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { CustomLoader } from '@/components/states/CustomLoader';
import { showAlert } from '@/core/feedback';
import { currentScreen, goBack } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { call, succeeded } from '@/core/server';
import { useOnce } from '@/core/turns/useOnce';

import { refused } from '../actions';
import { reportPost } from '../api';
import { announcePostChange } from '../changes';

const other = 'Other';
const reasons = [
  "I just don't like it",
  'Bullying or unwanted contact',
  'Suicide, self-injury or eating disorders',
  'Violence, hate or exploitation',
  'Selling or promoting restricted items',
  'Nudity or sexual activity',
  'Scam, fraud or spam',
  'False information',
  other,
];

/** Here the member says what is wrong with a post. */
export function ReportPost({ route }: ScreenProps<'reportPostScreen'>) {
  const { feedId, isFeedDetail = false } = route.params;
  const [reason, setReason] = useState('');
  const [text, setText] = useState('');
  const { running, once } = useOnce<'report'>();

  const report = async () => {
    const report_reason = reason === other ? text : reason;
    const reply = await call(reportPost, { feed_id: feedId, report_reason });
    if (!succeeded(reply)) return refused(reply, feedId, 'Error');
    showAlert('Post Reported', reply.message);
    announcePostChange({ kind: 'removed', postId: feedId });
    if (currentScreen() !== 'reportPostScreen') return;
    goBack();
    if (isFeedDetail) goBack(); // there is no post left to show
  };
  const submitReport = () => {
    if (!reason) return showAlert('Alert', 'Please select your report reason');
    if (reason === other && !text.trim()) return showAlert('Alert', 'Please write your report reason');
    return once('report', report);
  };

  return (
    <RootView hideCart>
      <Header text="Report Post" hideProfile />
      <FormScroll>
        {reasons.map(label => (
          <MyCheckbox
            key={label}
            circle
            label={label}
            value={reason === label}
            onPress={() => setReason(label)}
          />
        ))}
        {reason === other && (
          <View style={styles.field}>
            <MyAutoGrowTextField
              placeholder="Write your report reason here..."
              value={text}
              onChangeText={setText}
              style={styles.text}
            />
          </View>
        )}
      </FormScroll>
      <View style={styles.foot}>
        <NewGradientButton title="Report" onPress={submitReport} />
      </View>
      {running && <CustomLoader />}
    </RootView>
  );
}

const styles = StyleSheet.create({ field: { margin: 10 }, text: { height: 120 }, foot: { padding: 10 } });
