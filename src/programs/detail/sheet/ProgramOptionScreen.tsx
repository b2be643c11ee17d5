/*
 * Finds the row named by the route in the open draft and lets the user try its choices before one
 * counts. A tried choice lives only in OptionPage's state; the draft changes when confirm passes
 * it to options.choose, so leaving the page any other way drops it. Without a program or a row,
 * only an empty frame with the title is shown.
 */
import { useEffect, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { OFF, ON } from '../../engine/model/values';
import { useProgramDraft, type OpenProgram } from '../../engine/useProgramDraft';
import { useOptions } from '../hooks/useOptions';
import { getDryingPageDescription } from '../model/itemLabels';
import { optionChoices, type OptionChoice } from '../model/optionChoices';
import { OptionChooser } from '../options/OptionChooser';
import { useTankAlert } from './useTankAlert';

function OptionPage({ open, row, title }: { open: OpenProgram; row: ParameterView; title: string }) {
  const options = useOptions(open);
  // Undefined until something is tried, so that until then the page follows the draft's current
  // choice.
  const [tried, setTried] = useState<OptionChoice>();
  useTankAlert(row.key, title);
  const offer = optionChoices(open.draft, options.named(row), open.canSwitchDryingOff);
  const value = tried ?? offer.current;

  // Pressing the shown choice again does nothing. For the temperature the option modal comes only
  // with the first choice tried, as 'tried' is set from then on.
  function tryOut(choice: OptionChoice) {
    if (choice.id === value?.id) return;
    if (!tried && row.key === 'temp') options.showOptionModal(row.key);
    setTried(choice);
  }

  function confirm() {
    NavigationService.goBack();
    // Somebody who tries another value and then returns to the draft's current one has a 'tried'
    // with the current id, so the page closes without a change.
    if (tried && tried.id !== offer.current?.id) options.choose(tried);
  }

  // Where no off choice is offered, offer.off?.id is undefined, so a value with an id counts as
  // on.
  const isOff = value?.id === offer.off?.id;
  const dries = isOff ? OFF : ON;
  return (
    <PageFrame
      title={title}
      subtitle={row.key === 'drying' ? getDryingPageDescription(!!offer.off, dries) : translate(row.description)}
      buttons={{
        buttonPrimary: { label: translate('GLOBALS.GENERAL.CONFIRM'), onPress: confirm, testID: 'confirm-option' },
      }}
    >
      <OptionChooser offer={offer} value={value} onChange={tryOut} cycle={open.cycle} />
    </PageFrame>
  );
}

/** The page of any option of the open program: a plain value, drying, rinses, refreshing or a stain. */
export function ProgramOptionScreen() {
  const { headerTitle, paramsKey } = useKuvRoute<'ProgramCycleDetailsBasicParametersOptions'>().params;
  const open = useProgramDraft();
  const row = open?.draft.command.parametersUIScreen[paramsKey];
  // Fixed at the first render: if the row is missing then, the page goes back by itself. A row
  // that vanishes later leaves just the empty frame and causes no second step back.
  const [hadSubject] = useState(!!row);
  useEffect(() => {
    if (!hadSubject) NavigationService.goBack();
  }, [hadSubject]);
  return open && row ? <OptionPage open={open} row={row} title={headerTitle} /> : <PageFrame title={headerTitle} />;
}
