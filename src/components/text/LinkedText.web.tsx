import { gotoURL } from '@/core/platform/openAddress';
import { findLinks } from '@/core/text/links';

import { MyText } from './MyText';

/** The runs of a text, with its links to press. */
export const LinkedText = ({ children }: { children: string }) =>
  findLinks(children).map(({ text, address }, i) =>
    address ? (
      <MyText
        key={i}
        underlined
        style={{ fontSize: undefined, color: undefined }}
        onPress={() => gotoURL(address)}
      >
        {text}
      </MyText>
    ) : (
      text
    ),
  );
