import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Remark } from '@/_shared/design-system/components/Remark';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { counterOf } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { CareCheckUp } from '@/generated/icons/care';
import { helpFor } from '../helpFor';
import { lastCheckText } from '../lastCheckText';
import { careTexts } from '../model/care';
import type { Care, CareCycle, MaintenanceSection } from '../model/MaintenanceSection';
import { CardActions } from './CardActions';
import { CareCard } from './CareCard';
import { CycleButton } from './CycleButton';
import { IconTitleWithContent } from './IconTitleWithContent';
import { OvenCleaningPrograms } from './OvenCleaningPrograms';
import { SectionCard } from './SectionCard';
import { TabsCard } from './TabsCard';
import { WaterTankCard } from './WaterTankCard';

const CareTips = ({ appliance, cares }: { appliance: ApplianceRecord; cares: readonly Care[] }) => (
  <PageSection title={translate('MAINTENANCE.TIPS')}>
    <List.Item>
      {cares.map((care) => {
        const { name, how } = careTexts(care);
        const onPress = helpFor(appliance, care);
        return (
          <Item.Info
            key={care.counter}
            title={translate(name)}
            description={translate(how)}
            trailingAction={onPress && { iconMonochromeName: 'icon.common.chevron-right', onPress }}
          />
        );
      })}
    </List.Item>
  </PageSection>
);

function CheckUpCard({ appliance, cycle }: { appliance: ApplianceRecord; cycle: CareCycle }) {
  const today = useToday();
  const { lastCheckup, checkupRequired } = useAppSelector(activeApplianceMaintenance) ?? {};
  return (
    <SectionCard testID="check-up">
      <IconTitleWithContent
        svgName={<CareCheckUp />}
        title={translate('MAINTENANCE.CHECK_UP.TITLE')}
        subtitle={lastCheckText(lastCheckup, today)}
      >
        {checkupRequired && (
          <InfoBox.Standalone variant="outlined" type="warning" title={translate('MAINTENANCE.CHECK_UP.REQUIRED')} />
        )}
        <Remark>{translate('MAINTENANCE.CHECK_UP.HOW')}</Remark>
      </IconTitleWithContent>
      <CardActions>
        <CycleButton appliance={appliance} cycle={cycle} label={translate('MAINTENANCE.CHECK_UP.START')} />
      </CardActions>
    </SectionCard>
  );
}

interface Props {
  appliance: ApplianceRecord;
  sections: readonly MaintenanceSection[];
}

const plainSections = { tabs: TabsCard, waterTank: WaterTankCard, ovenPrograms: OvenCleaningPrograms };

/** Tasks without a counter in the cloud are shown as a tip, without a number. */
export function Sections({ appliance, sections }: Props) {
  const maintenance = useAppSelector(activeApplianceMaintenance);
  const uncounted = sections.filter(
    (section): section is Care => section.kind === 'care' && !counterOf(maintenance, section.counter),
  );

  function draw(section: MaintenanceSection) {
    if (section.kind === 'care') {
      const counter = counterOf(maintenance, section.counter);
      return counter && <CareCard key={section.counter} appliance={appliance} care={section} counter={counter} />;
    }
    if (section.kind === 'checkUp')
      return <CheckUpCard key={section.kind} appliance={appliance} cycle={section.cycle} />;
    const Section = plainSections[section.kind];
    return <Section key={section.kind} appliance={appliance} />;
  }

  return (
    <Box gap={12}>
      {sections.map(draw)}
      {uncounted.length > 0 && <CareTips appliance={appliance} cares={uncounted} />}
    </Box>
  );
}
