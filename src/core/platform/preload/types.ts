/** Loads pictures before they are shown. They only come sooner: a failure changes nothing. */
export type PreloadPictures = (addresses: string[]) => void;
