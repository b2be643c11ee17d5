interface SpinnerHandle {
  show(): void;
  hide(): void;
}

let current: SpinnerHandle | undefined;

/**
 * Controls the one loading overlay of the app, for code outside components. Does nothing before its view is mounted.
 */
export const GeneralFullSpinner = {
  show: () => current?.show(),
  hide: () => current?.hide(),
  /** If several views are mounted, the last one shows it. */
  setHandle(handle: SpinnerHandle) {
    current = handle;
  },
};
