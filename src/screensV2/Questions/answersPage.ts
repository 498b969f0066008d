import { escapeUTF8 } from 'entities';

import { logo, tick } from '@/components/html/documentPictures';
import { colors, ownColors } from '@/core/theme';
import { deviceTime } from '@/core/time/zones';
import { answerTo, listOf, numberOf, numbersOf, plainStatement, textOf } from './answers';
import type { QuestionnaireAnswer, QuestionnaireQuestion } from './records';

export type PrintedAnswers = {
  questions: readonly QuestionnaireQuestion[];
  answers: readonly QuestionnaireAnswer[];
  savedAt?: string;
  title?: string;
  /** HTML of the host: at the upper right corner of an answer that was never saved, and below the first line. */
  pdfHeading?: string;
  pdfDescription?: string;
};

const { golden, black, white } = colors;
const { printedBorder, printedFill } = ownColors;

const style = `
* { print-color-adjust: exact; -webkit-print-color-adjust: exact; }
body { margin: 0; font-family: sans-serif; font-size: 14px; line-height: 1.5; color: ${black}; background: ${white}; }
main { padding: 20px; }
header { display: flex; justify-content: space-between; align-items: flex-start; }
header img { width: 300px; height: auto; }
h1 { text-align: center; color: ${golden}; }
h4 { margin: 12px 0 4px; }
section { margin-top: 24px; break-inside: avoid; }
p { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; }
.option { display: flex; align-items: flex-start; gap: 8px; margin: 6px 0; }
.mark { flex: none; display: flex; align-items: center; justify-content: center; width: 15px; height: 15px;
  margin-top: 2px; border: 1px solid ${printedBorder}; background: ${printedFill}; border-radius: 5px; }
.round { border-radius: 50%; }
.dot { width: 10px; height: 10px; border-radius: 50%; background: ${black}; }
.mark img { width: 15px; opacity: 0.5; }
.number { display: inline-flex; align-items: center; justify-content: center; width: 20px; height: 20px;
  margin-right: 6px; border: 1px solid ${black}; border-radius: 50%; font-size: 11px; }
.reached { color: ${white}; background: ${black}; }
`;

type PrintedPage = {
  heading: string;
  /** HTML at the upper right corner, below the first line, and below the heading. */
  corner?: string;
  intro?: string;
  content: string;
};

/** A page to be printed, below the app's logo. What members have written has to be escaped in it. */
export const printedPage = ({ heading, corner = '<p></p>', intro = '', content }: PrintedPage) =>
  `<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; style-src 'unsafe-inline'">
<title>${heading || 'Answers'}</title><style>${style}</style></head><body><main>
<header><img src="${logo}" alt="">${corner}</header>
${intro}
${heading && `<h1>${heading}</h1>`}
${content}
</main></body></html>`;

/** The answers as a page to be printed. What members have written is text in it, never markup. */
export function answersPage(printed: PrintedAnswers) {
  const { questions, answers, savedAt, title, pdfHeading, pdfDescription } = printed;
  const day = deviceTime(savedAt, 'DD-MM-YYYY');
  return printedPage({
    heading: title ? `${escapeUTF8(title)} Questions` : '',
    corner: day ? `<p>${day}</p>` : pdfHeading || undefined,
    intro: pdfDescription,
    content: questions.map(question => section(question, answerTo(answers, question))).join('\n'),
  });
}

const section = (question: QuestionnaireQuestion, answer?: QuestionnaireAnswer) => `<section>
<h4>Question Statement:</h4><p>${escapeUTF8(plainStatement(question))}</p>
<h4>Answer:</h4>${printedAnswer(question, answer)}
</section>`;

function printedAnswer(question: QuestionnaireQuestion, answer?: QuestionnaireAnswer) {
  const { question_type, options = [] } = question;
  const statement = answer?.answer_statement;
  switch (question_type) {
    case 'textarea':
      return textOf(statement) && `<p>${escapeUTF8(textOf(statement))}</p>`;
    case 'scaling':
      return numbersOf(question)
        .map(number => {
          const isReached = number <= numberOf(statement);
          return `<span class="number${isReached ? ' reached' : ''}">${number}</span>`;
        })
        .join('');
    case 'mcq':
      return options.map(one => row(one, 'round', one === statement && '<span class="dot"></span>')).join('');
    case 'checkbox':
      return options
        .map(one => row(one, '', listOf(statement).includes(one) && `<img src="${tick}" alt="">`))
        .join('');
    default:
      return '';
  }
}

const row = (option: string, shape: string, sign: string | false) =>
  `<div class="option"><span class="mark ${shape}">${sign || ''}</span><label>${escapeUTF8(option)}</label></div>`;
