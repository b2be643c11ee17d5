import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { KitIcon } from '@/media/icons/KitIcon';
import { smartEnergyAppliances } from '../model/smartEnergyAppliances';

/** The types of appliances that an inverter can control. */
export const SmartEnergyScenariosInfo = () => (
  <PageFrame title={translate('GENERAL.SOLAR_ENERGY.SMART_ENERGY')}>
    <PagePicture name="smart-energy-scenarios" />
    <Box gap={8}>
      <SectionTitle variant="title_md">{translate('INVERTER.SCENARIOS_INFO.TITLE')}</SectionTitle>
      <Typography variant="body_md_regular">{translate('INVERTER.SCENARIOS_INFO.SUBTITLE')}</Typography>
    </Box>
    <Box gap={16}>
      {smartEnergyAppliances.map(({ key, label, icon }) => (
        <Box key={key} flexDirection="row" alignItems="center" gap={12}>
          <KitIcon name={icon} width={32} height={32} color="blue-400" />
          <Typography variant="body_md_bold">{translate(label)}</Typography>
        </Box>
      ))}
    </Box>
    <Typography variant="body_md_regular">{translate('INVERTER.SCENARIOS_INFO.DESCRIPTION')}</Typography>
  </PageFrame>
);
