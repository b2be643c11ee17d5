/*
 * Shows and changes the scenario that connects the active water heater with an inverter.
 * `SmartEnergyScreen` finds the appliance, `ScenarioOf` reads its scenario and `TemperatureCard`
 * sets the water's temperature against the bounds of the running one. Both switches go through
 * `send`, which submits one complete body. While that is being saved the switches show the body
 * sent, and afterwards the stored scenario again, whatever the outcome was.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { localDegrees, localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useParameter } from '@/appliances/hooks/useParameter';
import { phoneZoneRow } from '@/scheduling/forms/phoneZoneRow';
import { withOffset } from '@/scheduling/scheduleRequests';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { RuleEngineRecord } from '@/services/model/records/scenarios';
import { useScenario } from '../../energy/scenarios/useScenario';
import { energySlice } from '../../energy/state/energySlice';
import { scenarioBounds, scenarioProgress, scenarioTexts } from '../model/scenarioTexts';
import { HeaterTips } from './HeaterTips';

/**
 * Shared by the track and its filled part, so that both have the same height and rounding.
 */
const bar = { height: 16, borderRadius: 8 };
const ends = { flexDirection: 'row', justifyContent: 'space-between', gap: 8 } as const;

/** The water's temperature and, while the sun heats it, the one at which that ends. */
function TemperatureCard({ runningScenario }: { runningScenario?: string }) {
  const ofHeater = useParameter('temp');
  const ofTank = useParameter('tempDhw');
  // `tempDhw` steps in only if `temp` is null or undefined. A zero is still used as a reading.
  const temp = numberOf(ofHeater ?? ofTank);
  // Without bounds the card is reduced to the current temperature: the target, the bar and the
  // range below it all depend on them. Progress is a fraction here, so 0.25 fills 25% of the bar.
  const bounds = scenarioBounds(runningScenario);
  return (
    <CardFrame padding={16} gap={8} borderRadiusKey="kuv_sem_border_radius_lg">
      <Box {...ends}>
        <Typography variant="body_md_bold">
          {translate('SMART_ENERGY.WATER.NOW', { temp: localTemperature(temp) })}
        </Typography>
        {bounds && (
          <Typography variant="body_md_regular">
            {translate('SMART_ENERGY.WATER.TARGET', { temp: localTemperature(bounds.to) })}
          </Typography>
        )}
      </Box>
      {bounds && (
        <>
          <Box {...bar} backgroundColorKey="kuv_sem_color_surface_low">
            <Box
              {...bar}
              width={`${100 * scenarioProgress(bounds, temp)}%`}
              backgroundColorKey="kuv_sem_color_accent_primary"
            />
          </Box>
          <Box {...ends}>
            <Typography variant="body_sm_regular">{localDegrees(bounds.from)}°</Typography>
            <Typography variant="body_sm_regular">{localDegrees(bounds.to)}°</Typography>
          </Box>
        </>
      )}
    </CardFrame>
  );
}

/**
 * The page for one appliance. If no inverter address is known it shows the empty state, whatever
 * the reading has come to; otherwise `unread` decides between the content, loading and failure.
 */
function ScenarioOf({ appliance }: { appliance: ApplianceRecord }) {
  const { macAddress: applianceMacAddress, applianceTypeName: applianceType } = appliance;
  const { inverterMacAddress, scenario, reading, readAgain } = useScenario(applianceMacAddress);
  const { submit, isSaving, outcome } = useScheduleChange();
  // The body of the latest change. The scenario is taken over on the first render only; after
  // that, `send` alone sets this.
  const [sent, setSent] = useState(scenario);
  // Showing the sent body during saving keeps a switch from jumping back before the store has the
  // new values. If there is neither a body nor a scenario, the switch is off and the offset
  // undefined.
  const { isActive = false, timezoneOffset } = (isSaving ? sent : scenario) ?? {};

  // Takes just the changed field and fills in the others from what is on display. With `isActive`
  // true and an offset of -60, `send({ isActive: false })` hands `withOffset` false and -60.
  // `changed` has to be spread last, or the old value would win.
  function send(changed: RuleEngineRecord) {
    // A press during saving is dropped, since it would build on values that aren't confirmed yet.
    // Without an inverter there is no address to write to.
    if (!inverterMacAddress || isSaving) return;
    const body = withOffset({ applianceType, isActive, timezoneOffset, ...changed });
    setSent(body);
    // The first change for a heater without a scenario creates one, so switching on needs no
    // separate step.
    const write = scenario ? energySlice.actions.updateScenario : energySlice.actions.createScenario;
    submit(write({ inverterMacAddress, applianceMacAddress, body }));
  }

  // A scenario that is already there keeps the page visible, even if reading it again fails.
  // Without one, 'read' still shows the page, so that a scenario can be created. Another non-empty
  // state counts as failed, and an empty one as loading.
  const unread = reading === 'read' || scenario ? undefined : reading ? 'failed' : 'loading';
  const { name, description } = scenarioTexts(scenario?.runningScenario);
  return (
    <PageFrame
      title={translate('GENERAL.SOLAR_ENERGY.SMART_ENERGY')}
      status={inverterMacAddress ? unread : 'empty'}
      onRetry={readAgain}
      emptyState={{ illustrationName: 'SMART_GRID_HOME', title: translate('SMART_ENERGY.SCENARIO.NO_INVERTER') }}
    >
      <NotSavedNote outcome={outcome} />
      <PageSection title={translate('INVERTER.STATUS')}>
        <List.Item>
          <Item.Semantic
            title={translate('GENERAL.SOLAR_ENERGY.SMART_ENERGY')}
            description={name}
            interactionType="toggle"
            isSelected={isActive}
            state={isSaving ? 'waiting' : undefined}
            onPress={() => send({ isActive: !isActive })}
            testID="scenario-switch"
          />
          {phoneZoneRow({
            stored: scenario?.timezoneOffset,
            value: timezoneOffset,
            // Changes the offset only; `send` adds the present on/off state.
            onChange: (zone) => send({ timezoneOffset: zone }),
            isWaiting: isSaving,
          })}
          <Item.Info description={description} leadingIcon={{ iconMonochromeName: 'icon.cool.inspire-me' }} />
        </List.Item>
      </PageSection>
      <PageSection title={translate('GLOBALS.GENERAL.TEMPERATURE')}>
        <TemperatureCard runningScenario={scenario?.runningScenario} />
      </PageSection>
      <HeaterTips />
    </PageFrame>
  );
}

/** The inverter's current scenario for the active water heater. */
export function SmartEnergyScreen() {
  const appliance = useApplianceRecord();
  // The key mounts a new `ScenarioOf` for each appliance, so a body sent for one heater can't
  // appear as the state of another. Nothing is rendered while there's no record.
  return appliance && <ScenarioOf key={appliance.macAddress} appliance={appliance} />;
}
