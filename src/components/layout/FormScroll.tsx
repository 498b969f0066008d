import {
  type ComponentRef,
  createContext,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';

import { showAlert } from '@/core/feedback';
import { KeyboardAwareScrollView } from '@/core/platform/keyboard';

/** What is missing or wrong in a form, and the name of the `FormPart` where it is. */
export type Mistake = { part: string; title?: string; text?: string };

export type FormHandle = {
  /** Tells of a mistake, and then brings it into sight. */
  refuse: (mistake: Mistake) => void;
};

type Props = {
  ref?: Ref<FormHandle>;
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Holds pictures as wide as the window: on a tablet, too. */
  isWide?: boolean;
};

/** On a tablet a form keeps the width of a page. */
export const widestForm = 640;

type Reveal = (part: ViewInstance) => void;
type Form = { reveal: Reveal; parts: Map<string, ViewInstance> };

const FormContext = createContext<Form>({ reveal: () => {}, parts: new Map() });

/** Brings a part of the form to its upper edge, where the keyboard leaves it in sight. */
export const useReveal = () => use(FormContext).reveal;

type PartProps = { name: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A field, or some that belong together, to which a mistake can lead. */
export function FormPart({ name, style, children }: PartProps) {
  const { parts } = use(FormContext);
  const [note] = useState(() => (part: ViewInstance | null) => {
    if (part) parts.set(name, part);
    else parts.delete(name);
  });
  return (
    <View ref={note} style={style}>
      {children}
    </View>
  );
}

/** Scrolls a form: the focused field stays above the keyboard, and buttons take a press while it is up. */
export function FormScroll({ ref, children, contentStyle, isWide = false }: Props) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const [form] = useState(
    (): Form => ({
      parts: new Map(),
      reveal: part => {
        const content = scroll.current?.getInnerViewRef();
        if (content) part.measureLayout(content, (_left, top) => scroll.current?.scrollTo({ y: top - 10 }));
      },
    }),
  );
  useImperativeHandle(ref, () => ({
    refuse: ({ part, title = 'Alert', text }) => {
      const show = () => {
        const place = form.parts.get(part);
        if (place) form.reveal(place);
      };
      showAlert(title, text, [{ text: 'OK', onPress: show }]);
    },
  }));
  return (
    <KeyboardAwareScrollView
      ref={scroll}
      style={styles.fill}
      contentContainerStyle={[styles.content, !isWide && styles.column, contentStyle]}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      bottomOffset={20}
    >
      <FormContext value={form}>{children}</FormContext>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  column: { width: '100%', maxWidth: widestForm, alignSelf: 'center' },
});
