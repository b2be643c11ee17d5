import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { translate } from '@/app/core/translate';
import { FullScreenLoaderContent, type FullScreenLoaderContentProps } from './FullScreenLoaderContent';

/** The loader in a layer over the whole window, which nothing but its caller closes. */
export const LoaderWindow = ({ isVisible, ...content }: FullScreenLoaderContentProps & { isVisible: boolean }) =>
  isVisible ? (
    <OverlayWindow accessibilityLabel={translate('DS.ACCESSIBILITY.LOADING')}>
      <FullScreenLoaderContent {...content} />
    </OverlayWindow>
  ) : null;
