import { useRef, useState } from 'react';
import { View } from 'react-native';

import pdf from '@/assets/icons/pdf.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MessageBox } from '@/components/states/MessageBox';
import { MyText } from '@/components/text/MyText';

import { LessonInfoModal, type LessonInfoModalHandle } from './LessonInfoModal';
import { LessonView } from './LessonView';
import { LessonView1 } from './LessonView1';
import { LessonView2 } from './LessonView2';

const description =
  'Why do we put off what matters most to us? Three members tell what changed for them, and which small step each of them took on the first morning.';

function Cards() {
  const [pressed, setPressed] = useState('');
  const info = useRef<LessonInfoModalHandle>(null);
  const card = {
    title: 'Calm under pressure',
    description,
    imageUrl: 'people/sofia.jpg',
    marginHorizontal: 0,
    onPress: () => setPressed('card'),
  };
  return (
    <Samples>
      <MyText>Pressed: {pressed}</MyText>
      <Sample title="LessonView">
        <LessonView {...card} duration="01:05:00" />
        <LessonView {...card} locked showLocked lockString="Opens on Monday" durationString="12 lessons" />
        <LessonView
          {...card}
          title="The document of this lesson"
          imageUrl=""
          icon={pdf}
          downloadPath="a.pdf"
          onDownloadPress={() => setPressed('download')}
        />
        <LessonView
          {...card}
          title="Chosen, with a long title that takes more than one line"
          enableSelection
          isSelected
        />
      </Sample>
      <Sample title="LessonView1">
        <LessonView1 {...card} duration="00:20:00" onDetailPress={() => setPressed('details')} />
      </Sample>
      <Sample title="LessonView2">
        <LessonView2
          {...card}
          locked
          showLocked
          enableWarn
          warn
          completed
          durationString="30 days"
          onDurationStringPress={() => setPressed('length')}
        />
        <LessonView2
          {...card}
          categoryTitle="Branded sessions"
          onCategoryPress={() => setPressed('category')}
          enableWarn
          warn
        />
        <LessonView2 title="Without a picture" marginHorizontal={0} />
      </Sample>
      <Sample title="LessonInfoModal">
        <NewSimpleButton
          title="Details"
          onPress={() => info.current?.openModal({ ...card, duration: '00:12:00', downloadPath: 'a.pdf' })}
        />
        <LessonInfoModal ref={info} />
      </Sample>
      <Sample title="MessageBox">
        <View style={{ height: 450 }}>
          <MessageBox />
        </View>
      </Sample>
    </Samples>
  );
}

export const pages: GalleryPages = { cards: Cards };
