/*
 * Turns a zone's modes into the choices of a single selection, with a text and an icon that
 * depends on the appliance's design. It holds no state: the caller owns the selected value.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { translate } from '@/app/core/translate';
import type { ModeEntry } from '../model/zoneModes';
import { modeIconOf } from './model/modeIcons';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

interface Props {
  modes: readonly ModeEntry[];
  /**
   * A commandType; with undefined nothing is selected.
   */
  value: string | undefined;
  onChange: (mode: string) => void;
}

/** A zone's modes with a single selection. */
export function ModeContainer({ modes, value, onChange }: Props) {
  const { isUpright } = useRefrigeratorStatus();
  // A description whose translation equals its key has no text, so it's left out instead of
  // showing the key.
  const choices = modes.map(({ commandType, title, options: { description } }) => ({
    value: commandType,
    label: title,
    description: description && translate(description) !== description ? translate(description) : undefined,
    icon: modeIconOf(commandType, isUpright),
  }));
  return (
    <OneChoice
      choices={choices}
      value={value}
      onChange={onChange}
      accessibilityLabel={translate('REF.GENERAL.MODE_SELECTION')}
    />
  );
}
