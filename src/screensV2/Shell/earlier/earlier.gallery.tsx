import { useEffect, useState } from 'react';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { dispatch, setMembershipSettings, setNavbar } from '@/core/store';

import { MembershipButton } from './MembershipButton';
import { MenuModal } from './MenuModal';
import { callApi, showMenu } from './menuCallback';

const show_on = 'main_sidebar';
const menu = [
  { _id: 'programmes', title: 'Programmes', value: 'programmes', show_on },
  { _id: 'memories', title: 'Magic Memories', value: 'memories', show_on, is_locked: true },
  {
    _id: 'tools',
    title: 'Growth Tools',
    value: 'growth_tools',
    show_on,
    child_options: [
      { _id: 'gratitude', title: 'Gratitude', value: 'gratitude_daily' },
      { _id: 'quotes', title: 'Quotes', value: 'quotes' },
    ],
  },
];
const offer = {
  show_membership_button: true,
  upgrade_for: 'sale_page',
  upgrade_button_url: 'https://orivel.example/programme',
  upgrade_button_text: 'Upgrade',
};

function Menu() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    dispatch(setNavbar(menu));
    dispatch(setMembershipSettings(offer));
  }, []);
  return (
    <Samples>
      <Sample title="MenuModal">
        <NewSimpleButton title="Menu" onPress={() => setIsOpen(true)} />
        <MenuModal isModalVisible={isOpen} closeModal={() => setIsOpen(false)} />
      </Sample>
      <Sample title="MembershipButton">
        <MembershipButton />
      </Sample>
      <Sample title="What headers were given">
        <NewSimpleButton title="showMenu" onPress={() => showMenu()} />
        <NewSimpleButton title="callApi" onPress={() => callApi()} />
      </Sample>
    </Samples>
  );
}

/** Another form of the menu, and what stood in headers: nothing in the app opens or calls them. */
export const pages: GalleryPages = { shellMenu: Menu };
