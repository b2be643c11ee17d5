import { createContext } from 'react';

/** Whether the page's route has a header, which shows the title and the buttons at the top. */
export const UnderHeaderContext = createContext(false);
