import type { ReactElement } from 'react';

export type QrReaderProps = {
  size: number;
  hasTorch: boolean;
  /** The text of each code that the camera sees, again and again. */
  onRead: (text: string) => void;
};

/** A square camera picture in which QR codes are read. Without a permission it asks for one. */
export type QrReader = (props: QrReaderProps) => ReactElement;
