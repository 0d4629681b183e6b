import {launchImageLibraryAsync} from 'expo-image-picker';
import {Platform} from 'react-native';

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

/** At full quality, photos of today's phones are larger than what the shop takes. */
const QUALITY = 0.8;

/** Phones hand over the content as JPEG, whatever format they keep the photo in. */
const isAlwaysJpeg = Platform.OS !== 'web';

/** Enough for a page of small print. Slow phones take seconds for more, and iOS draws nothing from 17 million on. */
const MOST_PIXELS = 4_000_000;

/** Browsers hand over the file as it is, which also tells where it was taken. Drawn anew, it is the picture alone. */
async function redraw(uri: string): Promise<string> {
  const photo = Object.assign(new Image(), {src: uri});
  await photo.decode();
  const {naturalWidth, naturalHeight} = photo;
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (naturalWidth * naturalHeight)));
  const [width, height] = [naturalWidth * scale, naturalHeight * scale];
  const canvas = Object.assign(document.createElement('canvas'), {width, height});
  canvas.getContext('2d')?.drawImage(photo, 0, 0, width, height);
  return canvas.toDataURL('image/jpeg', QUALITY).split(',')[1];
}

/** Lets the user choose one photo; nothing when they don't. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const {assets} = await launchImageLibraryAsync({mediaTypes: ['images'], base64: true, quality: QUALITY});
  const photo = assets?.[0];
  if (!photo?.base64) {
    return undefined;
  }
  const mimeType = (!isAlwaysJpeg && photo.mimeType) || 'image/jpeg';
  const givenName = photo.fileName ?? `photo.${mimeType.split('/')[1]}`;
  const fileName = isAlwaysJpeg ? givenName.replace(/(\.[^.]*)?$/, '.jpg') : givenName;
  // A file that can't be drawn stays as it is.
  const drawn =
    !isAlwaysJpeg && mimeType === 'image/jpeg' && (await redraw(photo.uri).catch(() => undefined));
  const base64 = drawn || photo.base64;
  return {
    uri: photo.uri,
    fileName,
    extension: fileName.slice(fileName.lastIndexOf('.') + 1),
    mimeType,
    fileSize: sizeOfBase64(base64),
    base64,
  };
}
