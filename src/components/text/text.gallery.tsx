import { useState } from 'react';
import { View } from 'react-native';

import coin from '@/assets/icons/coin.png';
import users from '@/assets/icons/users.png';
import { MyChip } from '@/components/buttons/MyChip';
import { Tabs } from '@/components/buttons/Tabs';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { ItemCountView } from '@/components/states/ItemCountView';
import { PoniterHand } from '@/components/states/PoniterHand';

import { CollapseText } from './CollapseText';
import { CollapsibleText } from './CollapsibleText';
import { MyText } from './MyText';
import { StatView } from './StatView';

const comment =
  'I listened to this on my way to work: https://orivel.example/sessions/12. It helped me to say no for the first time in weeks. Thank you, Sofia! Write to me at maya@orivel.example if you want to do the next one together.';

function Texts() {
  const [tab, setTab] = useState(0);
  const [far, setFar] = useState(5);
  const [chips, setChips] = useState(['Sleep', 'Money mindset']);
  return (
    <Samples>
      <Sample title="CollapsibleText">
        <CollapsibleText>{comment}</CollapsibleText>
        <CollapsibleText>A short comment.</CollapsibleText>
      </Sample>
      <Sample title="CollapseText">
        <CollapseText desc={comment} />
        <CollapseText desc="This one fits." />
      </Sample>
      <Sample title="Tabs">
        <Tabs
          list={[{ title: 'Lessons', icon: coin }, { title: 'Recordings', icon: users }, { title: 'Files' }]}
          tab={tab}
          changeTab={setTab}
        />
        <Tabs
          list={['All', 'Sleep', 'Money mindset', 'Relationships', 'Focus', 'Health', 'Purpose'].map(
            title => ({ title }),
          )}
          tab={far}
          changeTab={setFar}
          enableScroll
        />
      </Sample>
      <Sample title="ItemCountView">
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <ItemCountView icon={coin} text1="1250" text2="Coins" noTint />
          <ItemCountView icon={users} text1={12} />
        </View>
      </Sample>
      <Sample title="MyChip">
        <View style={{ flexDirection: 'row' }}>
          {chips.map(chip => (
            <MyChip key={chip} title={chip} onPress={() => setChips(chips.filter(other => other !== chip))} />
          ))}
          <MyChip title="Fixed" />
        </View>
      </Sample>
      <Sample title="StatView">
        <StatView title="Delivery" value="on its way" />
        <StatView title="Currency" value="gbp" uppercase />
        <StatView title="Address" view={() => <MyText>12 Harbour Street, Flat 3, Bristol BS1 4RN</MyText>} />
      </Sample>
      <Sample title="PoniterHand">
        <PoniterHand size={30} />
      </Sample>
    </Samples>
  );
}

export const pages: GalleryPages = { texts: Texts };
