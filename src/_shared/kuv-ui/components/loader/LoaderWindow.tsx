import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { translate } from '@/app/core/translate';
import { FullScreenLoaderContent, type FullScreenLoaderContentProps } from './FullScreenLoaderContent';

/** The loader as an overlay over the whole window. The person can't dismiss it. */
export const LoaderWindow = ({ isVisible, ...content }: FullScreenLoaderContentProps & { isVisible: boolean }) =>
  isVisible ? (
    <OverlayWindow accessibilityLabel={translate('DS.ACCESSIBILITY.LOADING')}>
      <FullScreenLoaderContent {...content} />
    </OverlayWindow>
  ) : null;
