type RestartHandler = () => void;

let handler: RestartHandler | undefined;

/** Starts the app over with new state, without loading its code or its page again. */
export const appRestart = {
  /** The root component subscribes, and remounts the app. */
  onRestart(rebuild: RestartHandler): () => void {
    handler = rebuild;
    return () => {
      if (handler === rebuild) {
        handler = undefined;
      }
    };
  },
  restart() {
    handler?.();
  },
};
