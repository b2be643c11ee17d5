import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { FullScreenLoaderContent, type FullScreenLoaderContentProps } from './FullScreenLoaderContent';

interface FullScreenLoaderProps extends FullScreenLoaderContentProps {
  isLoading?: boolean;
  /** Draws in place, over its parent, instead of over the whole window. */
  noModal?: boolean;
}

const LoaderWindow = lazyOverlay<FullScreenLoaderContentProps & { isVisible: boolean }>(
  'FullScreenLoader',
  async () => (await import('./LoaderWindow')).LoaderWindow,
);

/** Covers the screen while something loads. With the logo alone it's the page that the app starts with. */
export function FullScreenLoader({ isLoading = false, noModal = false, ...content }: FullScreenLoaderProps) {
  if (noModal) return isLoading ? <FullScreenLoaderContent {...content} isInPlace /> : null;
  return <LoaderWindow {...content} isVisible={isLoading} />;
}
