import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { DishwasherModalType, OvenModalType } from '../model/modalTypes';

export const MODALS_STATE_KEY = 'modals';

interface ModalsState {
  isVisible: boolean;
  isFunctionNotAvailableVisible: boolean;
  oven: Record<OvenModalType, boolean>;
  /** `action` is the action that the modal offers, set by the code that opens it. */
  dishWasher: Record<Exclude<DishwasherModalType, 'action'>, boolean> & { action: unknown };
}

const initialState: ModalsState = {
  isVisible: false,
  isFunctionNotAvailableVisible: false,
  oven: { waterDischargeInProgressVisible: false, waterDischargeFinishedVisible: false },
  dishWasher: {
    missingSaltWithSensorVisible: false,
    missingSaltWithoutSensorVisible: false,
    missingRinseAidVisible: false,
    autoCycleStatistics: false,
    action: {},
  },
};

const to = settersOf<ModalsState>();

type Flags<Group extends keyof ModalsState> = PayloadAction<Partial<ModalsState[Group]>>;

export const modalsSlice = defineSlice({
  name: MODALS_STATE_KEY,
  initialState,
  reducers: {
    /** Shows or hides the search of the program lists. */
    setModal: to('isVisible'),
    setFunctionNotAvaiableVisibility: to('isFunctionNotAvailableVisible'),
    setOvenModal(state, { payload }: Flags<'oven'>) {
      Object.assign(state.oven, payload);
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
export const setDishWasherModalAction = (action: unknown) => actions.setDishwasherModalAction({ action });
