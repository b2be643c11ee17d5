/*
 * Runs a schedule form from its initial values to the saved or deleted schedule, while the props
 * supply what differs between appliances. The draft holds the values, `stepsOf` turns them into
 * rows, and pressing a row opens the drawer with the same id. A confirmed drawer changes the draft
 * and may open the next one. Saving checks for collisions first and submits directly or through
 * the conflict dialog. With a `deletion` the form starts read-only, and its main button first
 * switches to editing.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState, type ComponentType } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramsNote } from '@/screens/appliance-dashboard/components/ProgramsNote';
import type { FormStep } from '../model/formSteps';
import { getPageText } from '../model/formTexts';
import type { SchedulingInfo } from '../model/schedulingInfo';
import type { Identifiers } from '../model/vocabulary';
import { useScheduleChange } from '../useScheduleChange';
import { DeleteScheduleQuestion } from './DeleteScheduleQuestion';
import type { Confirmed } from './model/confirmScheduleDrawer';
import type { StepDrawerProps, StepDrawers } from './model/StepDrawer';
import { phoneZoneRow } from './phoneZoneRow';
import { PricesOfTheDay } from './PricesOfTheDay';
import { StepRow } from './StepRow';
import { useSchedulingConflict } from './useSchedulingConflict';

/**
 * Passed to `Notes` with the draft's current values, so a note can change while the person is
 * editing.
 */
export interface FormNotesProps {
  appliance: StepDrawerProps['appliance'];
  form: SchedulingInfo;
  isSmartTariff: boolean;
}

interface Props {
  /**
   * Its type chooses the page's texts, its address finds the commands, and its series can disable
   * a step.
   */
  appliance: StepDrawerProps['appliance'];
  /** The initial values. */
  initial: SchedulingInfo;
  /**
   * Changes the texts, adds the prices of the day and is handed to `Notes`. It doesn't change the
   * steps: `stepsOf` has to take care of that itself.
   */
  isSmartTariff?: boolean;
  /**
   * Called on each render with the current values, so steps can appear and disappear as the form
   * changes.
   */
  stepsOf: (form: SchedulingInfo) => readonly FormStep[];
  /** What to know before saving, below the steps. */
  Notes?: ComponentType<FormNotesProps>;
  /**
   * Keyed by the id of a step. Pressing a step that has no entry here opens nothing.
   */
  drawers: StepDrawers;
  /** Returns the text key of why the form can't be saved now; undefined if it can. */
  problemOf: (form: SchedulingInfo) => string | undefined;
  /**
   * Asked on saving, not while editing. If true, the conflict dialog comes before the request.
   */
  collides: (form: SchedulingInfo) => boolean;
  /** `shown` holds the initial values: a stored schedule only gets what has changed since. */
  saveOf: (form: SchedulingInfo, shown: SchedulingInfo) => Action;
  /** Called when the cloud has saved it. By default the page closes. */
  onSaved?: (form: SchedulingInfo) => void;
  /** The action that deletes a stored schedule. With it the form is read-only until "Edit" is pressed. */
  deletion?: Action;
  /** Called once it's deleted, before the page closes. */
  onDeleted?: (form: SchedulingInfo) => void;
}

