/*
 * Offers the ways to delay a program as cards and opens the page of the one pressed. Cheap hours
 * and a time of one's own are always listed, solar energy only if there is an inverter. The
 * schedule params travel on from here: whole to the first two, and to solar only the selected
 * command.
 */
import { VisualView } from '@/_shared/blocks/tutorial/VisualView';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { DynamicCard } from '@/_shared/kuv-ui/components/kit/DynamicCard';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { useSmartScenarioSchedule } from '../delayed-start/useSmartScenarioSchedule';
import { useEcoDelayConfig } from './useEcoDelayConfig';

/**
 * Detached from the service, so it has to work without a this.
 */
const { navigate } = NavigationService;

/** The choice between cheap hours, a time of one's own and solar energy, for an appliance that has several of them. */
export function ProgramScheduleScreen() {
  const { scheduleParams } = useKuvRoute<'ProgramSchedule'>().params;
  const { needsSettingUp } = useEcoDelayConfig();
  // Only the address is used here, but calling the hook also starts its delayed request for the
  // presets.
  const { inverterMacAddress } = useSmartScenarioSchedule();
  const applianceMacAddress = useMacAddress();

  const solar = {
    name: 'SOLAR',
    icon: 'icon.cross.sun',
    open: () =>
      navigate('SmartScenarioSchedule', { applianceMacAddress, selectedCommand: scheduleParams.selectedCommand }),
  } as const;
  // The names are also the ends of the translation keys: OWN_TIME gives
  // DW.PROGRAM_SCHEDULE.OWN_TIME for the title and DW.PROGRAM_SCHEDULE.OWN_TIME_DESCRIPTION for
  // the text. Renaming one means renaming its keys. The order here is the order of the cards.
  const ways = [
    {
      name: 'ECO_DELAY_START',
      icon: 'icon.cross.eco',
      // A service not set up yet goes straight to the setup, without a detour over the detail
      // page, which would redirect there anyway. Given the params, the setup ends on the detail
      // page.
      open: () =>
        needsSettingUp
          ? navigate(Screen.EcoDelayConfiguration, { scheduleParams })
          : navigate('EcoDelayStartDetail', scheduleParams),
    },
    { name: 'OWN_TIME', icon: 'icon.cross.schedule', open: () => navigate(Screen.NewScheduleProgram, scheduleParams) },
    ...(inverterMacAddress ? [solar] : []),
  ] as const;

  return (
    <PageFrame
      title={translate('DW.PROGRAM_SCHEDULE.TITLE')}
      action={{
        iconMonochromeName: 'icon.cross.info',
        accessibilityLabel: translate('DW.ECODELAYSTART.HOW_IT_WORKS'),
        onPress: () => navigate('EcoDelayStartTurorial'),
      }}
    >
      <Box height={180}>
        <VisualView visual={{ ownPicture: packagedAddress('eco-bulb') }} />
      </Box>
      <Box gap={12}>
        <SectionTitle>{translate('DW.PROGRAM_SCHEDULE.QUESTION')}</SectionTitle>
        {ways.map(({ name, icon, open }) => (
          <DynamicCard
            key={name}
            icon={<IconMonochrome name={icon} size="sm" />}
            title={translate(`DW.PROGRAM_SCHEDULE.${name}`)}
            description={translate(`DW.PROGRAM_SCHEDULE.${name}_DESCRIPTION`)}
            onNavigationHandler={open}
          />
        ))}
      </Box>
    </PageFrame>
  );
}
