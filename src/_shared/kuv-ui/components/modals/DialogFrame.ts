import { createContext, use, useEffect, useEffectEvent } from 'react';

interface DialogFrame {
  setName: (name: string | undefined) => void;
  setOnClose: (close: (() => void) | undefined) => void;
}

const ignore = () => {};

/** Lets the content of a dialog set the dialog's name, and the action of the back button and Escape. */
export const DialogFrameContext = createContext<DialogFrame>({ setName: ignore, setOnClose: ignore });

export function useDialogName(name?: string) {
  const { setName } = use(DialogFrameContext);
  useEffect(() => {
    if (!name) return undefined;
    setName(name);
    return () => setName(undefined);
  }, [name, setName]);
}

export function useDialogClose(onClose: () => void) {
  const { setOnClose } = use(DialogFrameContext);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    setOnClose(() => close());
    return () => setOnClose(undefined);
  }, [setOnClose]);
}
