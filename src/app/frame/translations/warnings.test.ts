/*
 * Checks the wording of the texts themselves, in English and every translation, rather than any
 * code that shows them. Each row of the table names a fact, a pattern for the keys of the texts
 * that must state it, a pattern for the words that state it in any of the languages, and how many
 * keys there are. A new text whose key fits a row raises that row's count, and a new wording may
 * need another alternative in its pattern. The second test turns this round and looks for words
 * that must not occur.
 */
import { expect, test } from 'vitest';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { programPhases } from '@/appliances/model/phases/programPhases';
import { laundryKinds } from '@/screens/appliance-dashboard/dashboards/laundry/model/laundryKinds';
import { keptTexts } from './model/keptTexts';
import { readTexts, translatedLanguages } from '../../../../scripts/generate/texts.mjs';

/**
 * One text in one language, so a key comes back once for each language that has it.
 */
interface Text {
  /**
   * Either a dotted code such as PROGRAMS.KT.BABY_BOTTLE_DESC or an English sentence: patterns
   * such as /^Never use your own toothpaste/ look for keys of the second kind, in all languages.
   */
  key: string;
  /**
   * English is among them, although translatedLanguages doesn't count it. A failing check prints
   * the whole record, so this shows which translation to look at.
   */
  language: string;
  /**
   * Matters to the last check of the table: a text of the part 'app' has to be listed in
   * keptTexts. loadAll() drops those keys from a downloaded file, so the checked wording can't be
   * replaced by one that this test has never seen.
   */
  part: string;
  text: string;
}
/**
 * Read once, before the tests are defined, and then filtered anew for every row. The path comes
 * from the working directory, so the tests have to be started in the folder that readTexts
 * expects.
 */
const texts = readTexts(process.cwd()) as readonly Text[];

