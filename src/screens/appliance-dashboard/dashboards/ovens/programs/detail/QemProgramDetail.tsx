/*
 * Holds the oven's two pages for a program: one sets up a new program and starts or schedules it,
 * the other changes the program that is running. Both edit a draft from `useCookingDraft`, show it
 * in `CookingPage` and send it through `useCookingStart`, but they differ in their obstacles,
 * requests and rows. The route's `editWhenCooking` decides between them.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { settingsOf } from '../../options/model/cookingSettings';
import { isTooHot } from '../model/cookingDraft';
import { isAtOvenOnly } from '../model/programFamilies';
import type { CookingDetailParams } from '../model/routes';
import { changeRequest, startRequest } from '../start/cookingRequests';
import { useCookingStart } from '../start/useCookingStart';
import { getChangeObstacle } from '../state/cookingObstacles';
import { getOvenPrograms } from '../state/cookingPrograms';
import { useProgramTitle } from '../useProgramTitle';
import { CookingPage } from './CookingPage';
import { CookingSettings } from './CookingSettings';
import { RunningFigures } from './RunningFigures';
import { useCookingDraft } from './useCookingDraft';
import { useProbeQuestion } from './useProbeQuestion';
import { useProbeRow } from './useProbeRow';
import { WithProgram } from './WithProgram';

/**
 * Shared by both pages, as the probe's limit on the temperature applies before the start and
 * during cooking.
 */
const TOO_HOT = 'COOKING_DETAIL.LOWER_TEMPERATURE';

function NewProgram({ selectedProgram, originScreen, wowFeature, favoriteId, hiddenFav }: CookingDetailParams) {
  const store = useStore<AppState>();
  // Lets the duration follow the probe's target until the user chooses one.
  const cooking = useCookingDraft(selectedProgram, { isTimedForRoast: true });
  const { draft, bounds, withProbe } = cooking;
  // Falls back to an empty object so that the checks and the title below can work without a
  // definition.
  const { program = {} } = bounds;
  const programList = useAppSelector(getOvenPrograms);
  const probe = useProbeRow(cooking);
  const titleOf = useProgramTitle();
  const { start, obstacle, isStarting } = useCookingStart({ navigateWithPop: true });

  // The first text that applies wins, so the order is the priority. With a missing probe and too
  // high a temperature, the user reads about the probe first, and about the temperature once the
  // probe is back or switched off.
  const problem = [
    isAtOvenOnly(program) && 'COOKING_START.AT_THE_OVEN',
    probe.isMissing && 'COOKING_DETAIL.PROBE_GONE',
    isTooHot(draft, bounds) && TOO_HOT,
  ].find((key) => key !== false);

  // Passes the draft and not a finished request, so the request isn't built here. `hasProbe` and
  // `disableProbe` are always opposites.
  const schedule = () =>
    NavigationService.navigate('ScheduleProgram', {
      lastProgram: draft,
      prTitle: titleOf({ ...program, programName: draft.command.programName }),
      hasProbe: withProbe,
      disableProbe: !withProbe,
      originScreen,
      wowFeature,
    });

  const roads = { start: () => start(startRequest(store.getState(), draft, originScreen)), schedule };
  // A problem can still arise while the question is open, such as a probe that disconnects.
  // Confirming then only closes the question, and the page shows the reason.
  const { take, question } = useProbeQuestion({ cooking, probe, roads, isBlocked: !!problem });

  return (
    <CookingPage
      cooking={cooking}
      favoriteId={favoriteId}
      hiddenFav={hiddenFav}
      onStart={take('start')}
      onSchedule={take('schedule')}
      obstacle={obstacle ?? (problem && translate(problem))}
      isStarting={isStarting}
    >
      <CookingSettings
        cooking={cooking}
        settings={[...settingsOf(bounds), ...(probe.isOffered ? (['PROBE'] as const) : [])]}
        rows={{ PROBE: probe.row }}
        programList={programList}
        idProbe={probe.idProbe}
      />
      {question}
    </CookingPage>
  );
}

function RunningProgram({ selectedProgram, isTimeFixed }: CookingDetailParams) {
  const store = useStore<AppState>();
  const cooking = useCookingDraft(selectedProgram, { isRunning: true });
  // `opened` stands for what the oven is doing, and `draft` for what the user wants. The hook
  // updates `opened` when the oven reports another temperature or power.
  const { draft, opened, bounds, isGeneric } = cooking;
  const { start, obstacle, isStarting } = useCookingStart({ getObstacle: getChangeObstacle });

  // Such as a step that defrosts with the fan alone.
  const staysCold = opened.command.parameters.tempSel === '0';
  // Sends the draft along with the opened parameters, so that the request can be built from both.
  const sendChange = () => start(changeRequest(store.getState(), draft, opened.command.parameters, isGeneric));

  // Preheating is left out, and so is the temperature if the program was opened at '0'. When the
  // time is fixed, the explicit undefined clears the description that `CookingSettings` may have
  // set for the probe.
  return (
    <CookingPage
      cooking={cooking}
      hiddenFav
      label="COOKING_DETAIL.APPLY"
      onStart={sendChange}
      obstacle={obstacle ?? (isTooHot(draft, bounds) ? translate(TOO_HOT) : undefined)}
      isStarting={isStarting}
    >
      <RunningFigures />
      <CookingSettings
        cooking={cooking}
        settings={settingsOf(bounds).filter(
          (setting) => setting !== 'PREHEAT' && !(staysCold && setting === 'TEMPERATURE'),
        )}
        rows={{
          DURATION: isTimeFixed
            ? { disabled: true, disabledReason: translate('COOKING_DETAIL.TIME_OF_STEPS'), description: undefined }
            : { description: translate('COOKING_DETAIL.FROM_NOW') },
        }}
      />
    </CookingPage>
  );
}

/** An oven's program: can be set, started or scheduled, or changed while it's running. */
export function QemProgramDetail() {
  // Two components and not one with branches, since they call different hooks. `WithProgram` gets
  // the whole route, including `editWhenCooking`, so a running program can open with general
  // limits.
  const { params } = useKuvRoute<'QemProgramDetail'>();
  const Page = params.editWhenCooking ? RunningProgram : NewProgram;
  return (
    <WithProgram {...params}>
      <Page {...params} />
    </WithProgram>
  );
}
