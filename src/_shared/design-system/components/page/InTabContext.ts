import { createContext } from 'react';

/** Whether the page is a tab of a dashboard, whose header brings the way back. */
export const InTabContext = createContext(false);
