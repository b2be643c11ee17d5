import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { InDemo } from '@/appliances/model/InDemo';
import type { ParameterName } from '@/appliances/model/ParameterName';

/** Text keys. */
interface Told {
  title: string;
  description?: string;
}

/** Leads to a page. */
export interface LinkRow extends Told {
  kind: 'link';
  route: RouteName;
  params?: RouteParams;
  /** A text key. */
  badge?: string;
  /** Translated. */
  accessibilityLabel?: string;
  /** By default it works. */
  inDemo?: InDemo;
}

/** A switch whose value is stored by the app, not by the appliance. */
export interface AppSwitchRow extends Told {
  kind: 'appSwitch';
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** A setting stored on the appliance. It's only shown if the appliance's dictionary has it. */
export interface Held extends Told {
  name: ParameterName;
  /** For product analytics. */
  originScreen: string;
  inDemo?: InDemo;
}

/** The confirmation before something is switched off. */
export type OffQuestion = Required<Told> & { confirm: string };

export interface SwitchRow extends Held {
  kind: 'switch';
  offQuestion?: OffQuestion;
}

export interface SettingValue extends Told {
  value: string;
}

/** One of several values, chosen in a drawer of that layout, or on a page. */
export interface ChoiceRow extends Held {
  kind: 'choice';
  values: readonly SettingValue[];
  chosenIn: 'list' | 'tiles' | 'TemperatureUnit' | 'WaterHardnessSettings';
}

export type HeldRow = LinkRow | AppSwitchRow | SwitchRow | ChoiceRow;
