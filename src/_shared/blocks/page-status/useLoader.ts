import { useAppSelector } from '@/app/core/hooks';
import type { LoaderName } from '@/app/core/Loaders';
import { loadersSlice } from '@/app/frame/state/loadersSlice';

/** Whether a named loader flag is on. */
export const useLoader = (loaderName: LoaderName) =>
  useAppSelector((state) => loadersSlice.selectors.getLoader(state, loaderName));
