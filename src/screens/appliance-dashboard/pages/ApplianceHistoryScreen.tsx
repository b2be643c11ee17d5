/*
 * Shows what the active appliance is doing now, its last activity and the programs that were sent
 * to it, and lets a program be started again. Opening the page requests the activity and the
 * commands, and the page draws whatever the store holds of them. A tap on a program leads to the
 * type's own program page if there is one, and otherwise to `StartAgain`. The loading of that page
 * entry governs the status of the whole page, while missing history only affects its own section.
 */
import { useEffect, useState } from 'react';
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { momentText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useToday } from '@/app/core/useToday';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { getActiveApplianceLastCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programPages } from '@/programs/model/programPages';
import { StartAgain } from '../components/StartAgain';
import { commandTitle } from '../model/commandTitle';
import { commandFacts } from '../model/programFacts';

const { actions, selectors } = appliancesSlice;

/** What an appliance does that was switched on by itself or its remote control, so that no program is known. */
function usePresentWork({ applianceTypeName, connectionStatus, lastActivity, macAddress }: Partial<Appliance> = {}) {
  // An appliance may not be there yet, so the empty address stands in and the hook can still run.
  const phase = useAppSelector((state) => selectors.getStatusOf(state, macAddress ?? ''));
  // The last reported `onOffStatus` can outlive the connection, so it counts only while the
  // appliance is connected.
  const isOn = useParameter('onOffStatus') === '1' && connectionStatus?.category === 'CONNECTED';
  const isAtWork = isOn && phase !== 'READY';
  // An activity with a program and no end is already shown as still running by `LastActivity`.
  // Without this check the same work would appear twice. Once that activity has ended, an
  // appliance that is on and not `READY` gets its phase title here.
  const isListed = !!lastActivity?.programName && !lastActivity.activityEnded;
  return isAtWork && !isListed ? getAppliancePhase(phase, undefined, applianceTypeName).title : undefined;
}

function LastActivity({ appliance: { lastActivity } }: { appliance: Appliance }) {
  const today = useToday();
  // An activity without a program name has no title to show. The screen's `isEmpty` uses the same
  // condition, so the section and the empty state don't appear together.
  if (!lastActivity?.programName) return null;
  const { activityStarted, activityEnded } = lastActivity;
  return (
    <PageSection title={translate('APPLIANCE_DASHBOARD.LAST_ACTIVITY')}>
      <List.Item>
        <Item.Info
          title={commandTitle(lastActivity as Partial<CommandPayload>)}
          description={translate('APPLIANCE_DASHBOARD.STARTED_AT', { time: momentText(activityStarted, today) })}
          feedback={{
            label: activityEnded
              ? translate('APPLIANCE_DASHBOARD.ENDED_AT', { time: momentText(activityEnded, today) })
              : translate('APPLIANCE_DASHBOARD.STILL_RUNNING'),
          }}
        />
      </List.Item>
    </PageSection>
  );
}

/** What an appliance did last, and the programs that it was told to run. */
export function ApplianceHistoryScreen() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const appliance = useAppSelector(selectors.getActiveAppliance);
  // Undefined means that no list has been stored, while an empty list is an answer. `missing`
  // relies on that difference.
  const commands = useAppSelector(getActiveApplianceLastCommands) as CommandHistory[] | undefined;
  const isLoading = useLoader('lastCommands');
  const presentWork = usePresentWork(appliance);
  const unit = useTemperatureUnit();
  // The command that `StartAgain` is open for; undefined closes it.
  const [again, setAgain] = useState<Partial<CommandPayload>>();
  const { macAddress, applianceTypeName, unitName } = appliance ?? {};

  // Serves the effect below and the retry button alike. Both requests need the address, so nothing
  // is sent before an appliance is known.
  const load = () => {
    if (!macAddress) return;
    dispatch(actions.retrieveLastActivity(macAddress));
    dispatch(actions.retrieveLastCommands({ macAddress, applianceTypeName, unitName }));
  };
  // oxlint-disable-next-line react-hooks/exhaustive-deps
  useEffect(load, [macAddress, applianceTypeName, unitName]);

  const ownPage = useLazyEntry(programPages, applianceTypeName);
  // `ownPage.value` is a function that opens the type's own page with the command's settings.
  // Types without an entry keep the command in `again`, which opens the shared dialog.
  const open = (command: Partial<CommandPayload>) => (ownPage.value ? ownPage.value({ command }) : setAgain(command));

  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render.
  if (!appliance) return null;
  // An air conditioner's stop names the program too.
  const started =
    commands?.filter(({ command }) => command?.programName && command.commandName !== 'stopProgram') ?? [];
  // Looks at the filtered list: a history with nothing but stops counts as empty unless a last
  // activity has a program.
  const isEmpty = started.length === 0 && !appliance.lastActivity?.programName;
  // A stored list means that there is truly nothing to show, even while it is being fetched again.
  // Without a list, a running request gives `loading` and anything else `failed`, which offers the
  // retry.
  const missing = commands ? 'empty' : isLoading ? 'loading' : 'failed';
  // The cards are keyed by transaction, or by the time of acceptance if a command has none. The
  // same program can be sent repeatedly, so its name wouldn't be unique.
  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.HISTORY')}
      subtitle={getApplianceLabel(appliance)}
      status={ownPage.status === 'loading' || ownPage.status === 'failed' ? ownPage.status : undefined}
      onRetry={ownPage.status === 'failed' ? ownPage.retry : undefined}
    >
      {presentWork && (
        <PageSection title={translate('APPLIANCE_DASHBOARD.NOW')}>
          <List.Item>
            <Item.Info title={translate(presentWork)} />
          </List.Item>
        </PageSection>
      )}
      <LastActivity appliance={appliance} />
      {isEmpty && (
        <PageStatus
          status={missing}
          onRetry={load}
          emptyState={{
            illustrationName: 'NO_SCHEDULES',
            title: translate('APPLIANCE_DASHBOARD.NO_HISTORY_TITLE'),
            description: translate('APPLIANCE_DASHBOARD.NO_HISTORY_DESCRIPTION'),
          }}
        />
      )}
      {started.length > 0 && (
        <PageSection title={translate('APPLIANCE_DASHBOARD.SENT')}>
          {started.map(({ command = {}, timestampAccepted }) => (
            <ProgramCard
              key={command.transactionId ?? timestampAccepted}
              title={commandTitle(command)}
              description={momentText(command.timestamp ?? timestampAccepted, today)}
              facts={commandFacts(command.parameters ?? {}, unit)}
              onPress={() => open(command)}
            />
          ))}
        </PageSection>
      )}
      <StartAgain command={again} onClose={() => setAgain(undefined)} />
    </PageFrame>
  );
}
