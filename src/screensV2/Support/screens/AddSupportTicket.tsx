import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/down2.png';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { MyToucahleTextField } from '@/components/fields/MyToucahleTextField';
import { UploadImageView } from '@/components/images/UploadImageView';
import { type FormHandle, FormPart, FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { ImagePickerModalExtended, type PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { CustomLoader } from '@/components/states/CustomLoader';
import { UnsavedNote } from '@/components/states/UnsavedNote';
import { MyText } from '@/components/text/MyText';
import { showError } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import { useFormSave } from '@/core/forms/useFormSave';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useLeave } from '@/core/pages/useLeave';
import { useRecord } from '@/core/pages/useRecord';
import { call, type Reply, succeeded } from '@/core/server';
import { colors, theme } from '@/core/theme';

import { addTicket, departments, editTicket, ticketDetail, ticketPage } from '../api';
import { type Attachment, uploaded } from '../attachments';
import { AttachmentGrid } from '../parts/AttachmentGrid';
import type { Department, SupportTicket } from '../records';

/** The member asks the staff something, or changes a question that is still open. */
export function AddSupportTicket({ route }: ScreenProps<'supportTicketAddEditScreen'>) {
  const id = route.params.Type === 'update' ? route.params.item : undefined;
  const { record, state, reload } = useRecord({ load: loadForm }, id, {
    isOnce: true,
    isFresh: true,
    onFailed: reply => showError(reply, ''),
  });
  return (
    <RecordPage
      request={{ record, state, reload }}
      header={<Header text={id ? 'Edit Support Ticket' : 'Add Support Ticket'} />}
      hideCart
    >
      {record && <TicketForm id={id} ticket={record.ticket} choices={record.department ?? []} />}
    </RecordPage>
  );
}

async function loadForm(id?: string) {
  const known = id ? await call(ticketDetail, id) : undefined;
  if (known && !succeeded(known)) return known;
  const reply = await call(departments, undefined);
  return succeeded(reply) ? { ...reply, ticket: known?.support_ticket } : reply;
}

type FormProps = { id?: string; ticket?: SupportTicket; choices: Department[] };

function TicketForm({ id, ticket, choices }: FormProps) {
  const { form, isUnsaved, change, clear, undo } = useDraft(`ticket/${id ?? 'new'}`, {
    subject: ticket?.subject ?? '',
    description: ticket?.description ?? '',
    department: ticket?.department ?? '',
    images: ticket?.ticket_images ?? [],
  });
  const [picked, setPicked] = useState<PickedFile[]>([]);
  const [sheet, setSheet] = useState<'departments' | 'files'>();
  const { isSaving, save } = useFormSave(clear);
  const addOnce = useAddOnce<{ subject: string; description: string }>(`ticket/${id ?? 'new'}`);
  const leave = useLeave();
  const page = useRef<FormHandle>(null);
  const department = choices.find(({ _id }) => _id === form.department);

  const submit = () => {
    const { subject, description, images } = form;
    const missing = { Subject: subject, Department: department?.title, Description: description };
    const [first] = Object.entries(missing).find(([, value]) => !value) ?? [];
    if (first) return page.current?.refuse({ part: first, title: `${first} required` });
    Keyboard.dismiss();
    const send = async (): Promise<Reply<object>> => {
      const ticket_images = await uploaded([...images, ...picked]);
      if (!ticket_images) return { code: 400, message: 'Error in uploading images' };
      const fields = { subject, ticket_images, description, department: form.department };
      if (id) return call(editTicket, { id, fields });
      return addOnce(
        () => call(addTicket, fields),
        () => call(ticketPage, { filter: 'open' }),
        ({ support_ticket = [] }, sent) => {
          const arrived = support_ticket.find(
            one => one.subject === sent.subject && one.description === sent.description,
          );
          const isSame = arrived?.subject === subject && arrived.description === description;
          return isSame || (arrived && (() => call(editTicket, { id: arrived._id, fields })));
        },
        { subject, description },
      );
    };
    return save({
      send,
      changes: 'supportTicket',
      id,
      onSaved: () => leave(),
      onFailed: reply => showError(reply, ''),
    });
  };
  const remove = (attachment: Attachment) => {
    setPicked(now => now.filter(one => one !== attachment));
    if (!('uri' in attachment))
      change(({ images }) => ({ images: images.filter(one => one !== attachment) }));
  };

  return (
    <>
      <FormScroll ref={page} contentStyle={styles.form}>
        <FormPart name="Subject">
          <MyTextField2
            label="Subject *"
            value={form.subject}
            editable={!isSaving}
            onChangeText={subject => change(() => ({ subject }))}
          />
        </FormPart>
        <FormPart name="Department">
          <MyToucahleTextField
            label="Department *"
            placeholder="Choose a department"
            value={department?.title}
            icon={arrow}
            iconColor={colors.golden}
            onPress={() => {
              Keyboard.dismiss();
              setSheet('departments');
            }}
          />
        </FormPart>
        <FormPart name="Description">
          <MyTextField2
            multiline
            label="Description *"
            value={form.description}
            editable={!isSaving}
            onChangeText={description => change(() => ({ description }))}
          />
        </FormPart>
        <View style={styles.attachments}>
          <MyText>Attachments</MyText>
          <UploadImageView size="1000x670" style={styles.upload} onPress={() => setSheet('files')} />
          <AttachmentGrid attachments={[...form.images, ...picked]} onRemove={remove} />
        </View>
        <View>
          <NewGradientButton title={id ? 'Update' : 'Save'} onPress={submit} />
          <UnsavedNote
            isUnsaved={isUnsaved}
            onUndo={() => {
              undo();
              setPicked([]);
            }}
          />
        </View>
      </FormScroll>
      <ChoiceSheet
        title="Choose Department"
        isVisible={sheet === 'departments'}
        choices={choices.map(({ _id, title }) => ({ title, value: _id }))}
        chosen={[form.department]}
        onClose={() => setSheet(undefined)}
        onChoose={chosen => change(() => ({ department: chosen }))}
      />
      <ImagePickerModalExtended
        isVisible={sheet === 'files'}
        documentPickerBtn
        multiple
        onCancel={() => setSheet(undefined)}
        onImagePickerOpen={() => setSheet(undefined)}
        onImagePicked={files => setPicked(now => [...now, ...files])}
      />
      {isSaving && <CustomLoader />}
    </>
  );
}

const styles = StyleSheet.create({
  form: { padding: theme.gaps.sides, gap: 15, paddingBottom: 40 },
  attachments: { gap: 8 },
  upload: { width: '100%', marginBottom: 4 },
});
