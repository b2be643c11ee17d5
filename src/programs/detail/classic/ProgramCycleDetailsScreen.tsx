/*
 * Opens the program that the route has picked and draws its details. `WithOpenProgram` provides
 * the open program, and `Detail` sorts the rows of its draft into cards, plain rows and further
 * options. Cards and plain rows share one `press` from `useValueDrawer`, whose drawer is drawn
 * with the page. The action bar at the foot works on the same open program.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { isDW, isNC } from '@/appliances/model/ApplianceType';
import { Brand } from '@/appliances/model/Brand';
import type { Cycle } from '../../engine/model/draft/ProgramDraft';
import { rowsOf } from '../../engine/model/draft/readDraft';
import { withHalfLoadSlot } from '../../engine/model/commands/withHalfLoadSlot';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { ActionBar } from '../components/ActionBar';
import { CycleResultInfo } from '../components/CycleResultInfo';
import { DetailFrame } from '../components/DetailFrame';
import { WithOpenProgram } from '../components/WithOpenProgram';
import { useOptions } from '../hooks/useOptions';
import { canSetBestIroningFunc, hasBestIronValueTD } from '../model/canSetBestIroningFunc';
import { resultFigures } from '../model/resultFigures';
import type { ProgramDetailParams } from '../model/routes';
import { DoseSuggestionRow } from '../options/DoseSuggestionRow';
import { MoreOptionsContainerView } from '../options/MoreOptionsContainerView';
import { OptionRows } from '../options/OptionRows';
import { useValueDrawer } from '../options/useValueDrawer';
import { ProgramGuide } from '../tutorial/ProgramGuide';
import { MainOptions } from './MainOptions';
import { useStarCycleChanges } from './useStarCycleChanges';

/**
 * These have a fixed place among the plain rows, so they are picked by key from the other groups.
 */
const AGAINST_CREASES = ['anticrease', 'permanentPressStatus', 'bestIroning'];

/**
 * All three have to agree: the value for this type, the brand and the program.
 */
const offersBestIroning = ({ type, appliance, program }: Cycle, value: string | null) =>
  hasBestIronValueTD(type, value) && appliance.brand !== Brand.tresk && canSetBestIroningFunc(program);

/**
 * Wraps `command` instead of calling it, so the slot is added to the command as it is when
 * somebody asks for it. The copy leaves `open` itself unchanged for the rest of the page.
 */
const asGuided = (open: OpenProgram): OpenProgram => ({
  ...open,
  command: () => withHalfLoadSlot(open.command(), open.machine.commands),
});

/**
 * A component of its own, as its hooks need `open`, which only exists inside the function given to
 * `WithOpenProgram`.
 */
function Detail({ open, params }: { open: OpenProgram; params: ProgramDetailParams }) {
  const { draft, cycle, figures } = open;
  // The options work on what `useStarCycleChanges` returns, while the figures, the rows and the
  // action bar use `open` directly.
  const options = useOptions(useStarCycleChanges(open, !!params.toastMessageStar), params);
  const { press, drawer } = useValueDrawer(options);
  // Figures that come with the route instead of the draft. Both go to the results, and the
  // duration also to the action bar.
  const told = { duration: params.rangedDurationTurbidimeter, temperature: params.rangedTemperatureTurbidimeter };

  // A dishwasher has few values, so its switches are its main options.
  const others = [...rowsOf(draft, 'options'), ...rowsOf(draft, 'more')];
  // A dishwasher gets the rows of "main", "options" and "more" as cards, in this order; other
  // types only those of "main".
  const cards = [...rowsOf(draft, 'main'), ...(isDW(cycle.type) ? others : [])];
  // "anticrease" and "permanentPressStatus" pass by their key alone, while "bestIroning" also
  // needs `offersBestIroning` to agree with its value.
  const toggles = others.filter(
    ({ key, value }) => AGAINST_CREASES.includes(key) && (key !== 'bestIroning' || offersBestIroning(cycle, value)),
  );

  // `placed` names the keys of all cards and all three against creases, so "bestIroning" is in it
  // even when it was left out of the toggles.
  return (
    <DetailFrame
      open={open}
      foot={<ActionBar open={params.fromDWGuidedWashing ? asGuided(open) : open} toldDuration={told.duration} />}
    >
      {!!params.toastMessageStar && <InfoBoxStandalone description={translate(params.toastMessageStar)} />}
      <CycleResultInfo
        figures={resultFigures({
          type: cycle.type,
          command: draft.command,
          figures,
          told,
          hideOptions: isNC(cycle.type),
        })}
      />
      <MainOptions options={options} rows={cards} onPress={press} />
      <OptionRows options={options} rows={[...rowsOf(draft, 'autodose'), ...toggles]} onPress={press} />
      <MoreOptionsContainerView options={options} placed={[...cards.map(({ key }) => key), ...AGAINST_CREASES]} />
      <DoseSuggestionRow command={draft.command} />
      <ProgramGuide cycle={cycle} programName={draft.command.programName} />
      {drawer}
    </DetailFrame>
  );
}

/** A program with its figures above a card for each main option. */
export function ProgramCycleDetailsScreen() {
  const { params } = useKuvRoute<'ProgramCycleDetails'>();
  return (
    <WithOpenProgram picked={params.selectedCommandValues} isOnlyWashing={params.isOnlyWashing}>
      {(open) => <Detail open={open} params={params} />}
    </WithOpenProgram>
  );
}
