/*
 * Describes the settings pages of ovens and microwaves. Both share the light row and the
 * end-of-cycle notice, and `withQuestions` adds the prompts that fit each family.
 */
import { Screen } from '@/app/core/Screen';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light } from '../../settings/model/heldSettings';
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';
import { withQuestions } from '../../settings/withQuestions';
import { MICROWAVE_START_MESSAGE, START_MESSAGE, STOP_MESSAGE } from './model/vocabulary';
import { HIDE_PROBE_REMINDER } from './probe/model/promptKeys';

const cooking: FamilySettings = { rows: () => [light], notices: [endOfCycle] };

/**
 * The probe reminder is an oven's prompt, so the microwave's list below lacks it.
 */
const oven = withQuestions([START_MESSAGE, STOP_MESSAGE, HIDE_PROBE_REMINDER], cooking);

const OV: FamilySettings<{ asksFirst: boolean; hasCamera: boolean }> = {
  ...oven,
  // This replaces the `select` spread in above, so it must call that one and keep its result.
  // Without it the facts for the questions would be lost.
  select: (state, id) => ({ ...oven.select!(state, id), hasCamera: !!getIntegratedCameraMacAddress(state) }),
  unpairingCard: ({ hasCamera }) =>
    hasCamera
      ? {
          title: 'OV.UNPAIRING.TITLE',
          description: 'OV.UNPAIRING.TEXT',
          link: { label: 'OV.DASHBOARD_MENU.GALLERY_CEW', route: Screen.AppGallery },
        }
      : undefined,
};

export const settings = {
  OV,
  MW: withQuestions([MICROWAVE_START_MESSAGE, STOP_MESSAGE], cooking),
};
