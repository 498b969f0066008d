export { chooseDocuments, choosePictures, takePicture } from './pick';
export type { PickedPicture } from './types';
