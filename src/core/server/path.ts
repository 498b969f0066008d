/**
 * Encodes a text as one segment of a path. Ids come from links and pushes: "." and ".." stay what they are when
 * encoded, and would call the path above.
 */
export function segment(text: string | number) {
  const encoded = encodeURIComponent(text);
  if (encoded === '' || encoded === '.' || encoded === '..') throw new RangeError('Not a part of a path');
  return encoded;
}

/** Builds a path below the server's address; every value put into it is one segment or one value of its query. */
export const path = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  parts.reduce((text, part, i) => {
    const value = values[i - 1] ?? '';
    return text + (text.includes('?') ? encodeURIComponent(value) : segment(value)) + part;
  });

/** A path of several segments, as the website's sale pages have; nothing when it leads elsewhere. */
export function pagePath(text: string) {
  try {
    return text.split('/').filter(Boolean).map(segment).join('/');
  } catch {
    return undefined;
  }
}
