import { createContext } from 'react';

/** Tells whoever presses a disabled control why it can't be used. Provided by what shows the notices. */
export const TellReasonContext = createContext<(reason: string) => void>(() => {});
