import { useEffect } from 'react';
import { GeneralFullSpinner } from '../../GeneralFullSpinner';
import { FullScreenLoader } from './FullScreenLoader';
import { useGeneralFullSpinner } from './useGeneralFullSpinner';

/** Draws the loader that GeneralFullSpinner shows and hides. The root mounts it once. */
export function GeneralFullSpinnerView() {
  const { isVisible, show, hide } = useGeneralFullSpinner();
  useEffect(() => GeneralFullSpinner.setHandle({ show, hide }), [show, hide]);
  return <FullScreenLoader isLoading={isVisible} />;
}

GeneralFullSpinnerView.displayName = 'GeneralFullSpinner';
