/*
 * Lists the oven's special features as cards. The menu's facts and the equipment from the store
 * are merged and handed to ovenFeatures, whose items become cards; a press sends the item to
 * choose. An empty list shows the page's empty state.
 */
import { shallowEqual } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { ActionWheelItem } from '../../../frame/model/ActionWheelItem';
import { useMenu } from '../../../menus/useMenu';
import { getEquipment, ovenFeatures } from '../ovenMenus';
import { OvenPictureCard } from './OvenPictureCard';

/**
 * An item's action runs before anything opens. Its own open takes precedence, so navigation and
 * param are only used by items without one.
 */
function choose({ action, open, navigation, param }: ActionWheelItem) {
  action?.();
  if (open) open();
  else NavigationService.navigate(navigation, param);
}

/** The oven's special features, with a card for each. */
export function SpecialFeaturesScreen() {
  const { facts } = useMenu('OV');
  // The shallow comparison avoids a new render when the selector builds another object with equal
  // fields.
  const equipment = useAppSelector(getEquipment, shallowEqual);
  // Equipment is spread last, so it wins over a fact of the same name.
  const features = ovenFeatures({ ...facts, ...equipment });
  return (
    <PageFrame
      title={translate('GENERAL.SPECIAL_FEATURE')}
      status={features.length > 0 ? undefined : 'empty'}
      emptyState={{ illustrationName: 'NO_DISHES', title: translate('OVEN_MENU.NO_FEATURES') }}
    >
      <Box gap={12}>
        {features.map((feature) => (
          <OvenPictureCard
            key={feature.title}
            picture={packagedAddress(feature.title)}
            title={translate(feature.title)}
            description={translate(
              feature.disabled ? 'APPLIANCE_DASHBOARD.OFFLINE_TITLE' : `${feature.title}_DESCRIPTION`,
            )}
            onPress={feature.disabled ? undefined : () => choose(feature)}
          />
        ))}
      </Box>
    </PageFrame>
  );
}
