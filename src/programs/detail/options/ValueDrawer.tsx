/*
 * Connects the choices of one option with a drawer that holds the pick until it's confirmed. The
 * offer is derived from the open draft on each render, and `confirm` compares the pick with its
 * current choice.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { translate } from '@/app/core/translate';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { Options } from '../hooks/useOptions';
import { optionChoices, type OptionChoice } from '../model/optionChoices';
import { OptionChooser } from './OptionChooser';

interface ValueDrawerProps {
  options: Options;
  row: ParameterView;
  isVisible: boolean;
  onClose: () => void;
}

/** Edits one option in the two older detail screens. The program changes only on confirmation. */
export function ValueDrawer({ options, row, isVisible, onClose }: ValueDrawerProps) {
  const { draft, cycle, canSwitchDryingOff } = options.open;
  const offer = optionChoices(draft, options.named(row), canSwitchDryingOff);

  function confirm(choice: OptionChoice) {
    // Confirming the current choice neither changes the draft nor opens the temperature modal.
    if (choice.id === offer.current?.id) return;
    const onConfirm = () => options.choose(choice);
    // A truthy answer means that the modal has taken over and holds `onConfirm`, so the choice
    // must not be applied here as well. Otherwise it's applied at once.
    const isAsked = choice.key === 'temp' && options.showTempModal({ onConfirm });
    if (!isAsked) onConfirm();
  }

  return (
    <OptionDrawer
      isVisible={isVisible}
      title={translate(row.label)}
      description={translate(row.description)}
      value={offer.current}
      onConfirm={confirm}
      onClose={onClose}
    >
      {(value, onChange) => (
        <OptionChooser key={row.key} offer={offer} value={value} onChange={onChange} cycle={cycle} isCompact />
      )}
    </OptionDrawer>
  );
}
