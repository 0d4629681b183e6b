declare module 'svg2ttf' {
  export default function svg2ttf(
    svgFont: string,
    options?: {ts?: number; version?: string},
  ): {buffer: Uint8Array};
}

declare module 'react-dom/server' {
  import type {ReactElement} from 'react';

  export function renderToStaticMarkup(element: ReactElement): string;
}

declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    letters: string,
    options: {targetFormat: 'truetype' | 'woff2'},
  ): Promise<Buffer>;
}
