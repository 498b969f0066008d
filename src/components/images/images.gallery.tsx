import { useState } from 'react';
import { Image, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { Imagesdomain } from '@/core/config';

import { AutoSizeImage } from './AutoSizeImage';
import { getDocumentLogo } from './getDocumentLogo';
import { ImageZoomer } from './ImageZoomer';
import { MemberView } from './MemberView';
import { ProgressImage } from './ProgressImage';
import { UploadImageView } from './UploadImageView';
import { UserImage } from './UserImage';

const portrait = (name: string) => `${Imagesdomain}people/${name}.jpg`;
const elena = {
  first_name: 'elena',
  last_name: 'Marchetti-Vandenberghe of the Northern Lakes',
  email: 'elena@orivel.example',
  contact_number: '7700900123',
};

function Images() {
  const [who, setWho] = useState('maya');
  const [zoomed, setZoomed] = useState<'one' | 'several'>();
  return (
    <Samples>
      <Sample title="UserImage">
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <UserImage image="people/maya.jpg" name="Maya" size={60} borderWidth={2} />
          <UserImage name="elena" />
          <UserImage />
          <UserImage image="people/nobody.jpg" name="Nobody" />
        </View>
      </Sample>
      <Sample title="MemberView">
        <View style={{ gap: 15 }}>
          <MemberView member={{ ...elena, profile_image: 'people/elena.jpg' }} size={40} showLike />
          <MemberView member={elena} size={50} showPhoneNumber secondText=" level 3" subText="2 hours ago" />
          <MemberView member={{ name: 'Team Orivel' }} hideEmail />
        </View>
      </Sample>
      <Sample title="AutoSizeImage">
        <AutoSizeImage source={{ uri: who ? portrait(who) : `${Imagesdomain}menu/help.png` }} width={150} />
        <NewSimpleButton title="Another picture" fitToContent onPress={() => setWho(who ? '' : 'maya')} />
      </Sample>
      <Sample title="ProgressImage">
        <ProgressImage source={{ uri: portrait('sofia') }} style={{ width: 140, height: 100 }} />
      </Sample>
      <Sample title="ImageZoomer">
        <NewSimpleButton title="One" onPress={() => setZoomed('one')} />
        <NewSimpleButton title="Several, from the third" onPress={() => setZoomed('several')} />
      </Sample>
      <Sample title="UploadImageView">
        <UploadImageView size="600 x 400" />
      </Sample>
      <Sample title="getDocumentLogo">
        <View style={{ flexDirection: 'row', gap: 10 }}>
          {['terms.pdf', 'answers.docx', 'numbers.csv', 'calm.mp3', 'picture.jpg'].map(file => {
            const logo = getDocumentLogo(file);
            return logo ? <Image key={file} source={logo} style={{ width: 40, height: 40 }} /> : null;
          })}
        </View>
      </Sample>
      <ImageZoomer
        visible={zoomed === 'one'}
        closeModal={() => setZoomed(undefined)}
        url="people/daniel.jpg"
      />
      <ImageZoomer
        visible={zoomed === 'several'}
        closeModal={() => setZoomed(undefined)}
        list={['maya', 'arjun', 'sofia'].map(name => ({ url: portrait(name) }))}
        index={2}
      />
    </Samples>
  );
}

export const pages: GalleryPages = { images: Images };
