import { useState } from 'react';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';
import { playerURL } from '@/core/config';
import { colors } from '@/core/theme';

import { HeadingWebview } from './HeadingWebview';
import { MyWebView } from './MyWebView';
import { MyWebView2, MyWebView3, MyWebView5 } from './MyWebView3';
import { MyWebView4 } from './MyWebView4';
import { MyWebviewNew } from './MyWebviewNew';

const rich = `
<h1>Welcome to level two</h1><h2>What you will learn</h2><h3>In six short steps</h3><h4>Bring a pen</h4>
<p>Take <strong>ten quiet minutes</strong> and <em>write down</em> what comes. <span style="color: red; font-size: 40px">Nobody else reads it.</span></p>
<ul><li>Breathe in and count to four</li><li>Name one thing that went well today, however small it was, and why it did</li></ul>
<ol style="list-style-type: thai"><li>First</li><li>Second</li></ol>
<p><span class="question">Q. </span>How was your week<span class="required">*</span></p>
<p><font color="#54D62C" face="Montserrat-SemiBold">You are on track.</font></p>
<script>document.title = 'taken over'</script><p onclick="document.title = 'taken over'">Nothing runs here</p>
`;
const frame = `<div style="padding: 56.25% 0 0 0;position:relative;"><iframe title="Introduction" src="${playerURL}" style="position:absolute;top:0;left:0;width:100%;height:100%;" frameborder="0"></iframe></div>`;

function Html() {
  const [list, setList] = useState('first');
  const [opened, setOpened] = useState('');
  return (
    <Samples>
      <Sample title="HeadingWebview">
        <HeadingWebview html={rich} />
      </Sample>
      <Sample title="HeadingWebview with a handler">
        <HeadingWebview
          html={'<p>Eight more entries. <a href="w">Show More</a></p>'}
          renderersProps={{ a: { onPress: (_, address) => setOpened(`${address} of the ${list} list`) } }}
        />
        <MyText>Opened: {opened}</MyText>
        <NewSimpleButton title="Second list" fitToContent onPress={() => setList('second')} />
      </Sample>
      <Sample title="HeadingWebview in gold, with a video">
        <HeadingWebview html={frame} color={colors.golden} />
        <HeadingWebview
          html='<p>Gold, and <a href="javascript:document.title=1">a bad link</a></p>'
          color={colors.golden}
        />
      </Sample>
      <Sample title="MyWebviewNew">
        <MyWebviewNew html="<h2>You missed a day</h2><p>Start again <b>today</b>.</p>" />
      </Sample>
      <Sample title="MyWebView3">
        <MyWebView3 html="<h2>Summer gathering</h2><p>Lisbon, 14 June</p>" />
      </Sample>
      <Sample title="MyWebView2, MyWebView5 and MyWebView">
        <MyWebView2 html="<h2>In gold</h2><p>With a <a href='https://orivel.example'>link</a></p>" />
        <MyWebView5 html="<h2>In the caller's colour</h2>" customStyle={{ color: colors.silver }} />
        <MyWebView html="<h2>A web page</h2><p>As high as its text</p>" />
      </Sample>
      <Sample title="MyWebView4">
        <MyWebView4 html="Thank you! <a href='https://orivel.example'>Here</a> is mine." />
      </Sample>
    </Samples>
  );
}

export const pages: GalleryPages = { html: Html };
