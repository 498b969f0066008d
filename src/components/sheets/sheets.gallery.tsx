import { useRef, useState } from 'react';

import more from '@/assets/icons/more.png';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { showToast } from '@/components/layers/toast';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { MyText } from '@/components/text/MyText';
import { choosePictures } from '@/core/platform/pickers';
import { colors } from '@/core/theme';

import { NewSimpleButton } from '../buttons/NewSimpleButton';
import { Touchable } from '../buttons/Touchable';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';
import { ConfirmModal, type ConfirmModalHandle } from './ConfirmModal';
import { ImagePickerModal } from './ImagePickerModal';
import { ImagePickerModalExtended, type PickedFile } from './ImagePickerModalExtended';
import { InfoModal, type InfoModalHandle } from './InfoModal';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from './MyMenu';
import { OptionModal } from './OptionModal';
import { Sheet } from './Sheet';

const help =
  '<p>Your <b>streak</b> counts the days on which you wrote your Daily Kestrix.</p><ul><li>Miss one day and it starts again.</li><li>Travel days count, too.</li></ul>';
const long = 'Every mission ends with a question about yourself. Take your time with it. '.repeat(40);

function Dialogs() {
  const info = useRef<InfoModalHandle>(null);
  const confirm = useRef<ConfirmModalHandle>(null);
  const sheet = useRef<BottomSheetHandle>(null);
  const [log, setLog] = useState<string[]>([]);
  const note = (what: string) => setLog(before => [...before, what]);
  return (
    <Samples>
      <MyText>Log: {log.join(', ')}</MyText>
      <Sample title="InfoModal">
        <NewSimpleButton
          title="Info"
          onPress={() => info.current?.openModal('Please start the Mission first', 'It opens on Monday.')}
        />
        <NewSimpleButton
          title="Info with a button"
          onPress={() =>
            info.current?.openModal(help, '', true, 'Got it', () => {
              note('got it');
              info.current?.closeModal();
            })
          }
        />
        <NewSimpleButton title="Long info" onPress={() => info.current?.openModal(long)} />
        <NewSimpleButton
          title="Info with a view"
          onPress={() =>
            info.current?.openModal(
              'Not shown',
              'Not shown',
              false,
              '',
              undefined,
              <MyText>A view of the caller</MyText>,
            )
          }
        />
      </Sample>
      <Sample title="ConfirmModal">
        <NewSimpleButton
          title="Confirm"
          onPress={() =>
            confirm.current?.openModal(
              'Are you sure to go back?',
              'What you have written is kept.',
              false,
              () => note('yes'),
            )
          }
        />
      </Sample>
      <Sample title="BottomSheet">
        <NewSimpleButton
          title="Sheet"
          onPress={() =>
            sheet.current?.openModal(
              'Congratulations!',
              'You have earned 50 coins.',
              false,
              'POST IT',
              () => {
                note('posted');
                sheet.current?.closeModal();
              },
              () => note('sheet dismissed'),
              true,
            )
          }
        />
        <NewSimpleButton title="Plain sheet" onPress={() => sheet.current?.openModal('Nothing falls here')} />
      </Sample>
      <Sample title="showToast">
        <NewSimpleButton title="Copy" onPress={() => showToast('Link copied', 'Link Copied')} />
      </Sample>
      <InfoModal ref={info} />
      <ConfirmModal ref={confirm} />
      <BottomSheet ref={sheet} />
    </Samples>
  );
}

const sorts = ['Newest first', 'Oldest first', 'A to Z'];

function Choices() {
  const [isOpen, setIsOpen] = useState(false);
  const [sort, setSort] = useState(sorts[0]);
  const [name, setName] = useState('');
  const [done, setDone] = useState('');
  const menu = useRef<MyMenuHandle>(null);
  const act = (what: string) => {
    menu.current?.hide();
    setDone(what);
  };
  return (
    <Samples>
      <Sample title="OptionModal">
        <NewSimpleButton title={`Sort: ${sort}`} onPress={() => setIsOpen(true)} />
      </Sample>
      <Sample title="MyMenu">
        <MyMenu
          anchor={<HeaderIcon icon={more} label="More" action={() => menu.current?.show()} />}
          onRequestClose={() => menu.current?.hide()}
          onRef={handle => {
            menu.current = handle;
          }}
        >
          <MyMenuItem onPress={() => act('edited')}>Edit</MyMenuItem>
          <MyMenuDivider />
          <MyMenuItem onPress={() => act('deleted')}>Delete</MyMenuItem>
        </MyMenu>
        <MyText>Done: {done}</MyText>
      </Sample>
      <MyTextField2 label="Name" value={name} onChangeText={setName} />
      <OptionModal
        isVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        list={sorts}
        renderItem={({ item }) => (
          <Touchable
            style={{ padding: 15 }}
            onPress={() => {
              setSort(item);
              setIsOpen(false);
            }}
          >
            <MyText color={item === sort ? colors.primary2 : colors.white}>{item}</MyText>
          </Touchable>
        )}
      />
    </Samples>
  );
}

function Pickers() {
  const [open, setOpen] = useState<'one' | 'several' | 'documents' | 'own'>();
  const [picked, setPicked] = useState<PickedFile[]>([]);
  const common = { onCancel: () => setOpen(undefined), onImagePickerOpen: () => setOpen(undefined) };
  return (
    <Samples>
      <NewSimpleButton title="One picture" onPress={() => setOpen('one')} />
      <NewSimpleButton title="Several" onPress={() => setOpen('several')} />
      <NewSimpleButton title="Documents" onPress={() => setOpen('documents')} />
      <NewSimpleButton title="Own picking" onPress={() => setOpen('own')} />
      {picked.map(({ uri, name, type, width }) => (
        <MyText key={uri}>
          {name} {type} {width}
        </MyText>
      ))}
      <Sheet isVisible={open === 'own'} onRequestClose={common.onCancel} label="Choose where from">
        <ImagePickerModal
          photoGalary={() => void choosePictures(1).then(chosen => setPicked(chosen ?? []))}
          modalClose={common.onCancel}
        />
      </Sheet>
      <ImagePickerModalExtended
        isVisible={open === 'one'}
        onImagePicked={one => setPicked([one])}
        {...common}
      />
      <ImagePickerModalExtended
        isVisible={open === 'several'}
        multiple
        documentPickerBtn
        onImagePicked={setPicked}
        {...common}
      />
      <ImagePickerModalExtended
        isVisible={open === 'documents'}
        multiple
        documentPicker
        onImagePicked={setPicked}
        {...common}
      />
    </Samples>
  );
}

export const pages: GalleryPages = { dialogs: Dialogs, choices: Choices, pickers: Pickers };
