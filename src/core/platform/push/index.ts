import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { applicationId } from 'expo-application';
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  type PermissionStatus,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Linking, Platform } from 'react-native';

import { countPush } from '../../session/counts';
import { StorageKey } from '../../session/storageKeys';
import { colors } from '../../theme';
import { storage } from '../storage';
import { hearOnce } from './hearOnce';
import type { Push, PushData, PushMessage } from './types';

export type { PushData, PushMessage } from './types';

/** firebase.json names it for the notices that come while the app is closed. */
const channelId = 'default';
/** Nobody waits longer to sign in: without a connection to Google or Apple there is no push address. */
const patience = 10_000;

const fromServer = ({ messageId, notification, data }: RemoteMessage): PushMessage => ({
  id: messageId,
  title: notification?.title,
  body: notification?.body,
  data: data as PushData | undefined,
});

const fromNotice = ({ request }: Notification): PushMessage => ({
  id: request.identifier,
  data: request.content.data as PushData | undefined,
});

/** Both packages see the server's messages; they are Firebase's, and the notices made here are Expo's. */
const isOwn = ({ request: { trigger } }: Notification) =>
  !(trigger && 'type' in trigger && trigger.type === 'push');

/** iOS may also allow notices without having asked. */
const answerOf = ({ granted, status }: { granted: boolean; status: `${PermissionStatus}` }) =>
  granted ? 'granted' : status;

const quietly = async (work: Promise<unknown>) => {
  await work.catch((error: unknown) => console.log('push', error));
};

let forgetting: Promise<void> | undefined;

/** Gives up an address that still belongs to a member who has left, also one from before the last start. */
const finishForgetting = () =>
  (forgetting ??= (async () => {
    if ((await storage.getItem(StorageKey.forgetDevice)) === null) return;
    await deleteToken(getMessaging());
    await storage.removeItem(StorageKey.forgetDevice);
  })().finally(() => {
    forgetting = undefined;
  }));

export const push: Push = {
  start: () => {
    setBackgroundMessageHandler(getMessaging(), async message => {
      console.log('BackgroundMessage', message.messageId);
      await countPush(fromServer(message).data?.type); // the app may still be connected
    });
    setNotificationHandler({
      handleNotification: async notification => ({
        shouldShowBanner: isOwn(notification),
        shouldShowList: isOwn(notification),
        shouldPlaySound: isOwn(notification),
        shouldSetBadge: false,
      }),
    });
    void quietly(finishForgetting());
  },

  getToken: async () => {
    const token = finishForgetting().then(() => getToken(getMessaging()));
    const late = new Promise<string>(resolve => setTimeout(resolve, patience, ''));
    return Promise.race([token, late]).catch((error: unknown) => {
      console.log('push', error);
      return '';
    });
  },

  forgetDevice: async () => {
    await quietly(storage.setItem(StorageKey.forgetDevice, 'true'));
    // A notice for the member who leaves must not lead the next one to its chat
    clearLastNotificationResponse();
    await quietly(dismissAllNotificationsAsync());
    await quietly(finishForgetting());
  },

  askPermission: async () => {
    // Android asks only once there is a channel to ask for
    if (Platform.OS === 'android')
      await quietly(
        setNotificationChannelAsync(channelId, {
          name: 'Default Channel',
          importance: AndroidImportance.HIGH,
        }),
      );
    return requestPermissionsAsync().then(answerOf, () => 'denied' as const);
  },
  permission: () => getPermissionsAsync().then(answerOf, () => 'denied' as const),
  openSettings: async () => {
    if (Platform.OS !== 'android') return quietly(Linking.openSettings());
    const app = { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' };
    await quietly(
      Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [app]).catch(() =>
        Linking.openSettings(),
      ),
    );
  },

  onMessage: listener => onMessage(getMessaging(), message => listener(fromServer(message))),

  show: ({ id, title, body, data }) =>
    quietly(
      scheduleNotificationAsync({
        identifier: id,
        content: { title, body, data, sound: 'default', color: colors.golden },
        trigger: Platform.OS === 'android' ? { channelId } : null,
      }),
    ),

  withdraw: id => quietly(dismissNotificationAsync(id)),

  onTap: listener => {
    const open = hearOnce(listener);
    const openOwn = (notice: Notification) => isOwn(notice) && open(fromNotice(notice));
    const endWoken = onNotificationOpenedApp(getMessaging(), message => open(fromServer(message)));
    const pressed = addNotificationResponseReceivedListener(({ notification }) => openOwn(notification));
    const last = getLastNotificationResponse();
    if (last) openOwn(last.notification);
    let isEnded = false;
    void quietly(
      getInitialNotification(getMessaging()).then(message => {
        if (message && !isEnded) open(fromServer(message));
      }),
    );
    return () => {
      isEnded = true;
      endWoken();
      pressed.remove();
    };
  },
};
