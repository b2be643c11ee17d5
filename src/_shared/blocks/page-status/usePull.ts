import { useState } from 'react';

/** For a page that is pulled down to read its data again. Loading for any other reason doesn't move it. */
export function usePull(isLoading: boolean, ask: () => void) {
  const [isPulled, setIsPulled] = useState(false);
  const [wasLoading, setWasLoading] = useState(isLoading);
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading);
    if (!isLoading) setIsPulled(false);
  }
  return {
    onRefresh() {
      setIsPulled(true);
      ask();
    },
    isRefreshing: isPulled && isLoading,
  };
}
