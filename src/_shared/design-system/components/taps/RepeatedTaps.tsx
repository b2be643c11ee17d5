import { createContext, use, type ReactNode } from 'react';

const Repeating = createContext(false);

/** Around a stepper or a pad of keys: each of several quick taps counts. Elsewhere a double tap is one tap. */
export const RepeatedTaps = ({ children }: { children: ReactNode }) => <Repeating value>{children}</Repeating>;

export const useTakesRepeatedTaps = () => use(Repeating);
