import type {ComponentType} from 'react';

interface Folder {
  keys: () => string[];
  (path: string): Record<string, ComponentType>;
}

declare const require: {context: (folder: string, withSubfolders: boolean, files: RegExp) => Folder};

// A file in the folder is a section of the gallery; there is no list to keep.
const files = require.context('./sections', false, /Section\.tsx$/);

export const sectionList = files.keys().map(path => {
  const name = path.replace(/^.*\/|\.tsx$/g, '');
  return {title: name.replace(/Section$/, ''), Component: files(path)[name]};
});
