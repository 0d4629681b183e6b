import {viewDocument} from '@react-native-documents/viewer';
import {File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';

import {pdfFileName} from './fileName';
import type {OpenPdf} from './types';

export type {PdfOutcome} from './types';

export const openPdf: OpenPdf = async (name, load) => {
  const content = await load();
  if (!content) {
    return 'empty';
  }
  try {
    const file = new File(Paths.cache, pdfFileName(name));
    file.write(content, {encoding: 'base64'});
    await viewDocument({
      // On Android a file's own address would pass through a file provider that has the same name as the web view's,
      // and the system keeps only one of the two.
      uri: Platform.OS === 'android' ? file.contentUri : file.uri,
      mimeType: 'application/pdf',
      headerTitle: name,
    });
    return 'opened';
  } catch {
    return 'unreadable';
  }
};
