import type { LoaderName } from '@/app/core/Loaders';
import { loadersSlice } from '@/app/frame/state/loadersSlice';

/** The action that sets a named loader flag. */
export const setLoader = (loaderName: LoaderName, value: boolean) =>
  loadersSlice.actions.setLoader({ loaderName, value });
