import RenderHTML, {
  defaultHTMLElementModels,
  defaultSystemFonts,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleDeclaration,
  type RenderersProps,
  type RenderHTMLProps,
} from '@native-html/render';
import { memo, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { gotoURL } from '@/core/platform/openAddress';
import { theme } from '@/core/theme';

import { IframeElement } from './IframeElement';

export type TagStyles = Record<string, MixedStyleDeclaration>;
type PressLink = NonNullable<RenderersProps['a']['onPress']>;

export type HtmlProps = Pick<
  RenderHTMLProps,
  'baseStyle' | 'classesStyles' | 'domVisitors' | 'ignoredStyles' | 'renderersProps' | 'customListStyleSpecs'
> & {
  html: string;
  width: number;
  tags: TagStyles;
  /** Shows other web pages within the text. Only for the programme's own texts: a member's frame could pose as the app. */
  hasFrames?: boolean;
};

// Styles are looked through name by name: of a face and what stands in for it in a browser only the first would stay
const faces = Object.fromEntries(Object.values(theme.fonts).map(face => [face.split(',')[0]!, face]));
const fonts = [...defaultSystemFonts, ...Object.keys(faces)];
const standIns =
  Platform.OS === 'web'
    ? { serif: 'serif', 'sans-serif': 'sans-serif', monospace: 'monospace', ...faces }
    : undefined;
const elements = {
  iframe: defaultHTMLElementModels.iframe.extend({ contentModel: HTMLContentModel.block }),
  font: HTMLElementModel.fromCustomModel({
    tagName: 'font',
    contentModel: HTMLContentModel.mixed,
    getMixedUAStyles: ({ attributes }) => ({
      ...(attributes.face && { fontFamily: attributes.face }),
      ...(attributes.color && { color: attributes.color }),
    }),
  }),
};
/** An iPhone knows each face as a family of its own, in which it finds no bold form. */
const bold = { fontFamily: theme.fonts.bold, fontWeight: 'normal' } as const;
const renderers = { iframe: IframeElement };
const frames = ['iframe'];

/**
 * Draws HTML with the app's own texts and views, so nothing in it can run. Drawn anew only when something else
 * than a function changes; a pressed link still calls the newest handler.
 */
export function Html({ renderersProps, ...rest }: HtmlProps) {
  const onLink = renderersProps?.a?.onPress;
  const latest = useRef<PressLink | undefined>(undefined);
  useEffect(() => {
    latest.current = onLink;
  }, [onLink]);
  const [press] = useState(
    (): PressLink => (event, address, attributes, target) =>
      latest.current ? latest.current(event, address, attributes, target) : gotoURL(address),
  );
  return (
    <Drawing {...rest} renderersProps={{ ...renderersProps, a: { ...renderersProps?.a, onPress: press } }} />
  );
}

const Drawing = memo(
  function Drawing({ html, width, tags, baseStyle, hasFrames = false, ...rest }: HtmlProps) {
    return (
      <RenderHTML
        source={{ html }}
        contentWidth={width}
        tagsStyles={{ b: bold, strong: bold, ...tags }}
        systemFonts={fonts}
        fallbackFonts={standIns}
        customHTMLElementModels={elements}
        renderers={renderers}
        ignoredDomTags={hasFrames ? undefined : frames}
        enableExperimentalMarginCollapsing
        enableExperimentalBRCollapsing
        {...rest}
        baseStyle={{ fontFamily: theme.fonts.regular, ...baseStyle }}
      />
    );
  },
  (one, other) => JSON.stringify(one) === JSON.stringify(other),
);
