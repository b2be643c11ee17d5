// The colours of the illustrations, and some more.
export { blue, coral, deepBlue, green, ink, pale, shade, tint, white, yellow } from '../../icons/model/sceneParts.ts';

export const steel = '#E4EDF3';
export const glass = '#1D5572';
export const mist = '#7FA9C1';
export const water = '#5EC3EE';
export const orange = '#FF9440';
export const cream = '#FFEFC2';
export const crust = '#E0A15E';
export const wine = '#B83A5E';
