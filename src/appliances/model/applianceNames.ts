import { translate } from '@/app/core/translate';
import type { Appliance } from './Appliance';

/** The name of each type of appliance, as a text key. */
const nameKeys: Readonly<Record<string, string | undefined>> = {
  'N/A': 'N/A',
  AC: 'AC.name',
  WC: 'WC.name',
  WM: 'WM.name',
  WD: 'WD.name',
  FRE: 'FRE.name',
  REF: 'REF.name',
  PANTROVO: 'REF.NAME_PANTROVO',
  RF: 'REF.name',
  OV: 'OV.name',
  DW: 'DW.name',
  HO: 'HO.name',
  IH: 'IH.name',
  RVC: 'RVC.name',
  TD: 'TD.name',
  AP: 'AP.name',
  WH: 'WH.name',
  AS: 'AS.name',
  MW: 'MW.name',
  SP: 'ACCESSORY.SP_NAME',
  CVC: 'CVC.NAME',
  BL: 'BL.NAME',
  TO: 'TO.NAME',
  MB: 'MB.NAME',
  AF: 'AF.NAME',
  MAF: 'MAF.NAME',
  TV: 'TV.NAME',
  HW: 'HPWH.NAME',
  KT: 'KT.NAME',
  HB: 'HB.NAME',
  CH: 'CH.NAME',
  AW: 'ATW.NAME',
  LC: 'LC.NAME',
  VE: 'VE.NAME',
};

/** What an appliance is called: by its owner, else by its type, else by its maker. */
export function getApplianceLabel(appliance: Appliance | undefined): string {
  if (!appliance) return '';
  const key = nameKeys[appliance.applianceTypeName];
  return (
    appliance.nickName?.trim() ||
    (key && translate(key)) ||
    appliance.modelName ||
    translate('GLOBALS.GENERAL.APPLIANCE')
  );
}