/** What no translation and no shorter wording may lose: people could get hurt, or wait for something in vain. */
test.each([
  ['formula needs hotter water than the kettle’s bottle program', /^PROGRAMS\.KT\.BABY_BOTTLE_DESC$/, /70\s°C/, 1],
  [
    'poultry and leftovers are eaten within some days, and not after them',
    /^(REF\.FOOD_LOCATOR\.TIPS\.(POULTRY|LEFTOVERS|COLD_CUTS)|HINTS\.LIBRARY\.PRESERVATION\.LEFTOVERS_DESC.*)$/,
    /(within|innerhalb von|entro|sous|w ciągu) \S+ (day|Tag|giorn|jour|dni)|en \S+ días como máximo/,
    4,
  ],
  [
    'a tank without sterilisation stays hot, and is heated up after a holiday',
    /^ATW\.(ECO_MODE\.ENDS_STERIL|DHW_DETAIL\.DISABLE_DHW\.DESC|HOLIDAY_MODE\.SUBTITLE)/,
    /60\s°C/,
    3,
  ],
  [
    'sterilisation has to be switched on',
    /^WALKTHROUGH\.(WT|HPWH)\.STEP_03_DESC/,
    /^(Switch on|Schalte .* ein|Activez|Activa|Attiva|Włącz)/,
    2,
  ],
  [
    'a purifier with a dead sensor warns nobody',
    /^AP\.CO_ALERT\.NO_MESSAGES$/,
    /^No messages|keine Nachrichten|^Aucun message|ningún mensaje|nessun messaggio|żadne wiadomości nie/,
    1,
  ],
  [
    'a purifier warns its owner’s contacts',
    /^AP\.CO_ALERT\.SHARED$/,
    /Only the contacts in their|Nur die Kontakte im Konto dieser|Solo los contactos de su|Seuls les contacts de son|Solo i contatti nel suo|Tylko kontakty z konta tej/,
    1,
  ],
  ['the tank is sterilised after a holiday', /^HPWH\.VAC_MODE\.END_.*DESCR/, /st[eé]r[iy]li|Legionellenschutz/, 2],
  [
    'hot water can scald',
    /^(WH\.TEMPERATURE\.SCALDS$|PROGRAMS\.WH\.(MAX|BPS)_DESC|HW\.SMART_ENERGY\.RAVENLO\w*_DESC)/,
    /scald|verbrüh|quemar|brûler|scottare|poparzyć/i,
    5,
  ],
  [
    'nobody showers while a tank is sterilised',
    /^HPWH\.SETTINGS\.STERILIZE_START_TIME_DESC/,
    /showers|duscht|duche|douche|doccia|prysznic/,
    1,
  ],
  [
    'a probe doesn’t belong into microwaves',
    /^MW\.EVERYDAY_COOKING\.PROBE_HINT_TEXT$/,
    /never with|nie mit|nunca con|jamais avec|mai con|nigdy z/,
    1,
  ],
  [
    'a tank that isn’t hot is sterilised',
    /^(WH\.TEMPERATURE\.GERMS|ATW\.MODES\.DHW_PRIORITY\.MESSAGE)$/,
    /st[eé]r[iy]li|Legionellen|60\u00a0°C/,
    2,
  ],
  [
    'a heat pump that is off doesn’t protect from frost',
    /^ATW\.(MODES|DASHBOARD)\.OFF_DESC/,
    /holiday|Urlaub|vacaciones|vacances|vacanza|wakacyj/,
    2,
  ],
  [
    'a hood that starts by itself needs an open window beside a fire',
    /^HO\.TOLVI_SYNC\.DESCRIPTION$/,
    /window|Fenster|fenêtre|ventana|finestra|okno/,
    1,
  ],
  ['a young animal is vaccinated earlier', /^PET\.MEDICAL\.NEXT_DOSE$/, /young|junge|jeunes|jóvenes|giovani|młode/i, 1],
  ['toothpaste poisons pets', /^Never use your own toothpaste/, /(x|ks)[iy]l[iy]t/i, 1],
  [
    'soup is blended lukewarm',
    /^(RECIPE\.(CARROT_SOUP\.STEP_1|PEA_SOUP\.STEP_3)|PROGRAMS\.BL\.SOUP_DESC)/,
    /lukew|lauw|ti[eè]p?i?d|templad|letni/,
    3,
  ],
  [
    'a jug with soup is half full',
    /^(RECIPE\.CARROT_SOUP\.STEP_2|PROGRAMS\.BL\.SOUP_DESC)/,
    /half|halb|metà|moitié|mitad|medio|połowy/,
    2,
  ],
  [
    'potatoes are pricked',
    /^(PROGRAMS\.MW\.POTATOES_DESC|RECIPE\.JACKET_POTATOES\.STEP_1)/,
    /prick|st[eio]ch|p[ií]nch|piqu|buch|punz|nakłu/,
    2,
  ],
  [
    'a hob is only started by who is beside it',
    /^IH\.START\.ONLY_NEARBY$/,
    /kitchen|Küche|cocina|cuisine|cucina|kuchni/,
    1,
  ],
  [
    'nobody’s hand is in a blender that starts',
    /^BL\.DASHBOARD\.(BEFORE_START|DESCRIPTION_LAUNCH)/,
    /hands|greif|Hände|manos|mains|mani|r[ąę][kc]/,
    2,
  ],
  [
    'somebody looks after food that the phone can’t watch',
    /^PROBE\.CALL\.UNHEARD$/,
    /kitchen|Küche|cocina|cuisine|cucina|kuchni/,
    1,
  ],
  [
    'nobody waits for a call about their food after signing out',
    /^PROBE\.SIGN_OUT$/,
    /won’t tell|nicht|no te avisará|ne vous préviendra pas|non ti avviserà|nie da/,
    1,
  ],
  [
    'a program with a probe may end before the food is done',
    /(WITH_PROBE_HELP|PROBE\.(OVEN|CONNECT)\.DESCRIPTION|CONTINUE_DESCRIPTION_SUBTITLE|_PAGE\.PROBE\.TIP.*|ENDS_BY_PROBE)$/,
    /time|Zeit|temps|durée|tiempo|tempo|czas/,
    7,
  ],
  [
    'who leaves a family still controls what they have added',
    /^(MULTI_ACCOUNT\.(ARE_YOU_SURE_.*DESC|HOW_TO\.REMOVE_TEXT|LEAVE_.*DESC)|NOTICES\.FAMILY\.OWNER$)/,
    /(reset|setz|restablece|réinitialisez|ripristina|zresetuj) .*(Wi-?Fi|WLAN)/i,
    4,
  ],
  [
    'whatever is in an oven is heated at once',
    /^(OVEN_DASHBOARD|TO\.DASHBOARD)\.START_MESSAGE$/,
    /at once|sofort|al momento|tout de suite|subito|od razu/i,
    2,
  ],
  [
    'no foil is in a microwave that starts',
    /^COOKING_START\.MICROWAVE\.DESCRIPTION$/,
    /foil|Folie|papel de aluminio|papier alu|alluminio|folię/,
    1,
  ],
  ['a kettle isn’t heated empty', /^KT\.DASHBOARD\.BEFORE_START$/, /water|Wasser|agua|eau|acqua|wod/, 1],
  [
    'an oven that burns its dirt off harms children and birds',
    /^(OV\.CLEANING\.(AIR|FULL_HEAT)_DESC|PROGRAMS\.OV\.PYROLYSIS_DESC)/,
    /pets|Tiere|mascotas|animaux|animali|zwierz/,
    3,
  ],
  ['raw food in the oven can’t wait', /^SCHEDULES\.FOOD_WAITS/, /meat|Fleisch|carne|viande|mięso/i, 1],
  ['lint is removed after every load', /^MAINTENANCE\.CARE\.LINT_F.*HOW/, /every|jeder|ogni|chaque|każdym|cada/, 1],
  [
    'hot laundry isn’t left in a heap',
    /^LAUNDRY\.HOT$/,
    /catch fire|entzünden|prendere fuoco|prendre feu|incendiarse|zapalić/,
    1,
  ],
  [
    'lukewarm washing doesn’t kill germs',
    /(_OTHER_OPTIONS\.HYGIENE|^PET\.DASHBOARD\.DISCOVER_WASHING)_DESCRIPTION$/,
    /60\s°C/,
    2,
  ],
  [
    'no child or pet is in a drum',
    /^(Hang laundry up soon|The drum and the drawer then dry)/,
    /child|Kinder|niño|enfant|bambin|dziecko/,
    2,
  ],
  [
    'only laundry is in a drum that starts from afar',
    /^(TD_CMD&CTRL\.SCHEDULE_CYCLE\.DONT_FORGET|.*\.WDWM_REMOTE_CONTROL_SUBTITLE)$/,
    /only|nur|solo|que du linge|tylko/,
    2,
  ],
  [
    'what was frozen keeps for days only, whatever the packet says',
    /^(REF\.SMART_INVENTORY\.THAWED_DATE_ALERT|HUBS\.WIDGET\.SMART_INVENTORY_POSITION\.DELETE_POPUP_CONTENT)$/,
    /doesn’t keep|hält (dort )?nicht|no aguanta|ne s[e’].* garde pas|(non|lì) dura|dura poco|nie wytrzyma/,
    2,
  ],
  [
    'the freezer’s months aren’t for what had thawed before',
    /^REF\.SMART_INVENTORY\.FROZEN_DATE_ALERT$/,
    /thawed|aufgetaut|descongelado|décongelé|scongelato|rozmrożone/,
    1,
  ],
  [
    'raw meat and fish don’t lie at 8 °C',
    /^REF_CMD&CTRL\.MODE_SELECTION_UPRIGHT_ECO_MODE\.DETAIL_FRIDGE$/,
    /^(Not for|Nicht für|No para|Pas pour|Non per|Nie dla)/,
    1,
  ],
  [
    'a bottle that freezes may burst',
    /^REF\.SMART_DRINK_ASSISTANT\.(IN_FREEZER_ALERT|REMOVE_DESCRIPTION)$/,
    /burst|platzen|reventar|éclater|scoppiare|pęknąć/,
    2,
  ],
  ['clean air has 15 µg at most', /^AS\.PM25_LEVELS\.LOW_DESC/, /15/, 1],
  ['smoke isn’t let in', /^AS\.PM(25|10)_LEVELS\.HIGH_DESC/, /outside|draußen|fuori|extérieur|de fuera|na zewnątrz/, 2],
  [
    'raw chicken and cheesecake rest in the fridge',
    /^RECIPE\.(CHICKEN_TIKKA\.STEP_1|CHEESECAKE\.STEP_3)/,
    /fridge|chill|schrank|stell ihn .* kalt|frigo|réfrig|lodów/,
    2,
  ],
  ['hot oil gets its tomatoes before the hob turns up', /^RECIPE\.TOMATO_SPAGHETTI\.STEP_1/, /tomat|pom[io]dor/i, 1],
  [
    'sharp knives don’t lie in the sink',
    /^Wood, cast iron and sharp knives/,
    /by hand|von Hand|a mano|à la main|ręcznie/,
    1,
  ],
  [
    'a sanitised room is aired',
    /^(NOTICES\.SDA\.SANITISING_MESSAGE|AP\.RUNNING_MODE\.DIFFUSER_INFO_DESCRIPTION_QBREVIA)/,
    /air the room|Lüfte|arieggia|Aérez|ventila|przewietrz/,
    2,
  ],
  [
    'nobody enters a room that is being sanitised',
    /^AP\.DASHBOARD\.KEEP_OUT$/,
    /^(Keep out|No entres|N’entrez pas|Non entrare|Nie wchodź)|nicht betreten$/,
    1,
  ],
  [
    'sanitising by a schedule reaches whoever is in the room',
    /^AP\.MODE_DIFFUSER\.SANITISES_BY_ITSELF$/,
    /people or pets|Menschen oder Tiere|personas o mascotas|personnes ou des animaux|persone o animali|ludzie lub/,
    1,
  ],
  [
    'nobody’s life is left to an air conditioner’s heat protection',
    /^AC\.PROGRAM_DETAIL\.PREVENT_HEATSTROKE_DESC/,
    /rely|Verlass dich .* nicht|No te fíes|Ne comptez pas|Non farci|Nie polegaj/,
    1,
  ],
  ['scent harms cats and birds', /^AP\.MODE_DIFFUSER\.PETS$/, /cat|Katzen|gat|chat|kotom/, 1],
  [
    'messages don’t replace an alarm for carbon monoxide',
    /^AP\.CO_ALERT\.INFO_LIMITS$/,
    /doesn’t replace|ersetzt keinen|no sustituye|ne remplace pas|non sostituisce|nie zastępuje/i,
    1,
  ],
  [
    'the more pollen, the more the windows stay closed',
    /^AP\.HEALTH_ADVICE\.(ALLERGY|POLLEN)_[23]/,
    /windows closed|Fenster zu|chiuse le finestre|fenêtres fermées|ventanas cerradas|Zamknij okna/i,
    4,
  ],
  [
    'rough oven panels get no soap',
    /^OV\.CLEANING\.SOAP_DESC/,
    /plain|klarem|solo acqua|claire|solo con agua|samą wodą/,
    1,
  ],
  [
    'an energy plan is asked for hours to start in, not for an end',
    /^TUTORIAL\.SMART_(SOLAR|TARIFF|ENERGY_START)\.STEP_2_DESC/,
    /earliest and the latest start|hours in which it may run|zwischen welchen|quali orari|entre quelles|qué horas|jakich godzinach/,
    3,
  ],
  [
    'a restored wine list undoes later changes',
    /^WC\.RESTORE_WINE_LIST\.INFO$/,
    /is lost|geht verloren|se pierde|est perdu|va perso|przepadnie/,
    1,
  ],
  ['a cellar’s wines go with it, unless they are exported', /^WC\.UNPAIRING\.TEXT$/, /e(x|s|ks)port/i, 1],
  [
    'a replaced receipt is lost',
    /^RECEIPTS\.REPLACE_DESCRIPTION$/,
    /can’t|lässt sich nicht|no se podrá|ne pourra pas|non si potrà|nie da się/,
    1,
  ],
  [
    'a subscription doesn’t end with the appliance',
    /^LAUNDRY\.UNPAIRING\.PASS_TEXT$/,
    /doesn’t end|endet nicht|no termina|ne met pas fin|non termina|nie kończy/,
    1,
  ],
  [
    'a subscription doesn’t end with the machine’s setting',
    /^TANK_PASS\.LEAVE_DESCRIPTION$/,
    /end it first|beende es vorher|cancélala antes|résiliez-le d’abord|disdicilo prima|najpierw zakończ/,
    1,
  ],
  ['a diet is also used for statistics', /^REF\.PROACTIVE\.PROFILE\.POLICY$/, /stat[iy]st|estadíst/i, 1],
])('in every language, %s', (_, key, fact, count) => {
  // The patterns must not get the g flag: test() would then go on from where the last match ended,
  // and skip texts that fit.
  const told = texts.filter((text) => key.test(text.key));
  // With five translations, a count of 4 asks for 4 * 6 = 24 texts. If one translation lacks a key
  // there are 23, and after a key was renamed there are too few as well. Without this check a row
  // whose keys are all gone would pass, since the filters below would have nothing to complain
  // about.
  expect(told).toHaveLength(count * (1 + translatedLanguages.length));
  // Compares the texts that lack the fact with an empty list, so that a failure prints their key,
  // language and wording. One pattern serves all languages, with an alternative for each wording.
  // Upper and lower case count unless the row has the i flag, and the apostrophe in the patterns
  // is the curved one: "doesn't" with a straight one wouldn't match.
  expect(told.filter(({ text }) => !fact.test(text))).toEqual([]);
  // The maker's file has no texts for our own recipes and contents.
  expect(told.filter((text) => text.part === 'app' && !keptTexts.has(text.key))).toEqual([]);
});

