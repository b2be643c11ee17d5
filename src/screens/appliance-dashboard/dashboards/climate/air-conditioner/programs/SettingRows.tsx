/*
 * Turns a program's selection into rows that open a setting and rows that toggle a mode. The
 * program's definitions, the unit and `only` decide which rows appear, while values and disabled
 * states come from the catalogue. Pressing a setting reports its name through `onOpen`, and
 * pressing a mode passes a new selection to `onChange`, after a question where one is due. Nothing
 * is stored here, so a change shows once the caller passes the new selection back.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { getAdditionalParameters, mainEntriesOf } from '../model/acParameterCatalogue';
import {
  additionalParameters,
  directionText,
  mainParameters,
  mapMainParameter,
  valueText,
} from '../model/acParameters';
import { AdditionalEditableParameters, MainEditableParameters } from '../model/acProgramEnums';
import { hasBlades, unitOf, type UnitRecord } from '../model/AcUnit';
import type { AcPrograms } from '../model/AcValues';
import { bladeParameter } from '../model/blades';
import { switchMode, type ProgramSelection } from '../model/programSelection';
import { useModeQuestion } from './useModeQuestion';

type Setting = MainEditableParameters | AdditionalEditableParameters;

export interface ProgramSettingsProps {
  /** For a group, its representative member. */
  appliance: UnitRecord & Pick<Appliance, 'macAddress'>;
  programName: string;
  programs: AcPrograms;
  selection: ProgramSelection;
  /**
   * Receives the whole next selection, not just the difference.
   */
  onChange: (selection: ProgramSelection) => void;
  /** Limits the settings, as for groups. */
  only?: readonly Setting[];
}

/**
 * `Object.keys` yields plain strings. This check restores the type and drops names that aren't
 * modes.
 */
const isMode = (name: string): name is AdditionalEditableParameters => name in AdditionalEditableParameters;

interface SettingRowsProps extends ProgramSettingsProps {
  /** Called when a setting with a value is pressed. Modes are switched in their rows. */
  onOpen: (name: MainEditableParameters) => void;
}

/** The settings of a program: first those with a value, then the modes. */
export function SettingRows(props: SettingRowsProps) {
  const { appliance, programName, programs, selection, onChange, only, onOpen } = props;
  const askFirst = useModeQuestion();

  const { parameters } = selection;
  const unit = unitOf(appliance);
  const context = { programName, programs, series: appliance.series };
  // Undefined if the program isn't among the commands, in which case no row that needs a
  // definition is offered.
  const definitions = programs?.[programName]?.parameters;
  const entries = mainEntriesOf[unit.kind](parameters, programName, programs);
  const modes = getAdditionalParameters(parameters, programName, programs, selection, unit.installationType);
  const fixedReason = translate('AC.PROGRAM_DETAIL.SET_BY_PROGRAM');

  // A missing `only` means no limit. Eco mode passes without a definition because it isn't a
  // parameter of the program, but `only` can still exclude it.
  const isOffered = (name: Setting, parameter: string) =>
    (only?.includes(name) ?? true) && (name === 'ECO_MODE' || !!definitions?.[parameter]);
  // The enum's order is the order of the rows. On a unit with blades, the fan direction is offered
  // if the parameter of blade 1 is defined, in place of the usual one.
  const settings = Object.values(MainEditableParameters).filter((name) =>
    isOffered(name, name === 'FAN_DIRECTION' && hasBlades(unit) ? bladeParameter(1) : mainParameters[name].parameter),
  );
  // Starts from `modes`, so a mode needs an entry from the catalogue as well as being offered.
  const switches = Object.keys(modes)
    .filter(isMode)
    .filter((name) => isOffered(name, additionalParameters[name].parameter));

  function settingRow(name: MainEditableParameters) {
    const entry = entries[name];
    // An offered setting may still lack an entry for this kind of unit, and then gets no row.
    if (!entry) return null;
    // Matters only for the label of `FAN_DIRECTION`. If no direction is selected and the program
    // defines `humanSensingStatus`, the row names the detection of people in place of a direction.
    const followsPeople = !entry.selected && !!definitions?.humanSensingStatus;
    const direction = followsPeople ? translate(mainParameters.HUMAN_DETECTION.title) : directionText(parameters, unit);
    return (
      <Item.Semantic
        key={name}
        interactionType="navigation"
        title={translate(mainParameters[name].title)}
        leadingIcon={{ iconMonochromeName: mapMainParameter(name, entry).Svg }}
        feedback={{ label: name === 'FAN_DIRECTION' ? direction : valueText(name, entry.val) }}
        isEnabledByChildren={!entry.disabled}
        disabledReason={fixedReason}
        onPress={() => onOpen(name)}
        testID={`setting-${name}`}
      />
    );
  }

  function modeRow(name: AdditionalEditableParameters) {
    const { title, description, icon } = additionalParameters[name];
    // Values are strings, so only '1' is on. A missing entry or '0' counts as off.
    const isOn = modes[name]?.val === '1';
    // Switching off runs this at once. Switching on goes through `askFirst`, which calls it
    // directly for modes without a warning and otherwise leaves it to the person's answer.
    const toggle = () => onChange(switchMode(selection, name, !isOn, context));
    return (
      <Item.Semantic
        key={name}
        interactionType="toggle"
        title={translate(title)}
        description={translate(description)}
        leadingIcon={{ iconMonochromeName: icon }}
        isSelected={isOn}
        isEnabledByChildren={!modes[name]?.disabled}
        disabledReason={fixedReason}
        onPress={isOn ? toggle : () => void askFirst(name, toggle)}
        testID={`mode-${name}`}
      />
    );
  }

  return (
    <>
      {settings.length > 0 && <List.Item>{settings.map(settingRow)}</List.Item>}
      {switches.length > 0 && (
        <PageSection title={translate('AC.PROGRAM_DETAIL.MODES')}>
          <List.Item>{switches.map(modeRow)}</List.Item>
        </PageSection>
      )}
    </>
  );
}
