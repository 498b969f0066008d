import { decodeHTML } from 'entities';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { CustomLoader } from '@/components/states/CustomLoader';
import { UnsavedNote } from '@/components/states/UnsavedNote';
import { showAlert, showError } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import { useFormSave } from '@/core/forms/useFormSave';
import { useLeave } from '@/core/pages/useLeave';
import { useRecord } from '@/core/pages/useRecord';
import { call } from '@/core/server';
import { theme } from '@/core/theme';

import { addAffirmation, categoryDetail, categoryList, updateAffirmation } from '../api';
import { CategoryField } from '../parts/affirmations/CategoryField';
import { PictureSlot } from '../parts/PictureSlot';
import { showProblem } from '../problems';

/** The member writes a new affirmation, with a picture that goes with it. */
export function AddAffirmationScreen() {
  const { record, state } = useRecord(categoryList, undefined, {
    onFailed: reply => showProblem(reply, true),
  });
  const categories = record?.category ?? [];
  const { form, isUnsaved, change, clear } = useDraft('affirmation/new', { text: '', slug: '' });
  const [image, setImage] = useState<PickedFile>();
  const { isSaving, save } = useFormSave(clear);
  const addOnce = useAddOnce<{ text: string; slug: string }>('affirmation/new');
  const leave = useLeave();
  // The first one, until another is chosen; a draft may name one that has been deleted since
  const { category_slug: slug = '' } =
    categories.find(category => category.category_slug === form.slug) ?? categories[0] ?? {};

  const submit = () => {
    if (!form.text) return showAlert('Alert', 'Please add an affirmation');
    if (!slug) return showAlert('Alert', 'Please choose a category');
    if (!image) return showAlert('Alert', 'Please choose an image');
    const fields = { affirmation_text: form.text, category_slug: slug, image };
    return save({
      send: () =>
        addOnce(
          () => call(addAffirmation, fields),
          sent => call(categoryDetail, { slug: sent.slug }),
          ({ affirmation: all = [] }, sent) => {
            const found = all.find(one => decodeHTML(one.affirmation_text) === sent.text);
            return found && (() => call(updateAffirmation, { id: found._id, fields }));
          },
          { text: form.text, slug },
        ),
      changes: 'affirmation',
      onSaved: () => leave(),
      onFailed: reply => showError(reply, 'Alert'),
    });
  };
  return (
    <RootView>
      <Header text="Add Affirmation" />
      <FormScroll contentStyle={styles.form}>
        <CategoryField
          categories={categories}
          slug={slug}
          onChange={chosen => change(() => ({ slug: chosen }))}
        />
        <MyTextField2
          multiline
          label="Description*"
          placeholder="Add your affirmation"
          value={form.text}
          onChangeText={text => change(() => ({ text }))}
        />
        <PictureSlot
          label="Choose Affirmation image*"
          picture={image?.uri}
          onPick={setImage}
          onRemove={() => setImage(undefined)}
        />
        <View>
          <NewGradientButton title="Save" onPress={submit} />
          <UnsavedNote isUnsaved={isUnsaved} />
        </View>
      </FormScroll>
      {(isSaving || state === 'loading') && <CustomLoader />}
    </RootView>
  );
}

const styles = StyleSheet.create({ form: { padding: theme.gaps.sides, paddingBottom: 40, gap: 18 } });
