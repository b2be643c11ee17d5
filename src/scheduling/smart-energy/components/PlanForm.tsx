/*
 * Draws the editable form of an energy plan and keeps the user's edits in a draft until they are
 * saved through onSave. The rows depend on the appliance type and are joined by id with
 * planSections, which adds the icon, value text and drawer. Pressing a row stores its id in
 * section, which opens the matching drawer. A confirmed drawer hands back only its changes, and
 * these go into the draft through change. The new form values then decide the rows, their texts,
 * which ones are disabled and whether there is a problem.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isAC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramsNote } from '@/screens/appliance-dashboard/components/ProgramsNote';
import { Stories } from '@/screens/content/articles/components/Stories';
import { phoneZoneRow } from '../../forms/phoneZoneRow';
import { WaterNote } from '../../forms/WaterNote';
import { getIsItemDisabled } from '../../model/formSteps';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { planProblem } from '../model/planForm';
import { airConditionerRows, headerContent, waterHeaterRows } from '../model/planRows';
import { providerTexts } from '../model/providerTexts';
import type { IdentifiersEnergyOptimized } from '../model/vocabulary';
import { planSections } from './planSections';
import type { usePlanChange } from '../usePlanChange';
import { HolidayNote } from './HolidayNote';
import { ReplacedPlanNote } from './ReplacedPlanNote';

interface Props {
  appliance: ApplianceRecord;
  provider: string | undefined;
  /** The initial values. */
  initial: SchedulingInfo;
  /** The program of the active plan that this one will replace. */
  replaces?: string;
  onSave: (form: SchedulingInfo) => void;
  /**
   * Everything in here is spread onto DraftPage, so submit is kept out; saving goes through onSave
   * instead.
   */
  saving: Omit<ReturnType<typeof usePlanChange>, 'submit'>;
}

/** An energy plan as a list of rows, each one with its drawer. */
export function PlanForm({ appliance, provider, replaces, onSave, saving, ...props }: Props) {
  // Can be missing. ProgramsNote is then shown above the rows, and the drawers get undefined for
  // their commands.
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, appliance.macAddress));
  // Taken once at mount: useState ignores later values of props.initial, so a new object from the
  // parent changes neither the start of the draft nor the stored offset given to phoneZoneRow.
  // Other initial values need a remount.
  const [initial] = useState(props.initial);
  const draft = useDraft(initial);
  // The id of the row whose drawer is open. Undefined means none, so at most one drawer is visible
  // at a time.
  const [section, setSection] = useState<IdentifiersEnergyOptimized>();
  const { values: form, change } = draft;

  const allRows = isAC(appliance.applianceTypeName) ? airConditionerRows(form) : waterHeaterRows;
  // Hidden rows are dropped before the join, so they get neither an item nor a drawer. The fields
  // from planSections are spread last and win over row fields of the same name.
  const rows = allRows.filter(({ hidden }) => !hidden).map((row) => ({ ...row, ...planSections[row.id] }));
  // Passed to each row's valueOf, so that all the texts are worked out for the same minute.
  const now = usePresentMinute();
  // The caller supplies the moment, so the check isn't tied to the minute the rows were drawn
  // with. Without a problem the falsy result is returned as it is and nothing is translated.
  const problemAt = (moment: Date) => {
    const problem = planProblem(form, moment);
    return problem && translate(problem);
  };
  const { title, description } = providerTexts(provider);
  return (
    <>
      <DraftPage
        {...saving}
        draft={draft}
        title={headerContent().headerName}
        isLeftClose
        subtitle={description}
        saveLabel={translate('SMART_ENERGY.PLAN.SAVE')}
        onSave={onSave}
        problem={problemAt}
      >
        {!commands && <ProgramsNote macAddress={appliance.macAddress} />}
        {!saving.isSaving && <ReplacedPlanNote programName={replaces} />}
        <HolidayNote {...appliance} />
        <PageSection title={title}>
          <List.Item>
            {rows.map(({ id, title: name, label, icon, warning, step, valueOf }) => (
              <Item.Semantic
                key={id}
                title={translate(name)}
                description={valueOf?.(form, now) || translate(label)}
                leadingIcon={{ iconMonochromeName: warning ? 'icon.cross.danger' : icon }}
                interactionType="navigation"
                isEnabledByChildren={!step || !getIsItemDisabled(step, form, appliance.series)}
                disabledReason={translate(form.programName ? 'SCHEDULES.SET_BY_PROGRAM' : 'SCHEDULES.CHOOSE_PROGRAM')}
                onPress={() => setSection(id)}
                testID={id}
              />
            ))}
            {phoneZoneRow({
              stored: initial.timezoneOffset,
              value: form.timezoneOffset,
              onChange: (timezoneOffset) => change({ timezoneOffset }),
            })}
          </List.Item>
        </PageSection>
        {!isAC(appliance.applianceTypeName) && <WaterNote appliance={appliance} form={form} />}
        <Stories subject="energyPlan" />
      </DraftPage>
      {rows.map(
        ({ id, title: name, Drawer }) =>
          Drawer && (
            <Drawer
              key={id}
              drawer={{ isVisible: section === id, title: translate(name), onClose: () => setSection(undefined) }}
              form={form}
              appliance={appliance}
              commands={commands}
              onConfirm={(confirmed) => change(confirmed.changes)}
            />
          ),
      )}
    </>
  );
}
