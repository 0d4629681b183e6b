import type {ReactElement, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface WebViewHandle {
  goBack(): void;
  /** In browsers, pages opened in the view are steps for Back. Removes them once the view has unmounted. */
  forgetPages(): void;
}

export type WebViewSource =
  | {uri: string; headers?: Record<string, string>}
  | {
      html: string;
      /**
       * The document is the app's own and leads to pages that need their cookies, as payments do. Any
       * other document runs cut off from the shop's pages.
       */
      isOwnDocument?: boolean;
      /** For documents without scripts: embedded players refuse pages that have no address. Browsers have the app's own. */
      baseUrl?: string;
    };

export interface WebViewNavigation {
  /** Unknown where the browser hides the addresses of other sites. */
  url: string | undefined;
  canGoBack: boolean;
}

/** A web page in the app. Links that ask for a new window open in the same view. */
export interface WebViewProps {
  source: WebViewSource;
  /** Runs in the page after each load. Pages answer through `ReactNativeWebView.postMessage(text)`. */
  injectedScript?: string;
  isScrollEnabled?: boolean;
  /** On Android, and at the price of videos, which need the graphics processor. */
  isDrawnBySoftware?: boolean;
  onLoadStart?(): void;
  /** Also after a load that failed. */
  onLoadEnd?(): void;
  /**
   * Covers a page that couldn't be loaded. Not in browsers, which tell nobody that a page in a frame has failed and show
   * their own notice.
   */
  renderFailure?(reload: () => void): ReactElement;
  onNavigate?(navigation: WebViewNavigation): void;
  /**
   * Any page in the view can post messages, so check `page`, the sender's address. For other sites it can be only the
   * origin; for a document without an address it is undefined.
   */
  onMessage?(text: string, page: string | undefined): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebViewHandle>;
}
