import { HeadingWebview } from '@/components/html/HeadingWebview';
import { call } from '@/core/server';
import { useRecord } from '@/core/useRecord';

import { contentSetting } from '../api';

/** What the programme says about script writing. The day can be written without it. */
export function ScriptIntroduction() {
  const { record } = useRecord(() => call(contentSetting, undefined), { isOnce: true, onFailed: () => {} });
  return <HeadingWebview html={record?.content_setting?.client_content_setting?.lifescript_description} />;
}
