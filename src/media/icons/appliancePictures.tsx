/*
 * Chooses the picture of an appliance from its type, brand, series and series version. Four types
 * have a drawing per brand, the rest share one per type, and two special cases depend on the
 * series data. `appliancePictureOf` returns a component or undefined, which `getApplianceIconHub`
 * renders or replaces with a monochrome icon. The branded pickers skip the type lookup and return
 * an element in the caller's colour.
 */
import { createElement } from 'react';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import * as pictures from '@/generated/icons/appliancePictures';
import { IconMonochromeMap } from '@/generated/icons/monochrome';
import { getApplianceIconHubNew } from './model/getApplianceIconHubNew';

type Text = string | null | undefined;

const brandedPictures = {
  WasherDryer: {
    pelva: pictures.PelvaWasherDryerIcon,
    tresk: pictures.TreskWasherDryerIcon,
    others: pictures.MordanWasherDryerIcon,
  },
  Dryer: { pelva: pictures.PelvaDryerIcon, tresk: pictures.TreskDryerIcon, others: pictures.MordanDryerIcon },
  WashingMachine: {
    pelva: pictures.PelvaWashingMachineIcon,
    tresk: pictures.TreskWashingMachineIcon,
    others: pictures.MordanWashingMachineIcon,
  },
  Dishwasher: {
    pelva: pictures.PelvaDishwasherIcon,
    tresk: pictures.TreskDishwasherIcon,
    others: pictures.MordanDishWasherIcon,
  },
};

/**
 * Brands are compared exactly: 'Pelva', null and unknown ones such as 'drusev' all get the
 * `others` drawing.
 */
const ofBrand = (kind: keyof typeof brandedPictures, brand: Text) =>
  brandedPictures[kind][brand === 'pelva' || brand === 'tresk' ? brand : 'others'];

const brandedPicker = (kind: keyof typeof brandedPictures) => (brand: Text, color?: string) =>
  createElement(ofBrand(kind, brand), { color });

/** @public */
export const getBrandedWasherDryerIcon = brandedPicker('WasherDryer');
/** @public */
export const getBrandedDryerIcon = brandedPicker('Dryer');
/** @public */
export const getBrandedWashingMachineIcon = brandedPicker('WashingMachine');
/** @public */
export const getBrandedDishwasherIcon = brandedPicker('Dishwasher');

const picturesOfType: Partial<Record<ApplianceType, (typeof pictures)[keyof typeof pictures]>> = {
  WC: pictures.WineCellarIcon,
  WH: pictures.WaterHeaterIcon,
  RVC: pictures.RobotIcon,
  OV: pictures.OvenIcon,
  MW: pictures.MicrowaveIcon,
  IH: pictures.HobIcon,
  HO: pictures.HoodIcon,
  AS: pictures.AirScannerIcon,
  AP: pictures.AirPurifierIcon,
  AC: pictures.AirConditionerIcon,
  REF: pictures.FridgeIcon,
  FRE: pictures.FreezerIcon,
  BL: pictures.BlenderIcon,
  TO: pictures.ToasterIcon,
  IN: pictures.InverterIcon,
};

const kindsOfType: Partial<Record<ApplianceType, keyof typeof brandedPictures>> = {
  WD: 'WasherDryer',
  TD: 'Dryer',
  WM: 'WashingMachine',
  DW: 'Dishwasher',
};

/** The picture of an appliance as a component on a canvas of 60 points; undefined for types that have none. */
export function appliancePictureOf(type: Text, brand?: Text, series?: Text, seriesVersion?: Text) {
  const known = type as ApplianceType;
  // `type` can be any text, so only own keys count; otherwise 'constructor' would find a member of
  // Object.prototype. Null is simply not found.
  if (Object.hasOwn(kindsOfType, known)) return ofBrand(kindsOfType[known]!, brand);
  // Has to come before the table below, which would give every 'REF' the fridge.
  if (type === 'REF' && seriesVersion?.startsWith('monodoorFreezer')) return pictures.FreezerIcon;
  if (type === 'WH' && series === 'kz8') return pictures.WaterHeaterKz8Icon;
  return Object.hasOwn(picturesOfType, known) ? picturesOfType[known] : undefined;
}

/** The picture of an appliance, or its icon where there is no picture. */
export function getApplianceIconHub(type: Text, brand?: Text, series?: Text, seriesVersion?: Text) {
  const Picture = appliancePictureOf(type, brand, series, seriesVersion);
  const Icon = IconMonochromeMap[getApplianceIconHubNew(type, seriesVersion)];
  // The picture gets no props, so layers painted from `color` use their default, whereas the icon
  // needs its size and colour set here.
  return Picture ? <Picture /> : <Icon size={60} color="#313131" />;
}
