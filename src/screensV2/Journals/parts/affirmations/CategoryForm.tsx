import { decodeHTML } from 'entities';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { MyTextField } from '@/components/fields/MyTextField';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import { useFormSave } from '@/core/forms/useFormSave';
import type { LocalFile } from '@/core/platform/upload';
import type { AffirmationCategory } from '@/core/records/journals';
import { addressOf } from '@/core/records/pictures';
import { call } from '@/core/server';
import { colors, theme } from '@/core/theme';

import { addCategory, categoryList, updateCategory } from '../../api';
import { asAffirmationImage } from '../../pictures';
import { showProblem } from '../../problems';
import { PictureSlot } from '../PictureSlot';
import { asReceived } from './asReceived';

type Props = {
  /** Nothing for a new one. */
  category?: AffirmationCategory;
  onClose: () => void;
  onSaved: () => void;
};

/** The picture, the name and the description of a category. It stays open until the server has them. */
export function CategoryForm({ category, onClose, onSaved }: Props) {
  const slug = category?.category_slug;
  const { form, change, clear } = useDraft(`category/${slug ?? ''}`, {
    name: decodeHTML(category?.name ?? ''),
    description: decodeHTML(category?.description ?? ''),
  });
  const [image, setImage] = useState<LocalFile | undefined>(() => {
    const uri = addressOf(category?.image);
    return uri ? asAffirmationImage({ uri }) : undefined;
  });
  const { isSaving, save } = useFormSave(clear);
  const addOnce = useAddOnce<{ name: string }>('category/');

  const submit = () => {
    if (!form.name) return showAlert('Alert', 'Please add category name');
    if (!form.description) return showAlert('Alert', 'Please add category description');
    if (!image) return showAlert('Alert', 'Please choose an image');
    const fields = {
      name: asReceived(form.name, category?.name),
      description: asReceived(form.description, category?.description),
      image,
    };
    return save<object>({
      send: () =>
        slug
          ? call(updateCategory, { slug, ...fields })
          : addOnce(
              () => call(addCategory, fields),
              () => call(categoryList, undefined),
              ({ category: all = [] }, sent) => {
                const found = all.find(one => decodeHTML(one.name) === sent.name);
                return found && (() => call(updateCategory, { slug: found.category_slug, ...fields }));
              },
              { name: form.name },
            ),
      onSaved,
      onFailed: reply => showProblem(reply, !slug),
    });
  };
  return (
    <View style={styles.box}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <MyText style={theme.main.heading} role="heading">
          {slug ? 'Edit Category' : 'Add New Category'}
        </MyText>
        <MyTextField
          placeholder="Category Name*"
          editable={!isSaving}
          value={form.name}
          onChangeText={name => change(() => ({ name }))}
        />
        <MyTextField
          multiline
          placeholder="Category Description*"
          editable={!isSaving}
          value={form.description}
          onChangeText={description => change(() => ({ description }))}
        />
        <PictureSlot
          label="Category Icon*"
          margin={70}
          picture={image?.uri}
          onPick={picked => setImage(asAffirmationImage(picked))}
          onRemove={() => setImage(undefined)}
        />
        <View style={styles.buttons}>
          <NewSimpleButton
            title="Cancel"
            fitToContent
            borderWidth={0}
            disabled={isSaving}
            onPress={() => {
              clear();
              onClose();
            }}
          />
          <NewSimpleButton
            title={isSaving ? 'Saving...' : 'Save'}
            fitToContent
            disabled={isSaving}
            onPress={submit}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '92%',
    maxWidth: 500,
    maxHeight: '90%',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.boxBorder,
    backgroundColor: colors.backgorund2,
  },
  content: { padding: 16, gap: 14 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
});
