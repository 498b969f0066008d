import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { AddressFields } from '@/components/fields/AddressFields';
import type { Address, Place } from '@/components/fields/address';
import { CountryModal } from '@/components/fields/CountryModal';
import { MyWebviewNew } from '@/components/html/MyWebviewNew';
import { Collapsible } from '@/components/layout/Collapsible';
import { type FormHandle, FormScroll } from '@/components/layout/FormScroll';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import type { Member } from '@/core/records/member';
import { call, endpoint, succeeded } from '@/core/server';
import { dispatch, getState, setMember, setVerifyModalShown, useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { type AddressForm, checkData, makeObj, missingIn } from './address';
import { widest } from './PopupBox';
import { useStartPopup } from './useStartPopup';

const verifyAddress = endpoint<ReturnType<typeof makeObj>, { member?: Member }>({
  method: 'POST',
  isRepeatable: true,
  path: 'api/member/verify_member_address',
});

/** The member confirms where to reach them by post. It stays until both addresses are saved. */
export function ConfirmAddress() {
  const introduction = useApp(
    state => state.settings?.client_content_setting?.address_verification_description,
  );
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { isVisible } = useStartPopup(true, { stays: true });
  const [form, setForm] = useState(() => checkData(getState().member ?? { _id: '' }));
  const change = (changes: Partial<AddressForm>) => setForm(now => ({ ...now, ...changes }));
  const [isSaving, setIsSaving] = useState(false);
  const [countryFor, setCountryFor] = useState<Place>();
  const page = useRef<FormHandle>(null);

  const edit = (place: Place) => ({
    place,
    address: form[place],
    onChange: (changes: Partial<Address>) => change({ [place]: { ...form[place], ...changes } }),
    onCountry: () => setCountryFor(place),
  });
  const saveAddress = async () => {
    const missing = missingIn(form);
    if (missing) return page.current?.refuse(missing);
    setIsSaving(true);
    const reply = await call(verifyAddress, makeObj(form));
    setIsSaving(false);
    if (!succeeded(reply)) return showAlert(reply.message);
    if (reply.member) dispatch(setMember(reply.member));
    dispatch(setVerifyModalShown(false)); // takes the sheet away
    setTimeout(() => showAlert(reply.message), 400);
  };

  return (
    <>
      <Sheet isVisible={isVisible} isDismissible={false} duration={300} label="Your address" hasForm>
        <View style={[styles.sheet, { height: height * 0.9, paddingBottom: bottom }]}>
          <FormScroll ref={page} contentStyle={styles.content}>
            <MyWebviewNew html={introduction} width={Math.min(width, widest) - 30} />
            <AddressFields {...edit('home')} />
            <MyCheckbox
              noSpace
              label="Same Postal Address"
              value={form.isSameForPostAddress}
              onPress={() => change({ isSameForPostAddress: !form.isSameForPostAddress })}
            />
            <Collapsible isOpen={!form.isSameForPostAddress}>
              <View style={styles.group} role="group" aria-label="Postal Address">
                <MyText type="M" color={colors.golden}>
                  Postal Address
                </MyText>
                <AddressFields {...edit('postal')} />
              </View>
            </Collapsible>
            <NewGradientButton title="Save" loading={isSaving} onPress={saveAddress} />
          </FormScroll>
        </View>
      </Sheet>
      <CountryModal
        isVisible={!!countryFor}
        closeModal={() => setCountryFor(undefined)}
        selectCountry={country => countryFor && edit(countryFor).onChange({ country })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    width: '100%',
    maxWidth: widest,
    alignSelf: 'center',
    backgroundColor: colors.boxColor,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  content: { padding: 15, paddingBottom: 30, gap: 12 },
  group: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.tabDisbaleColor,
  },
});
