import { createContext, use, useEffect, useEffectEvent } from 'react';

interface DialogFrame {
  setName: (name: string | undefined) => void;
  setOnClose: (close: (() => void) | undefined) => void;
}

const ignore = () => {};

/** Lets what stands in a dialog say what the dialog is called, and what the back button and Escape do. */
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
