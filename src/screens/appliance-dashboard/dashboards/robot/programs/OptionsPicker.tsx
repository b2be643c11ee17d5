/*
 * Draws the inputs for cleaning options without storing anything itself. The program's parameters
 * decide what is offered, `options` says what is selected, and a change hands a complete new
 * options object to `onChange`, so the caller must pass it back in for the change to show. The
 * power mode goes to the tiles, the two on/off options to toggles.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { offerOf } from '@/appliances/model/offers';
import { ChargeAndGo, CornerRobot } from '@/generated/icons/robot';
import type { CleaningOptions } from '../model/cleaningOptions';
import { PowerModeTiles } from './PowerModeTiles';

interface OptionsPickerProps {
  /** Determines which options are available. */
  program: CommandDefinition | undefined;
  options: CleaningOptions;
  onChange: (options: CleaningOptions) => void;
  /** The robot's own settings, with the state of changes that it hasn't confirmed yet. */
  held?: Record<keyof CleaningOptions, { state?: SettingState }>;
  /** The reason why nothing can be changed now. */
  disabledReason?: string;
}

/**
 * `name` is a key both of the options and of the program's parameters. Every title also needs a
 * text with the suffix `_DESCRIPTION`.
 */
const switches = [
  { name: 'edgeStatus', title: 'RVC.MODE.EDGE_STATUS', icon: CornerRobot },
  { name: 'fullAndGo', title: 'RVC.MODE.FULL_AND_GO', icon: ChargeAndGo },
] as const;

/** The inputs for the cleaning options. */
export function OptionsPicker({ program, options, onChange, held, disabledReason }: OptionsPickerProps) {
  // Without a program both toggles are invisible and no power mode is available. A parameter with
  // the typology 'fixed' keeps its toggle visible but not enabled, with the reason that the
  // program sets it, unless `disabledReason` gives another one.
  const definitions = program?.parameters ?? {};
  return (
    <>
      <PowerModeTiles
        value={options.powerMode}
        available={disabledReason ? [] : offerOf(definitions.powerMode).map(String)}
        disabledReason={disabledReason}
        state={held?.powerMode.state}
        onChange={(powerMode) => onChange({ ...options, powerMode })}
      />
      <List.Item>
        {switches.map(({ name, title, icon }) => (
          <Item.Semantic
            key={name}
            isVisible={!!definitions[name]}
            title={translate(title)}
            description={translate(`${title}_DESCRIPTION`)}
            leadingIcon={{ iconMonochromeName: icon }}
            interactionType="toggle"
            isSelected={options[name]}
            state={held?.[name].state}
            isEnabledByChildren={!disabledReason && definitions[name]?.typology !== 'fixed'}
            disabledReason={disabledReason ?? translate('SCHEDULES.SET_BY_PROGRAM')}
            onPress={() => onChange({ ...options, [name]: !options[name] })}
            testID={name}
          />
        ))}
      </List.Item>
    </>
  );
}
