/*
 * Lists the zones of a hob with a line of text for each, built from the cookings and the shadow in
 * the store. zoneListOf combines the hob's zones with the command and the shadow's parameters, and
 * each entry then shows its program and power or, without a cooking, the status of its zone.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { joined, powerText, programTitle, zoneText } from '../hobTexts';
import { zoneListOf } from '../model/cookingDetail';
import { placeKeyOf } from '../model/Hob';
import type { HobProgram } from '../model/HobProgram';
import { zoneStatus } from '../model/zoneStatus';
import { getCookings, getShadow } from '../state/hobFacts';
import { useHob } from '../state/useHob';

/** What is cooking on each zone of the hob. */
export function ZoneList({ command }: { command: HobProgram }) {
  const hob = useHob();
  const shadow = useAppSelector(getShadow);
  const cookings = useAppSelector(getCookings);
  return (
    <PageSection title={translate('IH.DETAIL.ZONES')}>
      <List.Item>
        {zoneListOf(hob.zones, command, shadow?.parameters).map(({ zone, coil, power, prCode }) => {
          // Without a program code in the entry, a cooking stored for the same coil is ignored and
          // the zone's status is shown instead.
          const cooking = prCode ? cookings.find((running) => running.coil === coil) : undefined;
          return (
            <Item.Inline
              key={zone}
              title={translate(placeKeyOf(hob, coil))}
              feedback={
                cooking
                  ? joined(programTitle(cooking.command, cooking.recipe?.title), powerText(power))
                  : zoneText(zoneStatus(shadow?.parameters, coil))
              }
            />
          );
        })}
      </List.Item>
    </PageSection>
  );
}
