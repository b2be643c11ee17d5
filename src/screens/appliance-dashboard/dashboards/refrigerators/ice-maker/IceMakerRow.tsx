/*
 * Shows a single row that summarises all ice shapes and opens the list of them. The shapes and
 * their state come from useIceMaker.
 */
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getBadgeData } from './model/iceMaker';
import { useIceMaker } from './useIceMaker';

/** The dashboard's link to the ice maker, if there is one. */
export function IceMakerRow() {
  const { iceMakerMappedDataArray: shapes } = useIceMaker();
  // No shapes means that the appliance's command has none of their parameters, so the row is left
  // out.
  if (shapes.length === 0) return null;
  // One active shape is enough: with cubes on and crushed ice off, the badge says on.
  const badge = getBadgeData({ isOn: shapes.some(({ isOn }) => isOn) });
  return (
    <List.Item>
      <Item.Semantic
        title={translate('FRE.ICE_AND_WATER.TITLE')}
        leadingIcon={{ iconMonochromeName: 'icon.cool.ice-box' }}
        interactionType="navigation"
        feedback={{ badges: [<Badges.State key="ice-maker-status" {...badge} />] }}
        onPress={() => NavigationService.navigate('IceMakerTypes')}
        testID="ice-maker"
      />
    </List.Item>
  );
}
