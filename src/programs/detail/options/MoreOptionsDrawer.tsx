/*
 * Offers the options that the page doesn't place elsewhere as toggles in a drawer. Each press adds
 * a step to the drawer's value, and the toggles are drawn from a draft that results from replaying
 * these steps over the open one. The open draft itself changes only in `confirm`, which passes the
 * steps on in the order of the presses and then opens the explanations that still apply.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { translate } from '@/app/core/translate';
import { blockedOptions, changeDraft } from '../../engine/model/draft/changeDraft';
import type { Changes } from '../../engine/model/rules/UpdateCommandParametersManager';
import type { Options } from '../hooks/useOptions';
import { conflictText } from '../model/conflictText';
import { extraOptions, extraPress } from '../model/switchRows';

/**
 * One press: the option's key, the changes that `extraPress` gave for it, and whether its
 * explanation is due after confirming.
 */
interface Step {
  key: string;
  values: Changes;
  isExplained: boolean;
}

const NO_STEPS: readonly Step[] = [];

interface MoreOptionsDrawerProps {
  options: Options;
  /** The options that the page shows elsewhere. */
  placed: readonly string[];
  isVisible: boolean;
  onClose: () => void;
}

/** The program's rules apply while options are tried out, so switches may change each other before confirming. */
export function MoreOptionsDrawer({ options, placed, isVisible, onClose }: MoreOptionsDrawerProps) {
  const { machine, draft, change } = options.open;
  // Each step's changes are applied to the result of the step before, so a later press builds on
  // what the rules made of the earlier ones. Without steps this is the open draft itself.
  const after = (steps: readonly Step[]) =>
    steps.reduce((before, { values }) => changeDraft(machine, before, values), draft);

  function confirm(steps: readonly Step[]) {
    // An explanation is shown only for an option that is on after the last step. If the first
    // press switches an option on and the second one switches it off again, directly or through a
    // rule, its modal is left out.
    const stillOn = extraOptions(after(steps), placed).flatMap(({ row, isOn }) => (isOn ? [row.key] : []));
    for (const { values } of steps) change(values);
    for (const { key, isExplained } of steps) if (isExplained && stillOn.includes(key)) options.showOptionModal(key);
  }

  function switches(steps: readonly Step[] = NO_STEPS, onChange: (steps: readonly Step[]) => void) {
    const tried = after(steps);
    const blocked = blockedOptions(machine, tried);
    return (
      <ListItem>
        {extraOptions(tried, placed).map((extra) => {
          const { key, description, icon, typology } = extra.row;
          // Judged by the tried draft, so a press can block or free the other toggles before
          // anything is confirmed.
          const isBlocked = blocked.includes(key);
          return (
            <ItemSemantic
              key={`${key}=${extra.value}`}
              title={extra.title}
              description={translate(description)}
              leadingIcon={{ iconMonochromeName: icon }}
              interactionType="toggle"
              isSelected={extra.isOn}
              isEnabledByChildren={!isBlocked && typology !== 'fixed'}
              disabledReason={isBlocked ? conflictText(machine, tried, key) : options.disabledReason(extra.row)}
              onPress={() => onChange([...steps, { key, ...extraPress(tried, extra) }])}
              testID={`extra-${key}-${extra.value}`}
            />
          );
        })}
      </ListItem>
    );
  }

  return (
    <OptionDrawer
      isVisible={isVisible}
      title={translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_CYCLE_MORE_OPTIONS.TITLE')}
      value={NO_STEPS}
      onConfirm={confirm}
      onClose={onClose}
    >
      {switches}
    </OptionDrawer>
  );
}
