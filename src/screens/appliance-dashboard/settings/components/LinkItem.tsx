/*
 * Shows a settings row that leads to another screen, with an optional badge. The route and its
 * params come from the row, and the navigation is passed through useOutsideDemo, with 'works' as
 * the mode for rows that name none.
 */
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import type { RouteName } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';
import type { LinkRow } from '../model/HeldRow';
import { toldOf } from './toldOf';

export function LinkItem({ row }: { row: LinkRow }) {
  const { route, params, badge, inDemo = 'works' } = row;
  const outsideDemo = useOutsideDemo(inDemo);
  // Serves as the test ID too, so without an accessibility label that ID changes with the language
  // of the title.
  const name = row.accessibilityLabel ?? translate(row.title);
  return (
    <Item.Info
      {...toldOf(row)}
      feedback={
        badge ? { badges: [<Badges.State key={badge} variant="enabled" label={translate(badge)} />] } : undefined
      }
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      trailingAction={{
        iconMonochromeName: 'icon.common.chevron-right',
        onPress: () => outsideDemo(() => NavigationService.navigate<RouteName>(route, params)),
      }}
      accessibilityLabel={name}
      testID={name}
    />
  );
}
