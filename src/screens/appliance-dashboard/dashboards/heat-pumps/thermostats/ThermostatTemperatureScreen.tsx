/*
 * Shows and sets the target temperature of a room or a whole zone. Without a schedule in force,
 * releasing the slider sends the value at once. With one, the value is held in `manual` until the
 * user confirms it, and the schedule is suspended before the value is sent. A suspended schedule
 * can be restored with the same button. The weather curve is added below when the zone follows the
 * outdoor temperature.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { demoSlice } from '@/appliances/state/demoSlice';
import { FailureNote } from '../../../components/FailureNote';
import { setAwParameters } from '../setAwParameters';
import { CurvePanel } from './CurvePanel';
import { OtherRoomsQuestion } from './OtherRoomsQuestion';
import { PlaceNotice } from './PlaceNotice';
import { TemperatureSlider } from './TemperatureSlider';
import { usePlace, useRoomMode } from './usePlace';
import { useRoomSchedule } from './useRoomSchedule';
import { useZonePage } from './useZonePage';

/** Sets the temperature of a room or a zone: manually, by schedule, or by the weather. */
export function ThermostatTemperatureScreen() {
  const { id, idZone } = useKuvRoute<'ThermostatTempSelection'>().params;
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { place, zone, room, title } = usePlace(idZone, id);
  const page = useZonePage(!!zone);
  const mode = useRoomMode();
  const measured = useParameter(`temp${place}`);
  // `as const` keeps the template's literal type, which a plain `string` would lose. A `place` of
  // 'TempCon3' would give `tempSelTempCon3`, the name that `ThermostatCard` reads for room 3.
  const name = `tempSel${place}` as const;
  const wanted = useSetting(name);
  // A setting of the zone, even on a room's page. '1' is the value that `zoneRows` lists as
  // CONFIG_CURVE.
  const followsWeather = useParameter(`climaticControlZ${Number(idZone)}`) === '1';
  const plan = useRoomSchedule(idZone, room);
  /** A temperature that would override the schedule, and still needs a confirmation. */
  const [manual, setManual] = useState<string>();
  // Asks before restoring a schedule that would also come back for other rooms.
  const [isAsking, setIsAsking] = useState(false);
  const dropManual = () => setManual(undefined);
  // With a temperature pending, going back discards it instead of leaving the page, just as
  // `onBack` does in the page's header.
  useStepBack(!!manual, dropManual);

  const send = (value: string) => dispatch(setAwParameters({ [name]: value }, undefined, macAddress));
  // The value is sent from the callback of `suspend`, not before it. If 21 is confirmed and the
  // slider is moved to 22 before the callback runs, 21 is sent and 22 stays pending with its own
  // button.
  const keepManual = (value: string) =>
    plan.suspend(() => {
      send(value);
      // Keeps a temperature that was chosen meanwhile.
      setManual((latest) => (latest === value ? undefined : latest));
    });
  // The list of schedules belongs to a room, so it needs an `id`. The demo shows its message
  // instead of opening it.
  const openSchedules = () =>
    isDemo || !id
      ? void dispatch(demoSlice.actions.setShowToast(true))
      : NavigationService.navigate(Screen.ThermostatSchedule, { id });

  // A pending temperature takes precedence over the offer to restore. With neither, the value is
  // falsy and the page has no button. The plain label covers a schedule that has gone since the
  // temperature was chosen.
  const button = manual
    ? {
        label: plan.schedule
          ? translate('ATW.THERMOSTAT_TEMP_SEL.KEEP_MANUAL', { temp: temperatureText(manual) })
          : translate('GLOBALS.GENERAL.CONFIRM'),
        onPress: () => keepManual(manual),
      }
    : plan.suspended && {
        label: translate('ATW.THERMOSTAT_TEMP_SEL.BACK_TO_SCHEDULE', { name: plan.suspended.name }),
        // Restores at once if no other room is affected.
        onPress: () => (plan.alsoRestored.length > 0 ? setIsAsking(true) : plan.restore()),
      };
  return (
    <PageFrame
      title={title}
      isLeftClose={!!manual}
      onBack={manual ? dropManual : undefined}
      action={
        manual
          ? undefined
          : {
              iconMonochromeName: 'icon.cross.more',
              accessibilityLabel: translate('ATW.THERMOSTAT_DETAILS.TITLE'),
              onPress: () => NavigationService.navigate(Screen.ThermostatDetails, { idZone, id }),
            }
      }
      {...page}
      status={page.status ?? (plan.isLoading ? 'loading' : undefined)}
      buttons={button && { buttonPrimary: { ...button, isLoading: plan.isSaving, testID: 'schedule-or-manual' } }}
    >
      <PlaceNotice thermostat={id} />
      <FailureNote state={wanted.state} />
      <NotSavedNote outcome={plan.outcome} />
      <TemperatureSlider
        name={name}
        mode={mode}
        value={manual ?? wanted.value}
        caption={measured && translate('ATW.THERMOSTAT_TEMP_SEL.MEASURED', { temp: temperatureText(measured) })}
        onRelease={plan.schedule ? setManual : send}
      />
      {id && (
        <List.Item>
          <Item.Semantic
            interactionType="navigation"
            title={plan.schedule?.name ?? translate('ATW.THERMOSTAT_SCHEDULING.TITLE')}
            description={plan.state}
            leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
            onPress={openSchedules}
            testID="schedule"
          />
        </List.Item>
      )}
      {followsWeather && <CurvePanel idZone={idZone} mode={mode} />}
      <OtherRoomsQuestion
        isVisible={isAsking}
        name={plan.suspended?.name}
        rooms={plan.alsoRestored}
        onAnswer={(isConfirmed) => {
          // Declining only closes the question, so the schedule stays suspended.
          setIsAsking(false);
          if (isConfirmed) plan.restore();
        }}
      />
    </PageFrame>
  );
}
