/** The fixed addresses of the demo's laundry appliances. */
export const MacAddressAppDemo = {
  WD_PELVA: '24-a1-60-eb-26-04',
  WD_TRESK: 'sd-pl-ov-en-da-r1',
  WD_MORDAN: 'de-af-de-ad-be-ef',
  TD_MORDAN: 't3-r5-u4-i8-09-p0',
  TD_PELVA: 't3-r5-u4-i8-09-zz',
  TD_TRESK: 'td-tr-es-k4-k1-td',
  DW_PELVA: 'er-r7-9o-ut-rd-yy',
  DW_TRESK: 'er-r7-9o-ut-rd-zz',
  DW_MORDAN: 'er-r7-9o-ut-rd-ep',
} as const;
