import { MyText } from '@/components/text/MyText';
import { theme } from '@/core/theme';

import { Notice } from '../Notice';

/** What the member wrote and could not hand in any more: it can still be read and copied. */
export function UnsentTexts({ texts }: { texts: string[] }) {
  if (texts.length === 0) return null;
  return (
    <Notice>
      <MyText type="M">You had written this here:</MyText>
      <MyText selectable style={theme.main.description2}>
        {texts.join('\n')}
      </MyText>
    </Notice>
  );
}
