import type {ComponentType} from 'react';

interface Folder {
  keys: () => string[];
  (path: string): Record<string, ComponentType>;
}

declare const require: {context: (folder: string, withSubfolders: boolean, files: RegExp) => Folder};

// Each file in the folder is a section of the gallery.
const files = require.context('./sections', false, /Section\.tsx$/);

export const sectionList = files.keys().map(path => {
  const name = path.replace(/^.*\/|\.tsx$/g, '');
  return {title: name.replace(/Section$/, ''), Component: files(path)[name]};
});
