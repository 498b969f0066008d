import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { call, endpoint, path, succeeded } from '@/core/server';
import { endSession } from '@/core/session/endSession';
import { dispatch, setBookCallModalShown, setUpgradeModalShown } from '@/core/store';
import { colors } from '@/core/theme';

import { useLayer } from './useLayer';

type Devices = 'this_device' | 'all_devices';

const logout = endpoint<Devices>({
  path: devices => path`api/member/logout?logout_from=${devices}`,
  checkAuth: false,
});

export type LogoutModalHandle = { openModal: () => void };
type Props = {
  ref: Ref<LogoutModalHandle>;
  /** Called when the sheet has closed after "AGREE". */
  closeModal?: () => void;
};

/** Asks whether the member signs out here or everywhere. The choice stays when it is opened again. */
export function LogoutModal({ ref, closeModal }: Props) {
  const chosen = useRef<Devices>('this_device');
  const layer = useLayer();
  useImperativeHandle(ref, () => ({
    openModal: () => {
      layer.open(
        close => (
          <LogoutSheet
            startsWith={chosen.current}
            onChoose={devices => {
              chosen.current = devices;
            }}
            onCancel={close}
            onDone={() => {
              close();
              closeModal?.();
            }}
          />
        ),
        { place: 'centre', animation: 'zoom', duration: 300, label: 'Logout' },
      );
    },
  }));
  return null;
}

type SheetProps = {
  startsWith: Devices;
  onChoose: (devices: Devices) => void;
  onCancel: () => void;
  onDone: () => void;
};

function LogoutSheet({ startsWith, onChoose, onCancel, onDone }: SheetProps) {
  const [devices, setDevices] = useState(startsWith);
  const [isBusy, setIsBusy] = useState(false);
  const choose = (next: Devices) => {
    setDevices(next);
    onChoose(next);
  };
  const logoutAction = async () => {
    setIsBusy(true);
    const reply = await call(logout, devices);
    onDone();
    // Signs out here whatever the server said, once the sheet has gone
    setTimeout(() => {
      dispatch(setUpgradeModalShown(false));
      dispatch(setBookCallModalShown(false));
      void endSession();
      if (devices === 'all_devices' && !succeeded(reply))
        showAlert(
          'Alert',
          'You are signed out here, but your other devices could not be signed out. Please sign in and try again.',
        );
    }, 300);
  };
  return (
    <View style={styles.box}>
      <MyText type="M" fontSize={16} color={colors.golden2}>
        Are you sure you want to logout?
      </MyText>
      <View role="radiogroup" aria-label="Devices">
        <MyCheckbox
          circle
          label="Logout from this device"
          value={devices === 'this_device'}
          onPress={() => choose('this_device')}
          disabled={isBusy}
        />
        <View style={styles.closer}>
          <MyCheckbox
            circle
            label="Logout from all devices"
            value={devices === 'all_devices'}
            onPress={() => choose('all_devices')}
            disabled={isBusy}
          />
        </View>
      </View>
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={onCancel} disabled={isBusy}>
          <MyText color={colors.golden}>CANCEL</MyText>
        </Touchable>
        <Touchable style={styles.button} onPress={logoutAction} disabled={isBusy} aria-label="AGREE">
          {isBusy ? <Spinner color={colors.golden} /> : <MyText color={colors.golden}>AGREE</MyText>}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    marginHorizontal: 5,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
  closer: { marginTop: -10 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 10 },
  button: { padding: 10, marginLeft: 10, borderRadius: 10 },
});
