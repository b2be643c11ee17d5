import { members } from './members';
import type { Phase } from './Phase';

/** What a button below a phase does. */
export const ButtonType = members(
  'NEW_SCHEDULE',
  'SCHEDULE_CANCEL',
  'SCHEDULE_START_NOW',
  'STOP_CYCLE',
  'PAUSE_CYCLE',
  'START_COOK',
  'STOP_COOK',
  'DISABLE_SMART_GRID_SCHEDULE',
  'ADDITIONAL_TIME',
);
export type ButtonType = keyof typeof ButtonType;

/** Which dialog is shown to switch off a smart-grid start. */
export const ModalDisableSmartGridType = members(
  'STOP_WASHING',
  'STOP_SCHEDULE',
  'DISABLE_SMART_GRID',
  'ACTIVE_WASHING',
);
export type ModalDisableSmartGridType = keyof typeof ModalDisableSmartGridType;

export interface PhaseButton {
  /** A text key. */
  label: string;
  icon: string;
  buttonType: ButtonType;
}

/** How a phase is shown. */
export interface PhaseDescription {
  /** A text key. */
  title?: string;
  hideProgressBar?: boolean;
  variantProgressBar?: 'running' | 'paused';
  /** Names the animation of the porthole. */
  portholeAnimationJson?: string;
  animationWidth?: number;
  animationHeight?: number;
  marginRight?: number;
  primaryButton?: PhaseButton;
  secondaryButton?: PhaseButton;
  buttonSpecial?: { svg: string; literOfWater: boolean };
}

export type PhaseMap = { readonly [Name in Phase]?: PhaseDescription };
