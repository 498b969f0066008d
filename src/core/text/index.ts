const emailPattern = /^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$/;

/** Takes no blanks: trim the text first. */
export const isEmailValid = (text: string) => emailPattern.test(text);

const steps = [
  { from: 1e12, per: 1e12, sign: 'T' },
  { from: 1e9, per: 1e9, sign: 'B' },
  { from: 1e6, per: 1e6, sign: 'M' },
  { from: 999, per: 1e3, sign: 'K' },
];

/** The short form of a count: 1500 with one digit is "1.5K". Up to 999 the count itself. */
export function numFormatter<Count extends number | string | null | undefined>(
  n: Count,
  digits = 0,
): string | Count {
  const count = Number(n);
  const step = steps.find(({ from, per }) => (per === 1e3 ? count > from : count >= from));
  if (!step) return n;
  const share = count / step.per;
  return (Number.isInteger(share) ? String(share) : share.toFixed(digits)) + step.sign;
}

/** A copy that can be edited without touching the record. */
export const breakReference = <Value>(value: Value): Value =>
  value === undefined ? value : (JSON.parse(JSON.stringify(value)) as Value);

/** The plural of all words in use takes an "s". */
export const pluralizeWord = (word = '', count: unknown = 0) => {
  const singular = word.replace(/s$/, '');
  return count === 1 || singular === '' ? singular : `${singular}s`;
};

/** The sign before an amount; codes are in lower case. */
export const PrependCurency = (code: string) => ({ gbp: '£', usd: '$', eur: '€' })[code] ?? '';

/** Puts values into the places of a server's text: `{ unlock_coins: 50 }` stands for every "{unlock_coins}". */
export const fillPlaces = (text = '', values: Record<string, string | number | undefined>) =>
  Object.entries(values).reduce(
    (filled, [place, value]) => filled.replaceAll(`{${place}}`, () => String(value ?? '')),
    text,
  );
