import type { LocalFile } from '../upload/types';

export type PickedPicture = LocalFile & { fileName: string; width: number; height: number };

/** What the member has picked: nothing when they changed their mind, undefined when the picker can't open. */
type Picked<Item> = Promise<Item[] | undefined>;

export type Pickers = {
  takePicture: () => Picked<PickedPicture>;
  choosePictures: (limit: number) => Picked<PickedPicture>;
  chooseDocuments: (isMultiple: boolean) => Picked<LocalFile>;
};
