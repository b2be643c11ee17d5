/*
 * Opens the remote control help, with a separate screen for types that isNC accepts.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { isNC } from '@/appliances/model/ApplianceType';

export const openRemoteControlHelp = (type: string | undefined) =>
  NavigationService.navigate(isNC(type) ? 'RemoteControlActivation' : 'NoRemoteControlAppliance');
