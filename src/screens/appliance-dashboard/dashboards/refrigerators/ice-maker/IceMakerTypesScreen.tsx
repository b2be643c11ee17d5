/*
 * Lists the ice shapes with an on/off badge each and opens the details of the one that is pressed.
 * The whole entry travels as the route's parameter, so the details screen knows the shape's
 * parameter name and whether it has sizes without looking them up again.
 */
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getBadgeData, iceShapeTitle } from './model/iceMaker';
import { useIceMaker } from './useIceMaker';

/** The shapes of ice that the appliance supports, and which of them are on. */
export function IceMakerTypes() {
  const { iceMakerMappedDataArray } = useIceMaker();
  // The screen can be open without any supported shape, for example while the command isn't known;
  // it then shows an empty state instead of a blank list.
  return (
    <PageFrame
      title={translate('FRE.ICE_AND_WATER.TITLE')}
      status={iceMakerMappedDataArray.length === 0 ? 'empty' : undefined}
      emptyState={{ illustrationName: 'NO_DATA', title: translate('APPLIANCE_SETTINGS.NOT_OFFERED') }}
    >
      <List.Item>
        {iceMakerMappedDataArray.map((iceMakerData) => (
          <Item.Semantic
            key={iceMakerData.name}
            title={iceShapeTitle(iceMakerData)}
            interactionType="navigation"
            feedback={{ badges: [<Badges.State key="ice-maker-status" {...getBadgeData(iceMakerData)} />] }}
            onPress={() => NavigationService.navigate(Screen.IceMakerDetails, { iceMakerData })}
            testID={`ice-${iceMakerData.name}`}
          />
        ))}
      </List.Item>
    </PageFrame>
  );
}
