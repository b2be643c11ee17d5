/*
 * Lists the units in a grid below their number, and reports a press with the unit's MAC address.
 * What a press does is up to the parent.
 */
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { AppliancesGrid } from '@/screens/home/cards/AppliancesGrid';
import { CountLine } from './CountLine';

interface AirConditionerSingleListProps {
  airConditioners: readonly Appliance[];
  onPressAc: (macAddress: string) => void;
}

/**
 * The header gets no `add`, so unlike that of the groups it has no button.
 */
export const AirConditionerSingleList = ({ airConditioners, onPressAc }: AirConditionerSingleListProps) => (
  <PageSection>
    <CountLine text={translate('AC.GROUP_DASHBOARD.CONDITIONERS_QUANTITY', { count: airConditioners.length })} />
    <AppliancesGrid appliances={airConditioners} onItemPress={({ macAddress }) => onPressAc(String(macAddress))} />
  </PageSection>
);
