/*
 * Lays out a program's draft with its main options first, as a grid or as plain rows, and below
 * them the further options, switches, dosing and guide. mainRowsOf settles the order and cellText
 * the wording, which the frame receives as well. Presses on rows and cards go to useValueDrawer,
 * whose drawer is rendered at the end of the frame. The rows, the summary and the options object
 * derive from the one open program, so a change to its draft reaches them together.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { isPlovendar } from '@/appliances/model/laundryTraits';
import { rowsOf, rowText } from '../../engine/model/draft/readDraft';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { treskValueLabel } from '../../engine/model/tresk/treskValueLabel';
import { firstGiven, isOn } from '../../engine/model/values';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { ActionBar } from '../components/ActionBar';
import { CycleResultInfo } from '../components/CycleResultInfo';
import { DetailFrame } from '../components/DetailFrame';
import { WithOpenProgram } from '../components/WithOpenProgram';
import { useOptions } from '../hooks/useOptions';
import { isStainKey } from '../model/optionChoices';
import { plovendarMainOptions } from '../model/plovendarMainOptions';
import { isEStrovaProgram } from '../model/programKinds';
import { resultFigures } from '../model/resultFigures';
import type { ProgramDetailParams } from '../model/routes';
import { DoseSuggestionRow } from '../options/DoseSuggestionRow';
import { MoreOptionsContainerView } from '../options/MoreOptionsContainerView';
import { OptionCard, OptionGrid } from '../options/OptionCard';
import { OptionRows } from '../options/OptionRows';
import { useValueDrawer } from '../options/useValueDrawer';
import { ProgramGuide } from '../tutorial/ProgramGuide';
import { TRESK_SWITCHES, TreskSwitches } from './TreskSwitches';

/** So many options stand in rows, as they don't fill a grid. */
const FEW = 2;

/** What is done to the laundry besides washing has a card; the other main options have a cell. */
const isAction = ({ key }: ParameterView) => key === 'drying' || key === 'steamLevel' || key === 'eStrova';

/** The plovendar series has its own order; options that it doesn't list come last. */
function mainRowsOf({ draft, cycle: { type, appliance } }: OpenProgram) {
  const rows = rowsOf(draft, 'main');
  // Other series keep the order in which rowsOf returns the options.
  if (!isPlovendar(appliance.series)) return rows;
  const washingType = firstGiven(draft.command.ancillaryParameters.programType);
  const isTextureMode = rows.some(({ key }) => key === 'texture');
  const order: readonly string[] = plovendarMainOptions(washingType, type, appliance.series, isTextureMode);
  // indexOf gives -1 for an unlisted key, which becomes 0 and so falls through to the place after
  // the last. With five listed options, the first has place 1, the fifth 5 and an unlisted one 6.
  // The different stain keys share the place of 'stain'.
  const placeOf = ({ key }: ParameterView) => order.indexOf(isStainKey(key) ? 'stain' : key) + 1 || order.length + 1;
  // Sorting is stable, so unlisted options, which share one place, keep their order among
  // themselves. It works in place on the array that rowsOf returned.
  return rows.sort((one, other) => placeOf(one) - placeOf(other));
}

/**
 * Chooses between the wording of the panel and the ordinary text of the row. The panel's wording
 * depends on more than the row, so treskValueLabel gets the cycle, all parameters, whether drying
 * is on and the kind of program.
 */
function cellText({ cycle, draft: { command } }: OpenProgram, row: ParameterView) {
  const { parameters, programName, parametersUIScreen } = command;
  const shown = {
    ...cycle,
    parameters,
    dryOn: isOn(parametersUIScreen.drying?.value),
    isEStrovaPro: isEStrovaProgram(programName),
  };
  // Temperature and spin speed take the panel's wording only while they are on; switched off, they
  // show the row's ordinary text. The heat level takes the panel's wording in either case.
  const isPanelNumber = (row.key === 'temp' || row.key === 'spinSpeed') && isOn(row.value);
  return isPanelNumber || row.key === 'tempLevel' ? treskValueLabel(shown, row.key) : rowText(row);
}

function Detail({ open, params }: { open: OpenProgram; params: ProgramDetailParams }) {
  const { draft, cycle, figures } = open;
  // The route's params go along here, while on the sheet's screens useOptions gets the open
  // program alone.
  const options = useOptions(open, params);
  const { press, drawer } = useValueDrawer(options);
  const main = mainRowsOf(open);
  // One function serves the cards, the main rows and the frame, so that a value reads the same in
  // each. The dosing rows aren't given it and keep their own text.
  const textOf = (row: ParameterView) => cellText(open, row);
  // Without temperature and steam, which have their own cell and card.
  const summary = resultFigures({ type: cycle.type, command: draft.command, figures }).filter(
    ({ icon }) => icon !== 'vokra317-temp-on' && icon !== 'vokra317-steam-on',
  );

  // Two main options still stand in rows; from three on there is a grid of cells, followed by one
  // of action cards. A group without rows is left out, as rows[0] is then undefined.
  // MoreOptionsContainerView is told the keys in TRESK_SWITCHES because TreskSwitches takes care
  // of those.
  return (
    <DetailFrame open={open} textOf={textOf} foot={<ActionBar open={open} />}>
      <CycleResultInfo figures={summary} />
      {main.length > FEW ? (
        <Box gap={8}>
          {[main.filter((row) => !isAction(row)), main.filter(isAction)].map(
            (rows) =>
              rows[0] && (
                <OptionGrid key={rows[0].key}>
                  {rows.map((row) => (
                    <OptionCard
                      key={row.key}
                      options={options}
                      row={row}
                      onPress={press}
                      value={textOf(row)}
                      isAddition={isAction(row)}
                      isCell={!isAction(row)}
                    />
                  ))}
                </OptionGrid>
              ),
          )}
        </Box>
      ) : (
        <OptionRows options={options} rows={main} onPress={press} textOf={textOf} />
      )}
      <MoreOptionsContainerView options={options} placed={TRESK_SWITCHES} />
      <TreskSwitches options={options} />
      <OptionRows options={options} rows={rowsOf(draft, 'autodose')} onPress={press} />
      <DoseSuggestionRow command={draft.command} />
      <ProgramGuide cycle={cycle} programName={draft.command.programName} />
      {drawer}
    </DetailFrame>
  );
}

/** A program as Tresk's appliances of the platform VQP show it on their own panel. */
export function ProgramDetailTreskScreen() {
  // The params are used twice: the picked command and the washing-only flag open the program, and
  // the whole object goes on to the options.
  const { params } = useKuvRoute<'ProgramDetailTresk'>();
  return (
    <WithOpenProgram picked={params.selectedCommandValues} isOnlyWashing={params.isOnlyWashing}>
      {(open) => <Detail open={open} params={params} />}
    </WithOpenProgram>
  );
}
