/*
 * Shows the open program's options cluster by cluster and decides what a press does: a row that
 * isSwitchRow accepts is toggled in place, while any other navigates to a page for its value.
 * WithOpenProgram supplies the open program, and both the rows and the options object are derived
 * from it, so the clusters show the same draft.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { rowsOf } from '../../engine/model/draft/readDraft';
import { PAGE_CLUSTERS } from '../../engine/model/options/optionRows';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { WithOpenProgram } from '../components/WithOpenProgram';
import { useOptions } from '../hooks/useOptions';
import { detailText } from '../model/detailText';
import { isSwitchRow } from '../model/switchRows';
import { DoseSuggestionRow } from '../options/DoseSuggestionRow';
import { OptionRows } from '../options/OptionRows';
import { ProgramDetails } from './ProgramDetails';

/**
 * Two keys, 'stainType' and 'stain', share one page. A key that isn't listed, such as 'temp',
 * falls back in openPage to the general options page.
 */
const ownPages = new Map([
  ['drying', Screen.ProgramCycleDetailsDrying],
  ['extraRinse', Screen.ProgramCycleDetailsExtraRinse],
  ['stainType', Screen.ProgramCycleDetailsStain],
  ['stain', Screen.ProgramCycleDetailsStain],
  ['eStrova', Screen.ProgramCycleDetailsEStrova],
]);

function openPage({ key, label }: ParameterView) {
  const route = ownPages.get(key) ?? Screen.ProgramCycleDetailsBasicParametersOptions;
  // The key travels rather than the row itself: ProgramOptionScreen looks the row up again in the
  // current draft by paramsKey.
  NavigationService.navigate(route, { headerTitle: translate(label), paramsKey: key });
}

/**
 * The main cluster stands without a heading. Any other takes its heading from its name in
 * capitals, so 'autodose' would read the text SECTION_AUTODOSE.
 */
function Detail({ open }: { open: OpenProgram }) {
  const options = useOptions(open);
  return (
    <ProgramDetails open={open}>
      {PAGE_CLUSTERS.map((cluster) => (
        <OptionRows
          key={cluster}
          title={cluster === 'main' ? undefined : detailText(`SECTION_${cluster.toUpperCase()}`)}
          rows={rowsOf(open.draft, cluster)}
          options={options}
          onPress={(row) => (isSwitchRow(row) ? options.toggle(row) : openPage(row))}
        />
      ))}
      <DoseSuggestionRow command={open.draft.command} />
    </ProgramDetails>
  );
}

/** The selected program as rows, each of which is a switch or leads to a page with its values. */
export function NewProgramCycleDetailsScreen() {
  const { isOnlyWashing } = useKuvRoute<'NewProgramCycleDetails'>().params;
  return <WithOpenProgram isOnlyWashing={isOnlyWashing}>{(open) => <Detail open={open} />}</WithOpenProgram>;
}
