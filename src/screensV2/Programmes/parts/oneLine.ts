/** A text with a blank in place of each line break. */
export const oneLine = (text = '') => text.replace(/\r\n|\n|\r/g, ' ');
