/*
 * Tells a few phone sizes apart by comparing the window with fixed numbers, on the matching
 * platform only. The exported checks without parameters read the window anew on each call, but a
 * style sheet that calls one while it's created keeps that first answer.
 */
import { Dimensions } from 'react-native';
import { IS_ANDROID, IS_IOS } from '@/platform/platformFlags';

interface Size {
  width: number;
  height: number;
}

/**
 * One matching side is enough, so a window of 812 × 375 in landscape counts as well as 375 × 812.
 */
const isIPhoneXSize = ({ width, height }: Size) => height === 812 || width === 812;
const isIPhoneXrSize = ({ width, height }: Size) => height === 896 || width === 896;
export const isIphoneSE1Size = ({ width, height }: Size) => height === 568 || width === 320;
export const isIphoneSE2Size = ({ width, height }: Size) => height === 1334 || width === 750;
export const isAndroid640 = ({ width, height }: Size) => height === 640 || width === 360;
export const isAndroid760 = ({ width, height }: Size) => height === 760 || width === 360;

/**
 * True as soon as one of the tests accepts the current window.
 */
const fits = (...tests: ((size: Size) => boolean)[]) => tests.some((test) => test(Dimensions.get('window')));

// Older style sheets use these for a few points of padding. New code reads the safe area.
export const isIphoneX = () => IS_IOS && fits(isIPhoneXSize, isIPhoneXrSize);
export const isIphoneSE1 = () => IS_IOS && fits(isIphoneSE1Size);
export const isIphoneSE2 = () => IS_IOS && fits(isIphoneSE2Size);
export const isAndroidMiniSize = () => IS_ANDROID && fits(isAndroid640, isAndroid760);