// A dishwasher goes through the phases listed under `washing` and has stages named under
// LAUNDRY.STAGE, so a text written for clothes could easily turn up on its screen.
test('a dishwasher does no laundry, in languages with a word of its own for it', () => {
  // The title is the key of a text, not the text itself, which is why it can be compared with the
  // keys below. The argument 'DW' asks for the dishwasher's title of each phase.
  const phases = Object.values(programPhases.washing).map((phase) => getAppliancePhase(phase, undefined, 'DW').title);
  // A set, because several phases may share a title. The prefix LAUNDRY in a key does no harm, as
  // only the wording is searched.
  const keys = new Set([...phases, ...laundryKinds.DW.stages.map(({ name }) => `LAUNDRY.STAGE.${name}`)]);
  // Adds every text whose key starts with DW_, whether or not a phase or a stage uses it.
  const said = texts.filter(({ key }) => keys.has(key) || key.startsWith('DW_'));
  // The \b keeps innocent words out: without it 'linge' would be found in the German "Klinge" and
  // 'ropa' in "Europa". The English "wash" is left out on purpose, since dishes are washed, too;
  // the same goes for languages that use one verb for both.
  expect(said.filter(({ text }) => /wäsch|waschen|waschgang|prani|bucato|\blinge|\bropa|laundry/i.test(text))).toEqual(
    [],
  );
  // Texts with DW_ alone would satisfy the check above. This one fails if the keys of the phases
  // and stages no longer lead to any text, for example because a title has stopped being a key.
  expect(said.filter(({ key }) => !key.startsWith('DW_')).length).toBeGreaterThan(0);
});
