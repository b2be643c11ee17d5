/*
 * Shows a microwave program that is either new or already running, with the same component for
 * both. The draft feeds the settings, the suggestion and the final request, which is only built
 * when a button is pressed. A new program passes the probe's question before it starts or is
 * scheduled, while a running one is started again directly. Around this, `WithProgram` holds the
 * page back until the program's definition is there.
 */
import { useStore } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { programsSlice } from '@/programs/state/programsSlice';
import { settingsOf } from '../../options/model/cookingSettings';
import { cooksWithProbe } from '../model/cookingDraft';
import { cookingSuggestion } from '../model/cookingSuggestion';
import type { CookingDetailParams } from '../model/routes';
import { startRequest } from '../start/cookingRequests';
import { useCookingStart } from '../start/useCookingStart';
import { getRestartObstacle } from '../state/cookingObstacles';
import { getMicrowavePrograms } from '../state/cookingPrograms';
import { CookingPage } from './CookingPage';
import { CookingSettings } from './CookingSettings';
import { RunningFigures } from './RunningFigures';
import { useCookingDraft } from './useCookingDraft';
import { useProbeQuestion } from './useProbeQuestion';
import { useProbeRow } from './useProbeRow';
import { WithProgram } from './WithProgram';

/** A suggestion from the last command, which is only valid for that program. */
function CookingSuggestion({ programName }: { programName: string }) {
  const macAddress = useMacAddress();
  // The last commands are kept by MAC address, so one sent to another appliance isn't used.
  const last = useAppSelector((state) => programsSlice.selectors.getLastCommandsSent(state)[macAddress]);
  // If the last command was for program A and the user selects B in the drawer, the list becomes
  // empty, and selecting A again brings it back.
  const parts = last?.programName === programName ? cookingSuggestion(last.ancillaryParameters) : [];
  return (
    <Box gap={20}>
      {parts.map(({ title, text }) => (
        <Box key={title} gap={4}>
          <SectionTitle variant="title_xs">{title}</SectionTitle>
          <Typography variant="body_md_regular">{text}</Typography>
        </Box>
      ))}
    </Box>
  );
}

function MicrowaveProgram(params: CookingDetailParams) {
  const { selectedProgram, editWhenCooking: isRunning, originScreen, favoriteId, hiddenFav } = params;
  // The store itself is used because the request needs the state at the time of the press, and
  // reading it this way doesn't render the page again on changes.
  const store = useStore<AppState>();
  const cooking = useCookingDraft(selectedProgram, { isRunning });
  const { draft, opened, bounds } = cooking;
  const probe = useProbeRow(cooking);
  const programList = useAppSelector(getMicrowavePrograms);
  // A restart has its own obstacle check and an empty list of questions. A new program uses the
  // defaults of `useCookingStart`.
  const { start, obstacle, isStarting } = useCookingStart(
    isRunning ? { getObstacle: getRestartObstacle, questions: [] } : {},
  );
  // A function and not a value, so both roads build the request from the latest state and draft.
  const finalCommand = () => startRequest(store.getState(), draft, originScreen);
  // The two ways on from this page. Scheduling hands over the finished request along with the
  // draft it was made from.
  const roads = {
    start: () => start(finalCommand()),
    schedule: () =>
      NavigationService.navigate('ScheduleProgram', { finalPayload: finalCommand(), lastProgram: draft, originScreen }),
  };
  // Only the new program uses `take`. A running one calls `roads.start` itself, so its `question`
  // is never opened.
  const { take, question } = useProbeQuestion({ cooking, probe, roads, isBlocked: probe.isMissing });

  // While running, the missing `onSchedule` turns the small button into a back button, and the
  // missing `programList` removes the choice of another program. The probe's row is only added if
  // the draft was opened with a probe, judged by `opened` so that the row stays when the probe is
  // switched off.
  return (
    <CookingPage
      cooking={cooking}
      favoriteId={favoriteId}
      hiddenFav={hiddenFav || isRunning}
      label={isRunning ? 'COOKING_DETAIL.START_OVER' : undefined}
      onStart={isRunning ? roads.start : take('start')}
      onSchedule={isRunning ? undefined : take('schedule')}
      obstacle={obstacle ?? (probe.isMissing ? translate('COOKING_DETAIL.PROBE_GONE') : undefined)}
      isStarting={isStarting}
    >
      {isRunning && <RunningFigures />}
      <CookingSettings
        cooking={cooking}
        settings={[...settingsOf(bounds), ...(probe.isOffered && cooksWithProbe(opened) ? (['PROBE'] as const) : [])]}
        rows={{
          ...(isRunning && { DURATION: { description: translate('COOKING_DETAIL.ALL_AGAIN') } }),
          PROBE: probe.row,
        }}
        programList={isRunning ? undefined : programList}
        idProbe={probe.idProbe}
      />
      <CookingSuggestion programName={draft.command.programName} />
      {question}
    </CookingPage>
  );
}

/** A microwave's program. Changing a running one restarts it. */
export function MWProgramDetails() {
  // `editWhenCooking` isn't passed to `WithProgram`, so a running program also has to be in the
  // catalogue here.
  const { params } = useKuvRoute<'MWProgramDetails'>();
  return (
    <WithProgram selectedProgram={params.selectedProgram} favoriteId={params.favoriteId}>
      <MicrowaveProgram {...params} />
    </WithProgram>
  );
}
