/*
 * Wraps a page's content in a complete HTML document with the common style and a script that can
 * send messages to the app. The bridge function stands ahead of the page's own script, so the
 * scripts made by `reports` and `REPORTS_ADDRESS` can call it. Callers pass finished markup and
 * must escape their own texts with `escapeHtml` or `scriptJson`.
 */
import type {PageBridgeMessage} from '../../src/models/content';

const STYLE = `
  :root{color-scheme:light}
  *{box-sizing:border-box}
  body{margin:0;font:16px/1.5 "IBM Plex Sans","Helvetica Neue",Arial,sans-serif;color:#1b1f27;background:#fff}
  main{max-width:640px;margin:0 auto;padding:20px}
  h1{font-size:26px;line-height:1.2;margin:8px 0 14px}
  h2{font-size:19px;margin:26px 0 8px}
  a{color:#0b62c4}
  header{padding:14px 20px;background:#1b1f27;color:#fff;font-weight:700}
  img{max-width:100%;border-radius:8px}
  button,.button{display:block;width:100%;padding:14px;margin:12px 0;border:0;border-radius:8px;font:inherit;font-weight:600;text-align:center;text-decoration:none;cursor:pointer;background:#1b1f27;color:#fff}
  button.quiet{background:#eceff3;color:#1b1f27}
  .card{display:flex;gap:14px;align-items:center;padding:14px;margin:16px 0;border:1px solid #e3e7ed;border-radius:8px}
  .card img{width:92px}
  .amount{font-size:30px;font-weight:700}
  footer{padding:20px;color:#667085;font-size:14px}`;

/**
 * The ampersand has to be replaced first; done later, it would turn a fresh `&lt;` into
 * `&amp;lt;`. Apostrophes are left alone, so attributes that hold such text need double quotes.
 */
export const escapeHtml = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');

/** JSON that may stand inside a script element. */
export const scriptJson = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/** Tells the app, on a phone or around this frame, what happens in the page. */
const BRIDGE = `
  function tellApp(record) {
    const text = JSON.stringify(record);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else if (parent !== window) parent.postMessage(text, location.origin);
  }`;

/**
 * Escapes the title alone. The script comes after the content, so the elements it looks for exist
 * when it runs.
 */
export function layOut(title: string, content: string, script = '', language = 'ro'): string {
  return (
    `<!doctype html><html lang="${language}"><head><meta charset="utf-8"><title>${escapeHtml(title)}</title>` +
    `<meta name="viewport" content="width=device-width,initial-scale=1"><style>${STYLE}</style></head>` +
    `<body>${content}<script>${BRIDGE}\n${script}</script></body></html>`
  );
}

/** A page that reports itself when it has loaded. */
export const reports = (message: PageBridgeMessage) =>
  `addEventListener('load', () => tellApp(${scriptJson(message)}));`;

/** Payment pages report where they are. */
export const REPORTS_ADDRESS = `addEventListener('load', () => tellApp({href: location.href, pathname: location.pathname, search: location.search}));`;
