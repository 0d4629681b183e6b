import {fontFaces, italicFaces} from '@/theme/fontFaces';

const addFaces = (addresses: Record<string, string>) =>
  Object.entries(addresses).map(([name, address]) => {
    const face = new FontFace(name, `url(${address})`);
    document.fonts.add(face);
    return face;
  });

/** The browser itself loads the italic fonts when a text first needs them. */
export async function loadFaces(): Promise<void> {
  addFaces(italicFaces);
  await Promise.all(addFaces(fontFaces).map(face => face.load()));
}
