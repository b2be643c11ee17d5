import type { Action } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramsNote } from '@/screens/appliance-dashboard/components/ProgramsNote';
import type { FormStep } from '../model/formSteps';
import { getPageText } from '../model/formTexts';
import type { SchedulingInfo } from '../model/schedulingInfo';
import type { Identifiers } from '../model/vocabulary';
import { scheduleSlice } from '../state/scheduleSlice';
import { useScheduleChange } from '../useScheduleChange';
import { DeleteScheduleQuestion } from './DeleteScheduleQuestion';
import type { Confirmed } from './model/confirmScheduleDrawer';
import type { StepDrawerProps, StepDrawers } from './model/StepDrawer';
import { PricesOfTheDay } from './PricesOfTheDay';
import { StepRow } from './StepRow';
import { useSchedulingConflict } from './useSchedulingConflict';

interface Props {
  appliance: StepDrawerProps['appliance'];
  /** What it opens with. */
  initial: SchedulingInfo;
  isSmartTariff?: boolean;
  stepsOf: (form: SchedulingInfo) => readonly FormStep[];
  drawers: StepDrawers;
  /** The key of why it can't be saved. */
  problemOf: (form: SchedulingInfo) => string | undefined;
  collides: (form: SchedulingInfo) => boolean;
  saveOf: (form: SchedulingInfo) => Action;
  /** When the cloud has agreed. */
  onSaved?: (form: SchedulingInfo) => void;
  /** Of a stored schedule, which is only shown until the person wants to edit it. */
  deletion?: Action;
  onDeleted?: (form: SchedulingInfo) => void;
}

/** A schedule as a list of steps, each with its drawer. */
export function ScheduleForm(props: Props) {
  const { appliance, isSmartTariff, stepsOf, drawers, problemOf, collides, saveOf, deletion } = props;
  const { onSaved = NavigationService.goBack, onDeleted = NavigationService.goBack } = props;
  const dispatch = useAppDispatch();
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, appliance.macAddress));
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const { openSchedulingConflictModal } = useSchedulingConflict();
  const [initial] = useState(props.initial);
  const draft = useDraft(initial);
  const [isEditing, setIsEditing] = useState(!deletion);
  const [isAskingToDelete, setIsAskingToDelete] = useState(false);
  const [body, setBody] = useState<Identifiers>();
  const { values: form, changes, change } = draft;

  useEffect(
    () => void dispatch(scheduleSlice.actions.setSchedulingInfo({ ...initial, ...changes })),
    [dispatch, initial, changes],
  );

  /** Nothing has come of the button: the page draws again, and asks again before it's left. */
  const keepDraft = () => change({});

  function save() {
    // The chosen minute may have passed since the page was drawn.
    if (problemOf(form)) return keepDraft();
    const send = () => submit(saveOf(form), () => onSaved(form));
    if (collides(form)) openSchedulingConflictModal(send, keepDraft);
    else send();
  }
  function confirm(confirmed: Confirmed) {
    change(confirmed.changes);
    setBody(confirmed.next);
  }

  const steps = stepsOf(form);
  const problem = isEditing ? problemOf(form) : undefined;
  const { titlePage, subtitleOfPage } = getPageText(appliance.applianceTypeName, false, isSmartTariff);
  return (
    <>
      <DraftPage
        draft={draft}
        subtitle={isEditing ? translate(subtitleOfPage) : undefined}
        saveLabel={translate(isEditing ? 'OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE' : 'GLOBALS.GENERAL.EDIT')}
        onSave={isEditing ? save : () => setIsEditing(true)}
        problem={problem && translate(problem)}
        isSaving={isSaving}
        hasFailed={hasFailed}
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
          </List.Item>
        </PageSection>
        {isSmartTariff && <PricesOfTheDay start={form.time.startTime || form.startTime} />}
      </DraftPage>
      {Object.entries(drawers).map(([id, Drawer]) => (
        <Drawer
          key={id}
          drawer={{
            isVisible: body === id,
            title: translate(steps.find((step) => step.id === id)?.title ?? ''),
            // A drawer that has led on to the next may report its closing late.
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
          setIsAskingToDelete(false);
          if (isConfirmed && deletion) submit(deletion, () => onDeleted(initial));
          else keepDraft();
        }}
      />
    </>
  );
}
