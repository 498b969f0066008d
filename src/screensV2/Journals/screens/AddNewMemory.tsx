import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { ProgressImage } from '@/components/images/ProgressImage';
import { RemoveCross } from '@/components/images/RemoveCross';
import { UploadImageView } from '@/components/images/UploadImageView';
import { FormScroll, widestForm } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { ImagePickerModalExtended, type PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { CustomLoader } from '@/components/states/CustomLoader';
import { UnsavedNote } from '@/components/states/UnsavedNote';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import { useFormSave } from '@/core/forms/useFormSave';
import { currentScreen, openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useLeave } from '@/core/pages/useLeave';
import type { PictureSizes } from '@/core/records/mission';
import { addressOf } from '@/core/records/pictures';
import { call, type Failure, succeeded } from '@/core/server';
import { theme } from '@/core/theme';
import { todayOfMember } from '@/core/time/days';
import { noLimit } from '@/core/turns/turns';
import { useOnce } from '@/core/turns/useOnce';

import { addMemory, memoryPage, updateMemory, uploadMemoryPicture } from '../api';
import { fieldsOf, formOf, missingIn, shownPictures } from '../memories';
import { showProblem } from '../problems';

/** The member keeps a moment: its title, its day, its story and its pictures. */
export function AddNewMemory({ route }: ScreenProps<'magicMemoriesAddEdit'>) {
  const memory = route.params?.memory;
  const slug = memory?.moment_slug;
  const { form, isUnsaved, change, clear, undo } = useDraft(
    `memory/${slug ?? ''}`,
    memory ? formOf(memory) : { title: '', description: '', date: todayOfMember(), stored: [], added: [] },
  );
  const [isPicking, setIsPicking] = useState(false);
  const { running, once } = useOnce<'upload'>({ limit: noLimit });
  const { isSaving, save } = useFormSave(clear);
  const addOnce = useAddOnce<{ title: string; picture?: string }>(`memory/${slug ?? ''}`);
  const leave = useLeave();
  const side = (Math.min(useWindowDimensions().width, widestForm) - 2 * padding - 2 * gap) / 3;

  const upload = async (image: PickedFile) => {
    const reply = await call(uploadMemoryPicture, { image });
    if (!succeeded(reply)) return showProblem(reply, true);
    const { thumbnail_1, thumbnail_2 } = reply.image_path ?? {};
    change(({ added }) => ({ added: [...added, { thumbnail_1, thumbnail_2 }] }));
  };
  const remove = (picture: PictureSizes) =>
    change(({ stored, added }) => ({
      stored: stored.filter(other => other !== picture),
      added: added.filter(other => other !== picture),
    }));

  const submit = () => {
    const problem = missingIn(form);
    if (problem) return showAlert('Alert', problem);
    const fields = fieldsOf(form);
    const onFailed = (reply: Failure) => showProblem(reply, true);
    if (slug)
      return save({
        send: () => call(updateMemory, { slug, fields }),
        changes: 'memory',
        onSaved: ({ magicMoment: saved }) => {
          // The page beneath has to know the new id, also when the member is back on it already
          if (['magicMemoriesAddEdit', 'magicMemoriesDetail'].includes(currentScreen() ?? ''))
            openScreen('magicMemoriesDetail', { id: saved?.moment_slug ?? slug });
        },
        onFailed,
      });
    const [first] = fields.moment_image;
    return save({
      send: () =>
        addOnce(
          () => call(addMemory, fields),
          sent => call(memoryPage, { page: 0, search_text: sent.title, sort_by: 'newest_first' }),
          ({ magicMoment: all = [] }, sent) => {
            const found = all.find(one =>
              one.moment_image?.some(image => image.thumbnail_1 === sent.picture),
            );
            return found && (() => call(updateMemory, { slug: found.moment_slug, fields }));
          },
          { title: form.title, picture: first?.thumbnail_1 },
        ),
      changes: 'memory',
      onSaved: () => leave(),
      onFailed,
    });
  };
  return (
    <RootView>
      <Header text={slug ? 'Edit Moment' : 'New Moment'} />
      <FormScroll contentStyle={styles.form}>
        <MyTextField2
          label="Title*"
          placeholder="Title*"
          value={form.title}
          onChangeText={title => change(() => ({ title }))}
        />
        <DateTimeField
          mode="date"
          label="Date*"
          pattern="DD MMMM YYYY"
          value={form.date}
          onChange={date => change(() => ({ date }))}
        />
        <MyTextField2
          multiline
          label="Description*"
          placeholder="Description*"
          value={form.description}
          onChangeText={description => change(() => ({ description }))}
        />
        <View>
          <MyText style={styles.label}>Upload Images*</MyText>
          <View style={styles.grid}>
            {shownPictures(form).map((picture, i) => (
              <View key={`${i} ${picture.thumbnail_1}`}>
                <ProgressImage
                  source={{ uri: addressOf(picture) }}
                  style={[styles.picture, { width: side, height: side }]}
                  alt="Picture"
                />
                <RemoveCross onPress={() => remove(picture)} />
              </View>
            ))}
            <UploadImageView
              size="1000x670"
              style={{ width: side, height: side }}
              onPress={() => setIsPicking(true)}
            />
          </View>
        </View>
        <View>
          <NewGradientButton title="Save" onPress={submit} />
          <UnsavedNote isUnsaved={isUnsaved} onUndo={memory && undo} />
        </View>
      </FormScroll>
      <ImagePickerModalExtended
        isVisible={isPicking}
        onCancel={() => setIsPicking(false)}
        onImagePickerOpen={() => setIsPicking(false)}
        onImagePicked={picked => void once('upload', () => upload(picked))}
      />
      {(running || isSaving) && <CustomLoader />}
    </RootView>
  );
}

const padding = theme.gaps.sides;
const gap = 10;
const styles = StyleSheet.create({
  form: { padding, paddingBottom: 40, gap: 18 },
  label: { marginBottom: 5 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap },
  picture: { borderRadius: 10 },
});
