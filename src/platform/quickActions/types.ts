export interface QuickAction {
  type: string;
  title: string;
  subtitle: string;
  /** Name of a picture that the build ships for the home screen. */
  icon: string;
  userInfo: {url: string};
}

export interface QuickActions {
  /** Replaces the shortcuts that the app's icon offers. */
  setItems(items: QuickAction[]): void;
  /** The shortcut that started the app, handed out once. */
  takeLaunchAction(): QuickAction | undefined;
  subscribe(listener: (action: QuickAction) => void): () => void;
}
