import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { Brand } from '@/appliances/model/Brand';
import { MacAddressAppDemo } from '@/appliances/model/MacAddressAppDemo';

/** An appliance of the demo: its record, and the status in which it is found, as `readValues` reads it. */
export interface DemoAppliance extends Omit<Appliance, 'applianceTypeName' | 'attributes' | 'lastShadow'> {
  applianceTypeName: ApplianceType;
  status: string;
  /** The text key of a name, where its type alone wouldn't do. */
  nameKey?: string;
  /** Attributes of its model, beside those of its type. */
  attributes?: Record<string, string>;
}

const { pelva, tresk, mordan } = Brand;

const LAUNDRY = 'remoteCtrValid=1 machMode=1 prPhase=0 prCode=0 prPosition=0 remainingTimeMM=0 delayTime=0 errors=00';
const KITCHEN = 'remoteCtrValid=1 onOffStatus=1 machMode=1 prPhase=0 remainingTimeMM=0 errors=00';
const CLIMATE =
  'windSpeed=5 windDirectionVertical=6 windDirectionHorizontal=0 silentSleepStatus=0 rapidMode=0 muteStatus=0 errors=00';

export const demoAppliances: readonly DemoAppliance[] = [
  {
    macAddress: MacAddressAppDemo.WD_PELVA,
    applianceTypeName: 'WD',
    brand: pelva,
    series: 'lindraPro',
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.WD_TRESK,
    applianceTypeName: 'WD',
    brand: tresk,
    series: 'plovendar',
    attributes: { platform: 'VQP' },
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.WD_MORDAN,
    applianceTypeName: 'WD',
    brand: mordan,
    series: 'kormelPro',
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.TD_PELVA,
    applianceTypeName: 'TD',
    brand: pelva,
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.TD_TRESK,
    applianceTypeName: 'TD',
    brand: tresk,
    series: '4k1',
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.TD_MORDAN,
    applianceTypeName: 'TD',
    brand: mordan,
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.DW_PELVA,
    applianceTypeName: 'DW',
    brand: pelva,
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.DW_TRESK,
    applianceTypeName: 'DW',
    brand: tresk,
    status: LAUNDRY,
  },
  {
    macAddress: MacAddressAppDemo.DW_MORDAN,
    applianceTypeName: 'DW',
    brand: mordan,
    status: LAUNDRY,
  },
  {
    macAddress: '3c-71-bf-bd-32-2c',
    applianceTypeName: 'OV',
    brand: mordan,
    series: 'qem',
    seriesVersion: 'qem',
    status: `${KITCHEN} temp=22 tempSel=0 tempEmployedProbe1=0 tempSelEmployedProbe1=0 zoneEmployedProbe1=0`,
  },
  {
    macAddress: '80-7d-3a-b6-21-f0',
    applianceTypeName: 'IH',
    brand: mordan,
    series: 'kivra4',
    status: 'remoteCtrValid=1 powerManagement=5',
  },
  {
    macAddress: 'hh-oo-oo-dd-00-11',
    applianceTypeName: 'HO',
    brand: mordan,
    status: 'lightStatus=0 onOffStatus=1 rgbLightStatus=0 windSpeed=0 errors=00',
  },
  {
    macAddress: 'g9-b2-c3-d4-e5-f6',
    applianceTypeName: 'WC',
    brand: tresk,
    series: '562Rank8',
    status: `onOffStatus=1 machMode=1 prCode=2 tempSel=12.2 temp=12.2 prCodeZ2=2 tempSelZ2=18.2 tempZ2=18.2 lightStatus=0
      tempEnv=20.6 fahrenheitDisplayStatus=0 humidityZ1=60 humidityZ2=60 sabbathStatus=0 errors=00 tempUnit=0`,
  },
  {
    macAddress: 're-fr-ig-er-ra-to',
    applianceTypeName: 'REF',
    brand: tresk,
    status: `quickModeZ1=0 quickModeZ2=0 doorStatusZ1=0 door2StatusZ1=0 intelligenceMode=0 tempSelZ1=4 tempSelZ2=-18
      tempSelZ3=5 holidayMode=0 tempZ1=5 tempZ2=-16 tempZ3=5 errors=00 humidityEnv=70 tempEnv=23`,
  },
  {
    macAddress: 'b4-e6-2d-d8-d9-71',
    applianceTypeName: 'AC',
    nameKey: 'DEMO.ROOMS.LIVING_ROOM',
    brand: tresk,
    applianceInstallationType: 'RAC',
    status: `${CLIMATE} onOffStatus=1 machMode=1 tempSel=24 tempIndoor=25 tempOutdoor=31`,
  },
  {
    macAddress: 'b4-e6-2d-d8-d9-72',
    applianceTypeName: 'AC',
    nameKey: 'DEMO.ROOMS.BEDROOM',
    brand: tresk,
    applianceInstallationType: 'RAC',
    status: `${CLIMATE} onOffStatus=0 machMode=1 tempSel=24 tempIndoor=26 tempOutdoor=31`,
  },
  {
    macAddress: 'te-le-vi-si-on-01',
    applianceTypeName: 'TV',
    brand: tresk,
    status: 'onOffStatus=1 channel=69 volume=27 muteStatus=0 displayedApp=1 errors=00',
  },

  { macAddress: 'mi-cr-ow-av-e0-01', applianceTypeName: 'MW', brand: mordan, series: 'combi', status: KITCHEN },
  { macAddress: 'to-as-te-ro-ve-n1', applianceTypeName: 'TO', brand: mordan, status: KITCHEN },
  { macAddress: 'ai-rf-ry-er-00-01', applianceTypeName: 'AF', brand: pelva, seriesVersion: '5l', status: KITCHEN },
  { macAddress: 'ke-tt-le-00-00-01', applianceTypeName: 'KT', brand: mordan, status: `${KITCHEN} temp=20 tempSel=100` },
  { macAddress: 'bl-en-de-r0-00-01', applianceTypeName: 'BL', brand: mordan, status: `${KITCHEN} jugType=3` },
  {
    macAddress: 'la-un-dr-yc-en-01',
    applianceTypeName: 'LC',
    brand: tresk,
    series: 'lc',
    status: 'WMremoteCtrValid=1 TDremoteCtrValid=1 WMmachMode=1 TDmachMode=1 errors=00',
  },
  { macAddress: 'ga-rm-en-tc-ab-01', applianceTypeName: 'NC', nameKey: 'DEMO.NAMES.NC', brand: tresk, status: LAUNDRY },
  {
    macAddress: 'ai-rp-ur-if-ie-r1',
    applianceTypeName: 'AP',
    brand: mordan,
    status: 'onOffStatus=1 machMode=2 humidificationStatus=0 pm2p5=12 pm10=18 voc=1 errors=00',
  },
  {
    macAddress: 'ai-rs-ca-nn-er-01',
    applianceTypeName: 'AS',
    brand: tresk,
    status: 'pm2p5=12 pm10=18 voc=1 tempIndoor=22 humidityIndoor=48 dustLevelTotal=35 errors=00',
  },
  {
    macAddress: 'he-at-pu-mp-00-01',
    applianceTypeName: 'AW',
    brand: tresk,
    status: `onOffStatus=1 machMode=8 workingMode=2 tempSelZ1=21 tempZ1=20.5 tempSelTempCon1=21 tempTempCon1=20.5
      tempSelDhw=48 tempDhw=46 ecoMode=0 holidayMode=0 turboMode=0 quietMode1=0 quietMode2=0 errors=00`,
  },
  {
    macAddress: 'wa-te-rh-ea-te-r1',
    applianceTypeName: 'WH',
    brand: tresk,
    series: 'ub3',
    status: 'remoteCtrValid=1 onOffStatus=1 machMode=0 heatingStatus=2 temp=52 tempSel=60 errors=00',
  },
  {
    macAddress: 'hp-wa-te-rh-ea-t1',
    applianceTypeName: 'HW',
    brand: tresk,
    status: `remoteCtrValid=1 onOffStatus=1 machMode=1 temp=49 tempSel=55 compressorHeatingCurrentStatus=1 boostStatus=0
      sterilizationStatus=0 sterilizationCurrentStatus=0 errors=00`,
  },
  {
    macAddress: 'in-ve-rt-er-00-01',
    applianceTypeName: 'IN',
    nameKey: 'DEMO.NAMES.IN',
    brand: tresk,
    status: `batteryStatus=1 batterySOC=68 batteryVoltage=52 batteryCurrent=14 inverterVoltageAc1=231 inverterCurrentAc1=6
      gridPhase1Voltage=231 gridPhase1Current=1 gridPhase1Power=230 pvInput1Voltage=380 pvInput1Current=6
      pvInput1Power=2280 dailyProduction=11.4 dailyConsumption=8.2 errors=00`,
  },
  {
    macAddress: 'ro-bo-tv-ac-uu-m1',
    applianceTypeName: 'RVC',
    brand: mordan,
    status: 'machMode=5 returnToBase=0 batteryLevel=85 powerMode=2 edgeStatus=0 fullAndGo=0 errors=00',
  },
  { macAddress: 'co-rd-le-ss-va-c1', applianceTypeName: 'CVC', brand: mordan, series: 'tx8', status: 'errors=00' },
  {
    macAddress: 'co-ok-in-gp-ro-b1',
    applianceTypeName: 'SP',
    brand: mordan,
    status: 'batteryLevel=90 temp=21 errors=00',
  },
];
