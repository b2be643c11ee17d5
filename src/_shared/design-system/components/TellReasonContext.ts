import { createContext } from 'react';

/** Shows why a disabled control can't be used, when it's pressed. Provided by the component that shows notices. */
export const TellReasonContext = createContext<(reason: string) => void>(() => {});
