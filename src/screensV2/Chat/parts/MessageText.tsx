import { MyWebView4 } from '@/components/html/MyWebView4';
import { MyText } from '@/components/text/MyText';
import { CopyText } from '@/core/platform/clipboard';
import { gotoURL } from '@/core/platform/openAddress';
import { colors } from '@/core/theme';

import { holdsHtml, readMarkdown, urlify } from '../text';

type Props = { text: string; isMine: boolean; width: number };

/** The words of a message: Markdown, or HTML. A long press copies them as they were written. */
export function MessageText({ text, isMine, width }: Props) {
  if (holdsHtml(text)) return <MyWebView4 html={text} mine={isMine} width={width} />;
  const linkColor = isMine ? colors.golden : colors.black;
  return (
    <MyText color={isMine ? colors.silver : colors.black} onLongPress={() => void CopyText(text)}>
      {readMarkdown(urlify(text)).map(({ text: part, isBold, isItalic, address }, i) => (
        <MyText
          key={i}
          type={isBold || address ? 'B' : 'R'}
          color={address ? linkColor : isMine ? colors.silver : colors.black}
          underlined={!!address}
          onPress={address ? () => gotoURL(address) : undefined}
          isItalic={isItalic}
        >
          {part}
        </MyText>
      ))}
    </MyText>
  );
}
