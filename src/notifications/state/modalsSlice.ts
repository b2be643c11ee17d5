import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { DishwasherModalType, HpwhModalType, OvenModalType } from '../model/modalTypes';

export const MODALS_STATE_KEY = 'modals';

interface ModalsState {
  isVisible: boolean;
  isFunctionNotAvailableVisible: boolean;
  oven: Record<OvenModalType, boolean>;
  hpwh: Record<HpwhModalType, boolean>;
  /** With what the modal offers to do, as whoever raises it has set it. */
  dishWasher: Record<Exclude<DishwasherModalType, 'action'>, boolean> & { action: unknown };
}

const initialState: ModalsState = {
  isVisible: false,
  isFunctionNotAvailableVisible: false,
  oven: { waterDischargeInProgressVisible: false, waterDischargeFinishedVisible: false },
  hpwh: { commandFailedModal: false },
  dishWasher: {
    missingSaltWithSensorVisible: false,
    missingSaltWithoutSensorVisible: false,
    missingRinseAidVisible: false,
    autoCycleStatistics: false,
    action: {},
  },
};

type Flags<Group extends keyof ModalsState> = PayloadAction<Partial<ModalsState[Group]>>;

export const modalsSlice = defineSlice({
  name: MODALS_STATE_KEY,
  initialState,
  reducers: {
    /** The program lists show their search by this flag. */
    setModal(state, { payload }: PayloadAction<boolean>) {
      state.isVisible = payload;
    },
    setFunctionNotAvaiableVisibility(state, { payload }: PayloadAction<boolean>) {
      state.isFunctionNotAvailableVisible = payload;
    },
    setOvenModal(state, { payload }: Flags<'oven'>) {
      Object.assign(state.oven, payload);
    },
    setHpwhCommandFailedModal(state, { payload }: Flags<'hpwh'>) {
      Object.assign(state.hpwh, payload);
    },
    setDishwasherModal(state, { payload }: Flags<'dishWasher'>) {
      Object.assign(state.dishWasher, payload);
    },
    setDishwasherModalAction(state, { payload }: Flags<'dishWasher'>) {
      Object.assign(state.dishWasher, payload);
    },
  },
  selectors: {
    getModalVisible: (state) => state.isVisible,
    getModalFunctionNotAvailable: (state) => state.isFunctionNotAvailableVisible,
    getHpWHCommandFailedModal: (state) => state.hpwh.commandFailedModal,
    getOvenModals: (state) => state.oven,
    getOvenModalDischargeProgress: (state) => state.oven.waterDischargeInProgressVisible,
    getOvenModalDischargeFinished: (state) => state.oven.waterDischargeFinishedVisible,
    getDishWasherModals: (state) => state.dishWasher,
    getDishWasherModalsAction: (state) => state.dishWasher.action,
  },
});

const { actions } = modalsSlice;

interface ModalFlag<Type> {
  type: Type;
  isVisible: boolean;
}

export const { setModal, setFunctionNotAvaiableVisibility: setFunctionNotAvailable } = actions;
export const setOvenModal = ({ type, isVisible }: ModalFlag<OvenModalType>) =>
  actions.setOvenModal({ [type]: isVisible });
export const setDishWasherModal = ({ type, isVisible }: ModalFlag<DishwasherModalType>) =>
  actions.setDishwasherModal({ [type]: isVisible });
export const setHpWhModal = ({ type, isVisible }: ModalFlag<HpwhModalType>) =>
  actions.setHpwhCommandFailedModal({ [type]: isVisible });
export const setDishWasherModalAction = (action: unknown) => actions.setDishwasherModalAction({ action });
