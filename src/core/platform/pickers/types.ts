import type { LocalFile } from '../upload/types';

export type PickedPicture = LocalFile & { fileName: string; width: number; height: number };

/** What the member has picked: nothing when they changed their mind, undefined when the picker can't open. */
type Picked<Item> = Promise<Item[] | undefined>;

/** Pictures come at most 1000 pixels long, or as they are. */
type Size = 'small' | 'full';

export type Pickers = {
  takePicture: (size?: Size) => Picked<PickedPicture>;
  choosePictures: (limit: number, size?: Size) => Picked<PickedPicture>;
  chooseDocuments: (isMultiple: boolean) => Picked<LocalFile>;
};
