import {launchImageLibraryAsync} from 'expo-image-picker';

export interface PickedPhoto {
  /** Address to show it by. */
  uri: string;
  fileName: string;
  /** As the file's name has it: "jpg", "PNG". */
  extension: string;
  /** "image/jpeg" */
  mimeType: string;
  /** Bytes. */
  fileSize: number;
  base64: string;
}

const sizeOfBase64 = (text: string) => Math.floor((text.replace(/=+$/, '').length * 3) / 4);

/** Lets the user choose one photo; nothing when they don't. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const {assets} = await launchImageLibraryAsync({mediaTypes: ['images'], base64: true});
  const photo = assets?.[0];
  if (!photo?.base64) {
    return undefined;
  }
  const mimeType = photo.mimeType ?? 'image/jpeg';
  const fileName = photo.fileName ?? `photo.${mimeType.split('/')[1]}`;
  return {
    uri: photo.uri,
    fileName,
    extension: fileName.slice(fileName.lastIndexOf('.') + 1),
    mimeType,
    fileSize: photo.fileSize ?? sizeOfBase64(photo.base64),
    base64: photo.base64,
  };
}
