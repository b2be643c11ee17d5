import type { Action } from '@reduxjs/toolkit';
import { defineEpic } from '@/app/core/defineEpic';
import { enrollmentActions } from '../../state/enrollmentSlice';
import { easyEnrollSlice } from '../state/easyEnrollSlice';
import { stdEnrollSlice } from '../state/stdEnrollSlice';
import { WifiService } from '../WifiService';
import { attemptEnds } from './attemptEnds';

const resets = [enrollmentActions.resetEnrollmentData, enrollmentActions.cleanEnrollmentStore];

export const releaseEpics = [
  defineEpic<Action>('leaveAccessPoint', [...attemptEnds, ...resets], 'sideBySide', () => {
    void WifiService.getInstance().leaveAppliance();
  }),

  defineEpic<Action>('resetRadios', resets, 'inTurn', () => [
    easyEnrollSlice.actions.resetEasyEnroll(),
    stdEnrollSlice.actions.setWifiStatus(null),
  ]),
];
