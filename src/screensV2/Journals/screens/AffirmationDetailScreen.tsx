import { decodeHTML } from 'entities';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FABButton } from '@/components/buttons/FABButton';
import { PictureCard } from '@/components/cards/PictureCard';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet } from '@/components/sheets/Sheet';
import { CustomLoader } from '@/components/states/CustomLoader';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useChanges } from '@/core/pages/changes';
import { useDelete } from '@/core/pages/useDelete';
import { addressOf } from '@/core/records/pictures';
import { call } from '@/core/server';
import { theme } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

import { categoryDetail, deleteAffirmation } from '../api';
import { UpdateAffirmation } from '../parts/affirmations/UpdateAffirmation';
import { showProblem } from '../problems';
import type { Affirmation } from '../records';

/** The member reads the affirmations of one category, and changes them or adds others. */
export function AffirmationDetailScreen({ route }: ScreenProps<'affirmationDetail'>) {
  const { item, categoryList } = route.params;
  const { category_slug: slug } = item;
  const { moment } = useServerTime();
  const list = usePagedList({
    of: slug,
    load: () => call(categoryDetail, { slug }),
    rows: reply => reply.affirmation,
    pages: () => 1,
    onFailed: reply => showProblem(reply, true),
  });
  useChanges('affirmation', () => void list.reload());
  const { isDeleting, remove } = useDelete({
    request: id => call(deleteAffirmation, { id }),
    onDeleted: list.remove,
    onFailed: showProblem,
    recheck: list.reload,
  });
  const [edited, setEdited] = useState<Affirmation>();
  const close = () => setEdited(undefined);
  return (
    <RootView
      hideCart
      corner={<FABButton label="Add an affirmation" onPress={() => openScreen('affitmationAdd')} />}
    >
      <Header text={decodeHTML(item.name)} />
      <PagedList
        shape="card"
        isGrid
        list={list}
        emptyLabel="No affirmations yet!"
        contentContainerStyle={styles.content}
        renderRow={affirmation => (
          <PictureCard
            picture={addressOf(affirmation.bg_image)}
            title={moment(affirmation.createdAt, 'DD MMM YYYY')}
            text={decodeHTML(affirmation.affirmation_text)}
            menu={{ Edit: () => setEdited(affirmation), Delete: () => remove(affirmation._id) }}
          />
        )}
      />
      <Sheet isVisible={!!edited} onRequestClose={close} place="free" hasForm label="Update Affirmation">
        {edited && (
          <View style={theme.main.container}>
            <UpdateAffirmation
              affirmation={edited}
              slug={slug}
              categories={categoryList}
              onClose={close}
              onSaved={() => {
                // By then another one may be open
                setEdited(now => (now === edited ? undefined : now));
                void list.reload();
              }}
            />
          </View>
        )}
      </Sheet>
      {isDeleting && <CustomLoader />}
    </RootView>
  );
}

// The last card clears the button
const styles = StyleSheet.create({ content: { paddingBottom: 70 } });
