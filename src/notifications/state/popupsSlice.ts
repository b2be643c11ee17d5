import { defineSlice, request, settersOf } from '@/app/core/defineSlice';

export const POPUPS_STATE_KEY = 'popups';

/** The hints that the person has hidden permanently, by the names that their screens use. */
export type HiddenPopups = Readonly<Record<string, boolean>>;

export const popupsSlice = defineSlice({
  name: POPUPS_STATE_KEY,
  initialState: { hiddenPopups: {} as HiddenPopups },
  reducers: {
    retrievePopups: request(),
    setPopups: settersOf<{ hiddenPopups: HiddenPopups }>()('hiddenPopups'),
    hidePopup: request<string>(),
    /** Brings a dismissed hint back. */
    showPopup: request<string>(),
  },
  selectors: {
    allPopups: (state) => state.hiddenPopups,
    getPopup: (state, name: string) => Object.hasOwn(state.hiddenPopups, name) && !!state.hiddenPopups[name],
  },
});
