import { translate } from '@/app/core/translate';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconButton } from './IconButton';

/** The one cross of dialogs and sheets. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    iconMonochromeName="icon.common.close"
    accessibilityLabel={translate('DS.ACCESSIBILITY.CLOSE')}
    color={useDesignSystem().semanticTkn.colors.kuv_sem_color_onSurface_primary}
    onPress={onPress}
  />
);
