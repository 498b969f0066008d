import { useEffect } from 'react';

import edit from '@/assets/icons/edit.png';
import { MyTextField } from '@/components/fields/MyTextField';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MyText, MyText2 } from '@/components/text/MyText';
import { dispatch, getState, type SessionData, sessionFields, setAll, setCounts } from '@/core/store';

import { BoxView, Divider, Flex, Row } from './boxes';
import { CrossBtn } from './CrossBtn';
import { Header } from './Header';
import { Header2 } from './Header2';
import { HeaderIcon } from './HeaderIcon';
import { MyKeyboardAvoidingView } from './MyKeyboardAvoidingView';
import { NewHeader } from './NewHeader';
import { RootImageView } from './RootImageView';

const long = 'Everything you need to know about the first ninety days of your mission, and a little more';

function Headers() {
  useEffect(() => {
    dispatch(setCounts(7, 120));
    return () => dispatch(setCounts(0, 0));
  }, []);
  return (
    <Samples>
      <Sample title="Header">
        <Header text="Mission control" />
        <Header text={long} text2="2 unread" />
        <Header text={long} />
        <Header HomeScreen hideBackBtn />
        <Header text="Own buttons" hideProfile rightView={() => <HeaderIcon icon={edit} label="Edit" />} />
        <Header text="Settings" hideChat hideNotification showLogoutBtn />
        <Header customTitleView={() => <MyText type="B">Sofia Lindqvist</MyText>} hideProfile />
      </Sample>
      <Sample title="HeaderIcon">
        <Row>
          <HeaderIcon icon={edit} label="Edit" count={99} />
          <HeaderIcon icon={edit} label="Edit small" size={25} iconSize={18} />
          <CrossBtn />
        </Row>
      </Sample>
      <Sample title="Header2">
        <Header2 text="Shop">
          <MyText>A second row</MyText>
        </Header2>
      </Sample>
      <Sample title="NewHeader">
        <NewHeader title="Welcome to your first mission" />
      </Sample>
    </Samples>
  );
}

const line = { _id: '', product_id: '', price: 1, selected_quantity: 1, remaining_quantity: 1 };

function Roots() {
  useEffect(() => {
    changeSession({ isShopAllowed: true, cartItems: [line, line] });
    return () => changeSession({ isShopAllowed: false, cartItems: [] });
  }, []);
  return (
    <RootImageView>
      <Flex ph={10}>
        <BoxView>
          <MyText>A box</MyText>
          <Divider mt={10} mb={10} />
          <Row justifyContent="space-between">
            <MyText>Left</MyText>
            <MyText>Right</MyText>
          </Row>
        </BoxView>
      </Flex>
    </RootImageView>
  );
}

function changeSession(changes: Partial<SessionData>) {
  const now = Object.entries(sessionFields).map(([name, field]) => [name, getState()[field]]);
  dispatch(setAll({ ...(Object.fromEntries(now) as SessionData), ...changes }));
}

const Keyboard = () => (
  <MyKeyboardAvoidingView>
    <Sample title="MyKeyboardAvoidingView">
      <MyText2>Its content stays above the keyboard</MyText2>
      <MyTextField placeholder="A field" />
    </Sample>
  </MyKeyboardAvoidingView>
);

export const pages: GalleryPages = { headers: Headers, roots: Roots, keyboard: Keyboard };
