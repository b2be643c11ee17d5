import { createContext, use, type ReactNode } from 'react';

const Repeating = createContext(false);

/** For a stepper or a keypad: makes each of several quick taps count. Elsewhere a double tap counts as one tap. */
export const RepeatedTaps = ({ children }: { children: ReactNode }) => <Repeating value>{children}</Repeating>;

export const useTakesRepeatedTaps = () => use(Repeating);
