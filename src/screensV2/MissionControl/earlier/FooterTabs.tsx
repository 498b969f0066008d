import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tabs } from '@/components/buttons/Tabs';
import { ImageZoomer } from '@/components/images/ImageZoomer';

import { LeaderboardView } from '../parts/LeaderboardView';
import type { DashboardData } from '../records';
import { Graphics } from './GraphicsLinkView';
import type { DashboardV1Reply } from './records';
import { SalePages } from './SalePages';

const tabs = [{ title: 'LEADERBOARD' }, { title: 'GRAPHIC LINKS' }, { title: 'AFFILIATE LINKS' }];

/** A ranking, and what members can share. */
export function FooterTabs({ reply, ranking = {} }: { reply: DashboardV1Reply; ranking?: DashboardData }) {
  const [tab, setTab] = useState(0);
  const [image, setImage] = useState('');
  return (
    <View style={styles.footer}>
      <Tabs list={tabs} tab={tab} changeTab={setTab} />
      {tab === 0 && <LeaderboardView data={ranking} />}
      {tab === 1 && <Graphics list={reply.graphics} onImagePress={setImage} />}
      {tab === 2 && <SalePages list={reply.sale_pages} />}
      <ImageZoomer visible={image !== ''} url={image} closeModal={() => setImage('')} />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { paddingHorizontal: 10, paddingTop: 10 } });
