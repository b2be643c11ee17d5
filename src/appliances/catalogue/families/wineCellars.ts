/*
 * Describes wine cellars with one or two zones, whose programs are kinds of wine with the
 * temperatures that suit them. The shared row covers the first zone, and `twoZones` is spread into
 * the models that have a second.
 */
import { waterHeaterSeriesCodes, WineSeries, WineSeriesVersion } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

/** What each kind of wine likes. The first three codes are those that the cellar reports for its own programs. */
const wineCellar: ProgramTable = {
  prefix: 'PROGRAMS.WC.',
  common: { onOffStatus: '1', '+programType': 'WC', '+remoteVisible': '1' },
  rows: `
    program       tempSel
    RED           13..20/1=16
    WHITE         9..12/1=10
    SPARKLING     5..8/1=7
    IOT_WHISKY    17
    IOT_FORTIFIED 15
    IOT_DESSERT   8
    IOT_CHAMPAGNE 6
    IOT_ROSE      6
  `,
};

/**
 * The range from 5 to 20 spans those of the red, white and sparkling programs.
 */
const wineCellarSettings: Notes = {
  onOffStatus: 'on',
  tempSel: '5..20/1=12',
  lightStatus: 'off',
  tempUnit: '0*|1',
  fahrenheitDisplayStatus: 'off',
  sabbathStatus: 'off',
};

/**
 * `firstStatus` prefers a status over a default, so zone 2 starts at 18.2, not 18.
 */
const twoZones: ModelRow = {
  settings: { tempSelZ2: '5..20/1=18' },
  status: 'prCodeZ2=1 tempSelZ2=18.2 tempZ2=18.2 humidityZ2=60',
};

export const wineCellars = modelsOf(
  'WC',
  {
    brand: 'tresk',
    // The status below reports `prCode` 2, which is `WHITE`, the second line of the table.
    programs: () => makePrograms(wineCellar),
    settings: wineCellarSettings,
    status: 'machMode=1 prCode=2 tempSel=12.2 temp=12.2 tempEnv=20.6 humidityZ1=60',
  },
  {
    kivra50: ['MWC 50', { brand: 'mordan', series: WineSeries.Kivra50, ...twoZones }],
    rank8: ['TWC 562', { series: WineSeries.WC562Rank8, ...twoZones }],
    kivra9: ['TWC 609', { seriesVersion: WineSeriesVersion.SV_3d60Kivra9, ...twoZones }],
    oneZone: ['PWC 24', { brand: 'pelva' }],
    virtual: ['My cellar', { series: waterHeaterSeriesCodes.K_JD_48, connectivity: 'none' }],
  },
);
