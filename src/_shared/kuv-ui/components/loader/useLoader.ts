import { useAppSelector } from '@/app/core/hooks';
import { loadersSlice } from '@/app/frame/state/loadersSlice';

/** Whether a named loader flag is on. */
export const useLoader = (loaderName: string) =>
  useAppSelector((state) => loadersSlice.selectors.getLoader(state, loaderName));
