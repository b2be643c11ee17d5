/*
 * Draws the card for steam and drying and looks for the text about what follows the wash. The
 * draft is built from the catalogue as in the app: a machine, an opened draft, then a change that
 * turns steam on.
 */
import { beforeAll, expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { changeDraft } from '../../engine/model/draft/changeDraft';
import { openDraft } from '../../engine/model/draft/openDraft';
import { cycleOf } from '../../engine/model/draft/ProgramDraft';
import { machineOf } from '../../engine/test/machineOf';
import { speakEnglish } from '../../engine/test/speakEnglish';
import type { Options } from '../hooks/useOptions';
import { SteamOrDrying } from './SteamOrDrying';

// The expected names are English texts.
beforeAll(speakEnglish);

// Both get the same program and steam level, so only the model decides which of the two names
// appears.
test.each([
  [washerDryers.kormelPro, 'Steam'],
  [washerDryers.plovendar, 'Cotton'],
])('steam after the wash is called by its name, or by that of its level', (model, name) => {
  const machine = machineOf(model);
  const command = { programName: 'PROGRAMS.WM_WD.RESISTANT_COTTON' };
  const draft = changeDraft(machine, openDraft(machine, { command })!, { steamLevel: '1' });
  const { steamLevel, drying } = draft.command.parametersUIScreen;
  // Drawing only reads `cycle` and `draft`; the rest of `Options` would be needed for a press.
  const options = { open: { cycle: cycleOf(machine, command.programName), draft } } as Options;
  const row = <SteamOrDrying options={options} steam={steamLevel!} drying={drying!} onPress={() => {}} />;
  expect(drawOnce(createKuvStore(), row)).toContain(`After the wash: ${name}`);
});
