import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { hasWriting } from '@/core/forms/drafts';
import { sharedDevice } from '@/core/platform/sharedDevice';
import { type Devices, signOut } from '@/core/session/signOut';
import { getState } from '@/core/store';
import { colors } from '@/core/theme';

import { useLayer } from './useLayer';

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
  const [losesWriting, setLosesWriting] = useState(false);
  useEffect(() => {
    const memberId = getState().member?._id;
    if (sharedDevice.isShared && memberId) void hasWriting(memberId).then(setLosesWriting);
  }, []);
  const choose = (next: Devices) => {
    setDevices(next);
    onChoose(next);
  };
  const logoutAction = () => {
    onDone();
    setTimeout(() => void signOut(devices), 300); // once the sheet has gone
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
        />
        <View style={styles.closer}>
          <MyCheckbox
            circle
            label="Logout from all devices"
            value={devices === 'all_devices'}
            onPress={() => choose('all_devices')}
          />
        </View>
      </View>
      {losesWriting && (
        <MyText style={styles.note}>
          What you have written here and not sent yet will be deleted from this browser.
        </MyText>
      )}
      <View style={styles.buttons}>
        <Touchable style={styles.button} pressedStyle={styles.pressed} onPress={onCancel}>
          <MyText color={colors.golden}>CANCEL</MyText>
        </Touchable>
        <Touchable style={styles.button} pressedStyle={styles.pressed} onPress={logoutAction}>
          <MyText color={colors.golden}>AGREE</MyText>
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
  note: { marginTop: 10 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 10 },
  button: { padding: 10, marginLeft: 10, borderRadius: 10 },
  pressed: { backgroundColor: colors.lightGolden2 },
});
