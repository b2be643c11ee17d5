import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { ParameterName } from '@/appliances/model/ParameterName';

/** Text keys. */
interface Told {
  title: string;
  description?: string;
}

/** What a press does in the demo: it shows the demo's toast, at once or after a moment. Without it, the same as ever. */
export type InDemo = 'toast' | 'lateToast';

/** Leads to a page, and is offered once that route exists. */
export interface LinkRow extends Told {
  kind: 'link';
  route: RouteName;
  params?: RouteParams;
  /** A text key. */
  badge?: string;
  /** Translated. */
  accessibilityLabel?: string;
  inDemo?: InDemo;
}

/** A switch of the app's own. */
export interface AppSwitchRow extends Told {
  kind: 'appSwitch';
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** A setting that the appliance holds. It's offered where its dictionary has it. */
export interface Held extends Told {
  name: ParameterName;
  /** For product analytics. */
  originScreen: string;
  inDemo?: InDemo;
}

export interface SwitchRow extends Held {
  kind: 'switch';
  /** Asked before it goes off. */
  offQuestion?: Required<Told> & { confirm: string };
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

export type SettingRow = LinkRow | AppSwitchRow | SwitchRow | ChoiceRow;
