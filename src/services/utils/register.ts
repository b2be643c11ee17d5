import { switchMap, throwError } from 'rxjs';
import { LoggerService } from '@/app/core/LoggerService';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';
import { phonePosition } from '../configuration/phonePosition';
import { connectivityEpics } from './connectivityEpics';
import { contentEpics } from './contentEpics';
import { deviceEpics } from './deviceEpics';
import { keptEpics } from './keptEpics';
import { languageEpics } from './languageEpics';
import { utilsStartEpics } from './startEpics';

/** Nobody is asked for the permission on the way. */
phonePosition.read = () =>
  PermissionsService.getInstance()
    .checkOnly('location')
    .pipe(
      switchMap((status) =>
        status === 'granted'
          ? GeolocationService.getInstance().getCurrentPosition({ enableHighAccuracy: true })
          : throwError(() => new Error('The phone may not tell where it is')),
      ),
    );

LoggerService.writeFile = async (name, text) => {
  const files = FileSystemService.getInstance();
  await files.writeFile(files.appDirs.DocumentDir + name, text);
  return true;
};

export const utilsEpics = [
  ...utilsStartEpics,
  ...connectivityEpics,
  ...deviceEpics,
  ...contentEpics,
  ...keptEpics,
  ...languageEpics,
];
