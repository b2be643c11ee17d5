import { translate } from '@/app/core/translate';
import { pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/** An explanation that is shown before the first schedule for a group. */
export const groupScheduleModalData: StepTable = (assets) => [
  {
    ...pictureAsset(assets, 'AC.GROUP.SCHEDULE_MODAL_INFO'),
    title: translate('AC.GROUP_DASHBOARD.SCHEDULE_MODAL_INFO_TITLE'),
    description: translate('AC.GROUP_DASHBOARD.SCHEDULE_MODAL_INFO_DESCRIPTION'),
  },
];
