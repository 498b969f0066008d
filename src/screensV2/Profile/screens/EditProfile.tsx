import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { BoxView } from '@/components/layout/boxes';
import { type FormHandle, FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { ImagePickerModalExtended } from '@/components/sheets/ImagePickerModalExtended';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { showAlert, showError } from '@/core/feedback';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useLeave } from '@/core/pages/useLeave';
import { useRecord } from '@/core/pages/useRecord';
import { call, succeeded } from '@/core/server';
import { keepValues } from '@/core/session/storedSession';
import { dispatch, getState, setMember, setUserTimeZone } from '@/core/store';
import { theme } from '@/core/theme';

import { memberProfile, saveProfile } from '../api';
import { BasicInformation } from '../parts/BasicInformation';
import { ProfilePhoto } from '../parts/ProfilePhoto';
import { type Step, StepBubbles } from '../parts/StepBubbles';
import { links, missingInProfile, type ProfileForm, profileForm, savedProfile } from '../profile';

/** The member changes what the programme knows of them. Going back leaves everything as it was. */
export function EditProfile({ route }: ScreenProps<'editProfile'>) {
  const leave = useLeave();
  const { record, state, reload } = useRecord(memberProfile, undefined, {
    isOnce: true,
    isFresh: true,
    onFailed: reply => showError(reply, 'Error', [{ text: 'OK', onPress: leave }]),
  });
  const [isSaving, setIsSaving] = useState(false);

  const save = async (form: ProfileForm) => {
    setIsSaving(true);
    const reply = await call(saveProfile, savedProfile(form));
    setIsSaving(false);
    if (!succeeded(reply)) return showAlert('Alert', reply.message);
    const { existingMember: member } = reply;
    if (member) {
      await keepValues({ memberProfile: member, ClientTimeZone: member.time_zone });
      dispatch(setMember(member));
      dispatch(setUserTimeZone(member.time_zone ?? ''));
    }
    leave();
  };

  return (
    <RecordPage
      request={{ record, state, reload }}
      header={<Header text="Edit Profile" hideProfile />}
      isBusy={isSaving}
    >
      <View style={[styles.fill, isSaving && styles.busy]} aria-busy={isSaving}>
        {record?.member && (
          <Form
            start={profileForm(record.member, getState().userTimeZone)}
            storedPhoto={record.member.profile_image}
            timeZones={record.timeZonesList ?? []}
            isForTimeZone={route.params?.isForTimeZone}
            onSave={save}
          />
        )}
      </View>
    </RecordPage>
  );
}

type FormProps = {
  start: ProfileForm;
  /** Its key in the file store. */
  storedPhoto?: string;
  timeZones: string[];
  isForTimeZone?: boolean;
  onSave: (form: ProfileForm) => Promise<unknown>;
};

function Form({ start, storedPhoto, timeZones, isForTimeZone, onSave }: FormProps) {
  const [first] = useState(start);
  const [form, setForm] = useState(first);
  const [step, setStep] = useState<Step>(1);
  const [isPicking, setIsPicking] = useState(false);
  const page = useRef<FormHandle>(null);
  const change = (changes: Partial<ProfileForm>) => setForm(now => ({ ...now, ...changes }));
  /** Whoever has come for the time zone alone is done with it, whatever else the profile lacks. */
  const isDoneWithZone = isForTimeZone && form === first;
  const chooseTimeZone = (time_zone: string) => {
    change({ time_zone });
    if (isDoneWithZone) void onSave({ ...form, time_zone });
  };
  const goTo = (next: Step) => {
    Keyboard.dismiss();
    const missing = next === 2 ? missingInProfile(form) : undefined;
    if (missing) page.current?.refuse(missing);
    else setStep(next);
  };
  return (
    <>
      <FormScroll key={step} ref={page} contentStyle={styles.page}>
        <StepBubbles step={step} onStep={goTo} />
        <ProfilePhoto
          uri={form.photo?.uri ?? (storedPhoto && Imagesdomain + storedPhoto)}
          onPress={() => {
            Keyboard.dismiss();
            setIsPicking(true);
          }}
        />
        <BoxView style={styles.card}>
          <MyText style={theme.main.heading} role="heading">
            {step === 1 ? 'Basic information' : 'Social Links'}
          </MyText>
          {step === 1 ? (
            <BasicInformation
              form={form}
              timeZones={timeZones}
              isForTimeZone={isDoneWithZone}
              onChange={change}
              onTimeZone={chooseTimeZone}
            />
          ) : (
            links.map(({ name, label }) => (
              <MyTextField2
                key={name}
                label={label}
                value={form[name]}
                keyboardType="url"
                onChangeText={text => change({ [name]: text })}
              />
            ))
          )}
          {step === 1 ? (
            <NewGradientButton title="Next" onPress={() => goTo(2)} />
          ) : (
            <View style={styles.buttons}>
              <View style={styles.fill}>
                <NewSimpleButton height={50} title="Previous" onPress={() => goTo(1)} />
              </View>
              <View style={styles.fill}>
                <NewGradientButton title="Submit" onPress={() => onSave(form)} />
              </View>
            </View>
          )}
        </BoxView>
      </FormScroll>
      <ImagePickerModalExtended
        isVisible={isPicking}
        onCancel={() => setIsPicking(false)}
        onImagePickerOpen={() => setIsPicking(false)}
        onImagePicked={({ uri, file, type }) => change({ photo: { uri, file, type, name: 'Profile.jpg' } })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  busy: { pointerEvents: 'none', opacity: 0.5 },
  page: { padding: 10, paddingTop: 20, paddingBottom: 40 },
  card: { marginTop: 20, padding: 15, gap: 15 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 5 },
});
