import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { CustomLoader } from '@/components/states/CustomLoader';
import { ListEmpty } from '@/components/states/ListEmpty';
import { ListFailed } from '@/components/states/ListFailed';

import { leave } from './leave';

type Props = {
  title?: string;
  /** The request behind the page; none where the page has its record already. */
  request?: { state: string; reload: () => Promise<void> };
  /** Leaves the counters out of the header. */
  hideProfile?: boolean;
  /** The record; nothing until it is there. */
  children: ReactNode;
};

/** A page about one record: its header, and below it the record, or why it isn't there. */
export const RecordPage = ({ title, request, hideProfile, children }: Props) => (
  <RootView hideCart={hideProfile}>
    <Header text={title} hideProfile={hideProfile} backfunction={leave} />
    {children ? (
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
    ) : request?.state === 'failed' ? (
      <ListFailed onRetry={() => void request.reload()} />
    ) : (
      request?.state !== 'loading' && <ListEmpty />
    )}
    {request?.state === 'loading' && <CustomLoader />}
  </RootView>
);

const styles = StyleSheet.create({ content: { padding: 10, paddingBottom: 50, gap: 15 } });
