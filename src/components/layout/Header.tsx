import { type ReactNode, useRef } from 'react';
import { Image, Keyboard, StyleSheet, Text, View } from 'react-native';

import logo from '@/assets/brand/header-logo.png';
import back from '@/assets/icons/backSimple.png';
import bell from '@/assets/icons/bellFilled.png';
import chat from '@/assets/icons/chat.png';
import logout from '@/assets/icons/logout.png';
import { Touchable } from '@/components/buttons/Touchable';
import { LogoutModal, type LogoutModalHandle } from '@/components/sheets/LogoutModal';
import { FittingText } from '@/components/text/FittingText';
import { goBack, openScreen } from '@/core/navigation';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';

import { HeaderIcon } from './HeaderIcon';
import { useIsInTabs } from './useIsInTabs';

type Props = {
  text?: string;
  /** A second line below the title. */
  text2?: string;
  /** The app's logo stands for the title. */
  HomeScreen?: boolean;
  customTitleView?: () => ReactNode;
  hideBackBtn?: boolean;
  /** Called by the back button instead of going back. */
  backfunction?: () => unknown;
  /** Puts `rightView` in place of the counters. */
  hideProfile?: boolean;
  rightView?: () => ReactNode;
  hideChat?: boolean;
  hideNotification?: boolean;
  showLogoutBtn?: boolean;
  borderWidth?: number;
};

/** The bar at the top of a screen: the way back, the title, and what waits in chats and notifications. */
export function Header({
  text = '',
  text2 = '',
  HomeScreen = false,
  customTitleView,
  hideBackBtn = false,
  backfunction,
  hideProfile = false,
  rightView,
  borderWidth = 0.5,
  ...buttons
}: Props) {
  const title = (
    <>
      <HeaderTitle text={text} lines={text2 ? 1 : 2} />
      {text2 !== '' && (
        <Text style={styles.text2} maxFontSizeMultiplier={1.1}>
          {text2}
        </Text>
      )}
    </>
  );
  return (
    <View
      style={[styles.header, { borderBottomWidth: borderWidth }]}
      role="group"
      aria-label={text || 'Header'}
    >
      {!hideBackBtn && <BackButton onPress={backfunction} />}
      <View style={styles.title}>
        {HomeScreen ? (
          <Image source={logo} style={styles.logo} resizeMode="contain" accessibilityLabel="Orivel" />
        ) : customTitleView ? (
          customTitleView()
        ) : (
          title
        )}
      </View>
      {!hideProfile && <Buttons {...buttons} />}
      {hideProfile && (rightView ? rightView() : <View style={styles.space} />)}
    </View>
  );
}

/** The golden title of a screen, in at most two lines, and never smaller than 14. */
export const HeaderTitle = ({ text, lines = 2 }: { text: string; lines?: number }) =>
  text !== '' && (
    <FittingText
      style={styles.text}
      fontSize={theme.textSize.heading}
      minimumFontScale={14 / theme.textSize.heading}
      numberOfLines={lines}
      role="heading"
    >
      {text}
    </FittingText>
  );

function BackButton({ onPress = goBack }: { onPress?: () => unknown }) {
  const leave = () => {
    Keyboard.dismiss();
    try {
      return onPress();
    } catch (error) {
      console.log('back button', error);
    }
  };
  return (
    <Touchable style={styles.back} hitSlop={theme.main.hitSlop} onPress={leave} aria-label="Back">
      <Image source={back} style={styles.backIcon} resizeMode="contain" tintColor={colors.primary2} />
    </Touchable>
  );
}

function Buttons({ hideChat, hideNotification, showLogoutBtn }: Props) {
  const messages = useApp(state => state.unReadMsgCount) ?? 0;
  const notifications = useApp(state => state.unReadNotificationCount) ?? 0;
  const isInTabs = useIsInTabs();
  const sheet = useRef<LogoutModalHandle>(null);
  return (
    <>
      {isInTabs && !hideChat && (
        <HeaderIcon
          icon={chat}
          count={messages}
          label="Chat"
          hint={`You have new ${messages} Chat`}
          action={() => openScreen('chatListOld')}
        />
      )}
      {isInTabs && !hideNotification && (
        <HeaderIcon
          icon={bell}
          count={notifications}
          label="Notifications"
          hint={`You have new ${notifications} Notifications`}
          action={() => openScreen('notificationListOld')}
        />
      )}
      {showLogoutBtn && (
        <>
          <HeaderIcon
            icon={logout}
            label="Logout"
            backgroundColor={colors.tranparent}
            marginRight={0}
            action={() => sheet.current?.openModal()}
          />
          <LogoutModal ref={sheet} />
        </>
      )}
    </>
  );
}

export const headerHeight = 50;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: headerHeight,
    borderBottomColor: colors.tabDisbaleColor,
  },
  back: { height: 50, marginLeft: 10, alignSelf: 'flex-start', justifyContent: 'center' },
  backIcon: { width: 22, height: 22 },
  title: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 10, justifyContent: 'center' },
  logo: { width: 494 / 3, height: 58 / 3 },
  text: {
    color: colors.golden,
    fontFamily: theme.fonts.medium,
    includeFontPadding: false,
    textTransform: 'capitalize',
  },
  text2: { ...theme.main.description, marginTop: 2 },
  space: { width: 40, height: 40, borderRadius: 20, marginRight: 10 },
});
