import { createContext } from 'react';

/** Whether the page is a tab of a dashboard, whose header has the back button. */
export const InTabContext = createContext(false);
