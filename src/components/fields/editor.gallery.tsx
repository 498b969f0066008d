import { useRef, useState } from 'react';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';

import { HtmlEditor, type HtmlEditorHandle } from './HtmlEditor';

const start = '<h2>Breathing evening</h2><p>Bring a <b>mat</b> and a warm jumper.</p>';

function Editor() {
  const editor = useRef<HtmlEditorHandle>(null);
  const [html, setHtml] = useState(start);
  return (
    <Samples>
      <Sample title="HtmlEditor">
        <HtmlEditor
          ref={editor}
          html={start}
          onChange={setHtml}
          label="Description"
          placeholder="Description..."
        />
        <NewSimpleButton title="Empty it" onPress={() => editor.current?.setHtml('')} />
      </Sample>
      <Sample title="What it holds">
        <MyText testID="html">{html}</MyText>
      </Sample>
    </Samples>
  );
}

export const pages: GalleryPages = { editor: Editor };
