/*
 * Lists the air conditioners in two sections, split by whether their stored outdoor configuration
 * is one that the app knows. The list itself holds only MAC addresses; each row reads its own name
 * and configuration from the store by that address. Pressing a row opens the configuration page
 * for that unit.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ApplianceACIcon } from '@/generated/icons/airConditioner';
import { configList, configurationOf } from './configList';
import { OutdoorConfigurationHeader } from './OutdoorConfigurationHeader';

/**
 * The selector builds a new array on each run. The shallow comparison of the addresses keeps the
 * page from rendering again after store updates that leave the list as it was. That works because
 * the items are strings; freshly built objects would differ each time.
 */
const useUnits = (areSet: boolean) =>
  useAppSelector(
    (state) =>
      Object.values(appliancesSlice.selectors.getAppliances(state))
        .filter((unit) => unit.applianceTypeName === 'AC' && !!configurationOf(unit.unitConfiguration) === areSet)
        .map(({ macAddress }) => macAddress),
    shallowEqual,
  );

/**
 * Subscribes to a single unit, so a new nickname or configuration reaches the row even though the
 * list of addresses stays equal. An empty nickname falls back to the general name, and a unit
 * without a known configuration gets no description.
 */
function UnitRow({ macAddress }: { macAddress: string }) {
  const name = useFromAppliance((unit) => unit?.nickName, macAddress);
  const configuration = useFromAppliance((unit) => configurationOf(unit?.unitConfiguration), macAddress);
  return (
    <Item.Semantic
      interactionType="navigation"
      title={name || translate('AC.name')}
      description={configuration && translate(configList[configuration].title)}
      leadingIcon={{ iconMonochromeName: ApplianceACIcon }}
      onPress={() => NavigationService.navigate('OutdoorConfiguration', { unit: macAddress })}
      testID={`unit-${macAddress}`}
    />
  );
}

/** All air conditioners. Those without a configured outdoor unit come first. */
export function OutdoorConfigurationList() {
  // Both hook calls run on each render, before the filter drops empty sections. Calling one only
  // under a condition would break React's order of hooks.
  const sections = [
    { title: 'AC.UNIT_CONFIGURATION.NOT_SET', units: useUnits(false) },
    { title: 'AC.UNIT_CONFIGURATION.SET', units: useUnits(true) },
  ].filter(({ units }) => units.length > 0);
  return (
    <OutdoorConfigurationHeader
      backButton
      subtitle={translate('AC.UNIT_CONFIGURATION.LIST_SUBTITLE')}
      status={sections.length === 0 ? 'empty' : undefined}
      emptyState={{ illustrationName: 'NO_APPLIANCES', title: translate('AC.UNIT_CONFIGURATION.NO_UNITS') }}
    >
      {sections.map(({ title, units }) => (
        <PageSection key={title} title={translate(title)}>
          <List.Item>
            {units.map((macAddress) => (
              <UnitRow key={macAddress} macAddress={macAddress} />
            ))}
          </List.Item>
        </PageSection>
      ))}
    </OutdoorConfigurationHeader>
  );
}
