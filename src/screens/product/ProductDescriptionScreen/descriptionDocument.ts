/*
 * Builds the page around a product description as one string: policy, viewport, base address,
 * styles and then the body. The base element makes relative links and pictures resolve against the
 * shop, whose address is escaped because it stands in an attribute. The description is inserted as
 * markup, unescaped.
 */
import {buildSettings} from '@/config/buildSettings';
import {escapeHtml} from '@/utils/html';

/**
 * The values go straight into the style sheet, so they must be valid CSS colors.
 */
type Colors = {text: string; background: string; link: string};

const FONT = 'font-family: IBMPlexSans-Regular, "IBM Plex Sans", system-ui, sans-serif';

/**
 * The width limits keep pictures, videos and wide blocks within the screen.
 */
const styleOf = ({text, background, link}: Colors) => `
  body {margin: 0; padding: 10px; font-size: 16px; line-height: 1.5; ${FONT}; overflow-x: hidden; color: ${text}; background: ${background}}
  a {color: ${link}}
  p {box-sizing: border-box; width: 100%; font-size: 14px; ${FONT}; white-space: normal}
  img {max-width: 100%; height: auto; margin: 5px 0}
  div, span {max-width: 100%; overflow-x: hidden}
  iframe {max-width: 100%; margin: 10px 0}
  .Warranty-info {display: none}`;

/** An HTML document with the description. Scripts are blocked, except in embedded videos. */
export const descriptionDocument = (description: string, colors: Colors): string =>
  '<!doctype html><html lang="ro"><head>' +
  `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">` +
  '<meta name="viewport" content="width=device-width,initial-scale=1">' +
  `<base href="${escapeHtml(buildSettings.BASE_URL)}/"><style>${styleOf(colors)}</style></head>` +
  `<body>${description}</body></html>`;
