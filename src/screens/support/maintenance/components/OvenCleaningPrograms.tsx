/*
 * Lists the ways to clean an oven as rows that open a walkthrough. The attributes and start
 * programs come from the active appliance in the store, while the series comes from the prop, so
 * both have to be the same oven. ovenCleaningRows turns them into texts and navigation parameters,
 * and a press hands those parameters on unchanged.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { haveSteam } from '@/appliances/model/steamPrograms';
import { getMappedAttributes, getStartProgram } from '@/appliances/state/activeAppliance';
import { isCleaningProgram, ovenCleaningRows } from '../model/ovenCleaningRows';

/** Each way to clean the oven opens its walkthrough. */
export function OvenCleaningPrograms({ appliance }: { appliance: ApplianceRecord }) {
  const { cleaningType, descaling } = useAppSelector(getMappedAttributes);
  const programs = useAppSelector(getStartProgram);
  // A missing program map counts as no programs. Descaling needs steam and an attribute other than
  // '0'; a missing attribute doesn't rule it out. So program 49 without the attribute gets the
  // row, and with '0' it doesn't.
  const rows = ovenCleaningRows({
    programs: Object.entries(programs ?? {}).filter(([, program]) => isCleaningProgram(program)),
    cleaningType,
    series: appliance.series,
    hasDescaling: haveSteam(programs) && descaling !== '0',
  });

  return (
    <PageSection title={translate('MAINTENANCE.OVEN.TITLE')}>
      <List.Item>
        {rows.map(({ title, description, params }) => (
          <Item.Info
            key={title}
            title={translate(title)}
            description={translate(description)}
            trailingAction={{
              iconMonochromeName: 'icon.common.chevron-right',
              onPress: () => NavigationService.navigate(Screen.OVCleaningWalkFWalkthrough, params),
            }}
          />
        ))}
      </List.Item>
    </PageSection>
  );
}
