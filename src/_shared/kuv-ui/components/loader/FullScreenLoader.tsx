import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { FullScreenLoaderContent, type FullScreenLoaderContentProps } from './FullScreenLoaderContent';

interface FullScreenLoaderProps extends FullScreenLoaderContentProps {
  isLoading?: boolean;
  /** Rendered inline, over its parent, instead of over the whole window. */
  noModal?: boolean;
}

const LoaderWindow = lazyOverlay<FullScreenLoaderContentProps & { isVisible: boolean }>(
  'FullScreenLoader',
  async () => (await import('./LoaderWindow')).LoaderWindow,
);

/** Covers the screen while something loads. With only the logo it's the start page of the app. */
export function FullScreenLoader({ isLoading = false, noModal = false, ...content }: FullScreenLoaderProps) {
  if (noModal) return isLoading ? <FullScreenLoaderContent {...content} isInPlace /> : null;
  return <LoaderWindow {...content} isVisible={isLoading} />;
}
