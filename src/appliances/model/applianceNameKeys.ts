export type NameKeys = Readonly<Record<string, string | undefined>>;

/** What both tables below call the same. */
const sharedKeys: NameKeys = {
  'N/A': 'N/A',
  AC: 'AC.name',
  WC: 'WC.name',
  WM: 'WM.name',
  WD: 'WD.name',
  FRE: 'FRE.name',
  REF: 'REF.name',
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
};

/** The name of each type, as a text key. "PANTROVO" is the refrigerator with a camera, "RF" another word for REF. */
export const nameKeys: NameKeys = {
  ...sharedKeys,
  PANTROVO: 'REF.NAME_PANTROVO',
  RF: 'REF.name',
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
  NC: 'NC.NAME',
  IN: 'IN.NAME',
  WT: 'WT.NAME',
  CM: 'CM.NAME',
  AC_GROUP: 'AC.GROUP_NAME',
};

/** A second table of the same names, for labels of last resort. Its keys are the cloud's, and differ in their case. */
export const ApplianceTypeDesc: NameKeys = {
  ...sharedKeys,
  SP: 'SP.name',
  CVC: 'CVC.name',
  BL: 'BL.name',
  TO: 'TO.name',
  MB: 'MB.name',
  AF: 'AF.name',
  MAF: 'MAF.name',
  TV: 'TV.name',
  HW: 'HPWH.name',
  KT: 'KT.name',
  HB: 'HB.name',
  CH: 'CH.name',
  VE: 'VE.name',
  PET: 'PET.name',
};
