import { loadersSlice } from '@/app/frame/state/loadersSlice';

/** The action that sets a named loader flag. */
export const setLoader = (loaderName: string, value: boolean) => loadersSlice.actions.setLoader({ loaderName, value });
