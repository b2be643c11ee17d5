/*
 * Lets the user pick one of the offered values and sends it on saving. Three values work together:
 * the one the appliance reports, the one picked here and the one last sent. The page closes by
 * itself only when all three agree and no change is waiting or failed.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useWhen } from '@/app/core/useWhen';
import { FailureNote } from '../../components/FailureNote';
import { choiceOf } from '../components/toldOf';
import { useHeldSetting } from '../components/useHeldSetting';
import { isSettable, offeredValues } from '../model/heldSettings';
import type { ChoiceRow } from '../model/HeldRow';

interface ParameterPageProps {
  setting: Omit<ChoiceRow, 'chosenIn'>;
  /** Text keys. */
  subtitle: string;
  suggestion: string;
}

/** Sets a parameter of the active appliance. The page closes when the appliance reports the new value. */
export function ParameterPage({ setting, subtitle, suggestion }: ParameterPageProps) {
  const { value, state, choose, definition, disabledReason } = useHeldSetting(setting);
  const [picked, setPicked] = useState<string>();
  // Stays undefined until the first save, so a page that opens on a matching value doesn't close
  // at once.
  const [sent, setSent] = useState<string>();
  const closePage = useClosePage();
  const title = translate(setting.title);
  // A pick outranks the reported value: with '2' reported and '4' picked, '4' is shown even if
  // another report arrives.
  const shown = picked ?? value;

  // Another value that was picked meanwhile is still to be saved.
  const isTaken = sent !== undefined && sent === value && sent === shown && !state;
  useWhen(isTaken, () => closePage());

  // With nothing to change, the page closes without sending a command. After a failure the pick
  // still differs from the reported value, so pressing again sends it once more.
  function submit() {
    if (shown === undefined || shown === value) return closePage();
    choose(shown);
    setSent(shown);
  }

  const save = {
    label: translate('APPLIANCE_DASHBOARD.SAVE'),
    onPress: submit,
    isLoading: state === 'waiting',
    isDisabled: !!disabledReason,
    disabledReason,
  };
  // Without a settable definition there is an empty page and no save button. The failure note gets
  // a state only after a save on this page, so an earlier failure isn't shown.
  return (
    <PageFrame
      title={title}
      subtitle={translate(subtitle)}
      status={isSettable(definition) ? undefined : 'empty'}
      emptyState={{ illustrationName: 'NO_DATA', title: translate('APPLIANCE_SETTINGS.NOT_OFFERED') }}
      buttons={isSettable(definition) ? { buttonPrimary: save } : undefined}
    >
      <Box gap={16}>
        <FailureNote state={sent === undefined ? undefined : state} />
        <OneChoice
          choices={offeredValues(setting.values, definition).map(choiceOf)}
          value={shown}
          onChange={setPicked}
          accessibilityLabel={title}
        />
        <InfoBox.Standalone type="suggestion" description={translate(suggestion)} />
      </Box>
    </PageFrame>
  );
}
