const BRIDGE =
  '<script>window.ReactNativeWebView={postMessage:function(text){parent.postMessage(text,"*")}}</script>';

const DOCUMENT_START = /^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i;

/** The document with what a page in the app finds on a phone: the way to post, and the screen's script. */
export const framedDocument = (html: string, injectedScript: string): string =>
  `${html.replace(DOCUMENT_START, start => start + BRIDGE)}${
    injectedScript && `<script>addEventListener("load",function(){${injectedScript}\n})</script>`
  }`;