/** A schedule as a list of steps, each with its drawer. */
export function ScheduleForm(props: Props) {
  const { appliance, isSmartTariff = false, Notes, stepsOf, drawers, problemOf, collides, saveOf, deletion } = props;
  const closePage = useClosePage();
  // The default is wrapped in a function so that `closePage` doesn't receive the form as its
  // argument; it takes a number of pages.
  const { onSaved = () => closePage(), onDeleted } = props;
  // While the commands are missing, `ProgramsNote` appears above the steps, and the drawers get
  // the missing value as it is.
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, appliance.macAddress));
  const { submit, ...saving } = useScheduleChange();
  const { openSchedulingConflictModal } = useSchedulingConflict();
  // Kept from the first render. The callers build a new object each time they render, but saving
  // has to compare with what was first shown. New initial values therefore need a new `key`.
  const [initial] = useState(props.initial);
  const draft = useDraft(initial);
  // Without a `deletion`, as for a new schedule, editing is on from the start. Nothing turns it
  // off again while the form is mounted.
  const [isEditing, setIsEditing] = useState(!deletion);
  const [isAskingToDelete, setIsAskingToDelete] = useState(false);
  // The id of the step whose drawer is open, or undefined. A single value means that two drawers
  // can't be open together.
  const [body, setBody] = useState<Identifiers>();
  const { values: form, change } = draft;

  function save() {
    // Holds the values from the moment of pressing the button. If the conflict dialog calls it
    // later, the same values are saved and passed to `onSaved`.
    const send = () => submit(saveOf(form, initial), () => onSaved(form));
    // Nothing is submitted here on a collision: the dialog gets `send` and decides whether to call
    // it.
    if (collides(form)) openSchedulingConflictModal(send);
    else send();
  }
  // A drawer can lead straight to another step by naming it in `next`; without one, `body` becomes
  // undefined and the drawer closes.
  function confirm(confirmed: Confirmed) {
    change(confirmed.changes);
    setBody(confirmed.next);
  }

  const steps = stepsOf(form);
  // Gives no problem while read-only, so a stored schedule that couldn't be saved as it stands can
  // still be opened for editing.
  const problemNow = () => {
    const problem = isEditing && problemOf(form);
    return problem ? translate(problem) : undefined;
  };
  const { titlePage, subtitleOfPage } = getPageText(appliance.applianceTypeName, false, isSmartTariff);
  // The drawers stay mounted beside the page and differ in `isVisible`, including those whose step
  // isn't in the list now. For the prices, the start of the time span comes first, and the single
  // start time is the fallback.
  return (
    <>
      <DraftPage
        {...saving}
        draft={draft}
        subtitle={isEditing ? translate(subtitleOfPage) : undefined}
        saveLabel={translate(isEditing ? 'OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE' : 'GLOBALS.GENERAL.EDIT')}
        onSave={isEditing ? save : () => setIsEditing(true)}
        problem={problemNow}
        removeButton={
          deletion && { label: translate('GLOBALS.GENERAL.DELETE_SCHEDULE'), onPress: () => setIsAskingToDelete(true) }
        }
      >
        {!commands && <ProgramsNote macAddress={appliance.macAddress} />}
        <PageSection title={translate(titlePage)}>
          <List.Item>
            {steps.map((step) => (
              <StepRow
                key={step.id}
                step={step}
                form={form}
                series={appliance.series}
                onPress={isEditing ? () => setBody(step.id) : undefined}
              />
            ))}
            {isEditing &&
              phoneZoneRow({
                stored: initial.timezoneOffset,
                value: form.timezoneOffset,
                // Changes only the draft; like the other values, the zone is sent on saving.
                onChange: (timezoneOffset) => change({ timezoneOffset }),
              })}
          </List.Item>
        </PageSection>
        {isSmartTariff && <PricesOfTheDay start={form.time.startTime || form.startTime} />}
        {isEditing && Notes && <Notes appliance={appliance} form={form} isSmartTariff={isSmartTariff} />}
      </DraftPage>
      {Object.entries(drawers).map(([id, Drawer]) => (
        <Drawer
          key={id}
          drawer={{
            isVisible: body === id,
            title: translate(steps.find((step) => step.id === id)?.title ?? ''),
            // Ignores the late `onClose` of a drawer that has already been replaced by the next one.
            onClose: () => setBody((open) => (open === id ? undefined : open)),
          }}
          form={form}
          appliance={appliance}
          commands={commands}
          onConfirm={confirm}
        />
      ))}
      <DeleteScheduleQuestion
        isVisible={isAskingToDelete}
        onAnswer={(isConfirmed) => {
          // Hides the question for either answer; without this it would stay open after a refusal.
          setIsAskingToDelete(false);
          // `onDeleted` gets the initial values and not the draft, which may hold edits that were
          // never saved.
          if (isConfirmed && deletion) submit(deletion, closePage, () => onDeleted?.(initial));
        }}
      />
    </>
  );
}
