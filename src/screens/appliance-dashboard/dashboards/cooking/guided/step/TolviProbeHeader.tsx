/*
 * Draws a header with a round close button on the left and a title that has a general text as its
 * fallback.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { ViewHeader } from '@/_shared/kuv-ui/components/headers/ViewHeader';
import { translate } from '@/app/core/translate';

interface TolviProbeHeaderProps {
  title?: string;
  subtitle?: string;
  onLeftIconPress: () => void;
}

/**
 * The fallback uses ||, so an empty title is replaced too. There is no action on the right, where
 * an empty box 44 wide takes up the slot.
 */
export const TolviProbeHeader = ({ title, subtitle, onLeftIconPress }: TolviProbeHeaderProps) => (
  <ViewHeader
    title={title || translate('OV.GUIDED_COOKING.TITLE')}
    subtitle={subtitle}
    LeftSlot={
      <ButtonCircleIcon
        iconName="x-close"
        isBgRed
        noShadow
        accessibilityLabel={translate('DS.ACCESSIBILITY.CLOSE')}
        onPress={onLeftIconPress}
      />
    }
    RightSlot={<Box width={44} />}
  />
);
