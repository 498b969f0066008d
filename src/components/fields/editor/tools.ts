import type { ImageSourcePropType } from 'react-native';

import center from '@/assets/icons/align_center.png';
import justify from '@/assets/icons/align_justify.png';
import left from '@/assets/icons/align_left.png';
import right from '@/assets/icons/align_right.png';
import bold from '@/assets/icons/format_bold.png';
import bullets from '@/assets/icons/format_bullets.png';
import clear from '@/assets/icons/format_clear.png';
import italic from '@/assets/icons/format_italic.png';
import numbers from '@/assets/icons/format_numbers.png';
import rule from '@/assets/icons/format_rule.png';
import strike from '@/assets/icons/format_strike.png';
import sub from '@/assets/icons/format_sub.png';
import superscript from '@/assets/icons/format_super.png';
import underline from '@/assets/icons/format_underline.png';
import indent from '@/assets/icons/indent.png';
import link from '@/assets/icons/link.png';
import outdent from '@/assets/icons/outdent.png';
import quote from '@/assets/icons/quote.png';
import redo from '@/assets/icons/redo.png';
import undo from '@/assets/icons/undo.png';

export type Tool = {
  name: string;
  /** The command of web pages behind it. */
  run: string;
  value?: string;
  /** Without one the value itself is written. */
  icon?: ImageSourcePropType;
};

const block = (name: string, value: string, icon?: ImageSourcePropType): Tool => ({
  name,
  run: 'formatBlock',
  value,
  icon,
});

export const tools: Tool[] = [
  { name: 'Undo', run: 'undo', icon: undo },
  { name: 'Redo', run: 'redo', icon: redo },
  { name: 'Bold', run: 'bold', icon: bold },
  { name: 'Italic', run: 'italic', icon: italic },
  { name: 'Underline', run: 'underline', icon: underline },
  { name: 'Remove formatting', run: 'removeFormat', icon: clear },
  { name: 'Insert link', run: 'createLink', icon: link },
  { name: 'Subscript', run: 'subscript', icon: sub },
  { name: 'Superscript', run: 'superscript', icon: superscript },
  { name: 'Strikethrough', run: 'strikeThrough', icon: strike },
  { name: 'Bulleted list', run: 'insertUnorderedList', icon: bullets },
  { name: 'Numbered list', run: 'insertOrderedList', icon: numbers },
  block('Paragraph', 'p'),
  ...[1, 2, 3, 4, 5, 6].map(level => block(`Heading ${level}`, `h${level}`)),
  { name: 'Horizontal line', run: 'insertHorizontalRule', icon: rule },
  { name: 'Align left', run: 'justifyLeft', icon: left },
  { name: 'Align centre', run: 'justifyCenter', icon: center },
  { name: 'Align right', run: 'justifyRight', icon: right },
  { name: 'Justify', run: 'justifyFull', icon: justify },
  { name: 'Outdent', run: 'outdent', icon: outdent },
  { name: 'Indent', run: 'indent', icon: indent },
  block('Block quote', 'blockquote', quote),
];

/** A page reports the tools at the cursor by their command, and the kind of the paragraph by its tag. */
export const isActive = ({ run, value }: Tool, active: string[]) => active.includes(value ?? run);
