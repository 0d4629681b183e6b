import {buildSettings} from '@/config/buildSettings';

import {parseHtml} from './parseHtml';
import {toPlainMessage} from './toPlainMessage';

/** What HTML of the backend reads, for screen readers. */
export const textOfHtml = (html: string): string =>
  toPlainMessage(parseHtml(html, buildSettings.BASE_URL))
    .flatMap(block => (block.kind === 'text' ? block.runs.map(({text}) => text) : []))
    .join('');
