/*
 * Shows one card for each special mode of the tank that is on, in a fixed order: eco, fast
 * heating, holiday, sterilization. Several can appear together, and with none on nothing is drawn.
 * Eco and holiday depend on `useModesInForce`, the other two directly on reported parameters. Each
 * card reads the further values it needs itself, so these are read only while the card is shown.
 */
import { FastDhw, IconWTEcoMode } from '@/generated/icons/kit';
import { ModeHoliday } from '@/generated/icons/refrigerator';
import { AcSterilize } from '@/generated/icons/waterHeater';
import { dateText, timeText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useModesInForce } from '../useModesInForce';
import { BentoBox } from './BentoBox';
import { openTankModes, openZoneProgram } from './openTankModes';

/**
 * Expects text that is already formatted. The eco card passes a time, the holiday card a full
 * date.
 */
const activeUntil = (date: string) => translate('ATW.HOLIDAY_MODE.ACTIVE_UNTIL', { date });

function EcoModeCard() {
  // Falls back to an empty string, so `timeText` is never given undefined.
  const end = useParameter('endTimeEcoMode') ?? '';
  return (
    <BentoBox
      icon={IconWTEcoMode}
      title={translate('ATW.ECO_MODE.NAME')}
      description={activeUntil(timeText(end))}
      onPress={() => openZoneProgram('eco')}
      testID="eco-card"
    />
  );
}

/**
 * Has no end to report, so it only says that the mode is ongoing. It opens the tank's options, not
 * a screen of its own.
 */
const FastDhwCard = () => (
  <BentoBox
    icon={FastDhw}
    title={translate('ATW.DHW_DETAIL.FAST.TITLE')}
    description={translate('INVERTER.SCENARIOS.ONGOING')}
    onPress={openTankModes}
    testID="fast-card"
  />
);

function HolidayModeCard() {
  const end = useParameter('endTimeHolidayMode');
  return (
    <BentoBox
      icon={ModeHoliday}
      title={translate('ATW.HOLIDAY_MODE.NAME')}
      description={activeUntil(dateText(end, { day: '2-digit', month: '2-digit', year: 'numeric' }))}
      onPress={() => openZoneProgram('holiday')}
      testID="holiday-card"
    />
  );
}

/**
 * The temperature is the one selected for sterilization, not the measured one. If it isn't
 * reported, the card leaves it out.
 */
function SterilizationModeCard({ isLocked }: { isLocked: boolean }) {
  return (
    <BentoBox
      icon={AcSterilize}
      title={translate('ATW.DHW_DETAIL.OPTIONS.STERILIZATION')}
      description={translate('ATW.WT.DASHBOARD.TEMPERATURE_DESCRIPTION.REACHING_TEMP')}
      temperature={useParameter('tempSelSterilizationMode')}
      isLocked={isLocked}
      onPress={() => NavigationService.navigate(Screen.SterilizeDHW)}
      testID="sterilization-card"
    />
  );
}

/** The tank's active special modes. */
export function RunningModes() {
  // The holiday flag is used twice: it shows the holiday card, and it puts the lock on the
  // sterilization card.
  const { ecoModeStatus, onGoingHolidayMode } = useModesInForce();
  const isFast = useParameter('fastDhw') === '1';
  const sterilizes = useParameter('sterilizationMode') === '1';
  return (
    <>
      {ecoModeStatus && <EcoModeCard />}
      {isFast && <FastDhwCard />}
      {onGoingHolidayMode && <HolidayModeCard />}
      {sterilizes && <SterilizationModeCard isLocked={onGoingHolidayMode} />}
    </>
  );
}
