interface SpinnerHandle {
  show(): void;
  hide(): void;
}

let current: SpinnerHandle | undefined;

/** The one loader over the whole app, for code outside the views. Does nothing before its view is there. */
export const GeneralFullSpinner = {
  show: () => current?.show(),
  hide: () => current?.hide(),
  /** The last view that is mounted shows it. */
  setHandle(handle: SpinnerHandle) {
    current = handle;
  },
};
