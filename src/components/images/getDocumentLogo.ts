import type { ImageSourcePropType } from 'react-native';

import audio from '@/assets/icons/audio.png';
import csv from '@/assets/icons/csv.png';
import doc from '@/assets/icons/doc.png';
import pdf from '@/assets/icons/pdf.png';
import ppt from '@/assets/icons/ppt.png';
import svg from '@/assets/icons/svg.png';
import xls from '@/assets/icons/xls.png';

const logos = new Map<string, ImageSourcePropType>(
  Object.entries({ csv, pdf, doc, docx: doc, ppt, svg, xls, xlsx: xls, mp3: audio, audio }),
);

/** The icon of a file's type, by the end of its name; "" when it should rather be shown as a picture. */
export const getDocumentLogo = (file: string) => logos.get(file.split('.').at(-1)?.toLowerCase() ?? '') ?? '';
