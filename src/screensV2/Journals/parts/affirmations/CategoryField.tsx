import { decodeHTML } from 'entities';
import { Fragment, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import arrow from '@/assets/icons/chevron_down.png';
import { MyToucahleTextField } from '@/components/fields/MyToucahleTextField';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from '@/components/sheets/MyMenu';
import type { AffirmationCategory } from '@/core/records/journals';

type Props = { categories: AffirmationCategory[]; slug: string; onChange: (slug: string) => void };

/** The category of an affirmation, chosen among the member's own. */
export function CategoryField({ categories, slug, onChange }: Props) {
  const menu = useRef<MyMenuHandle>(null);
  const close = () => menu.current?.hide();
  const chosen = categories.find(category => category.category_slug === slug);
  return (
    <MyMenu
      onRef={handle => {
        menu.current = handle;
      }}
      onRequestClose={close}
      anchor={
        <MyToucahleTextField
          label="Category*"
          icon={arrow}
          value={decodeHTML(chosen?.name ?? '')}
          onPress={() => menu.current?.show()}
        />
      }
    >
      <ScrollView style={styles.list}>
        {categories.map(({ category_slug, name }) => (
          <Fragment key={category_slug}>
            <MyMenuItem
              onPress={() => {
                close();
                onChange(category_slug);
              }}
            >
              {decodeHTML(name)}
            </MyMenuItem>
            <MyMenuDivider />
          </Fragment>
        ))}
      </ScrollView>
    </MyMenu>
  );
}

const styles = StyleSheet.create({ list: { maxHeight: 300, maxWidth: 330 } });
