import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { catchError, defer, firstValueFrom, map, takeUntil } from 'rxjs';
import { Service } from '@/app/core/Service';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { fromBase64 } from '@/platform/files/base64';
import { LocalPath } from '../../radio/model/accessPoints';
import { isMeantAppliance } from '../../radio/isMeantAppliance';
import { isRefused, readLog } from '../../radio/model/FirmwareLog';
import { askAppliance, objectIn, WifiEnrollService } from '../../radio/WifiEnrollService';
import type { FirmwareFile } from './model/firmwareRecords';

/** Downloads a firmware file from the cloud and uploads it to the appliance. The file is deleted with the service. */
export class UpdateFirmwareService extends Service {
  private held?: FirmwareFile & { base64: string };

  /** Fails if the file's checksum is wrong. */
  async downloadFileOta(file: FirmwareFile) {
    const files = FileSystemService.getInstance();
    const path = `${files.appDirs.CacheDir}firmware-${Date.now()}.bin`;
    await files.fetch(file.url, path);
    const base64 = await files.readFile(path, { encoding: 'base64' }).finally(() => files.deleteFile(path));
    if (bytesToHex(md5(fromBase64(base64))) !== file.md5.toLowerCase()) throw new Error('The firmware file is damaged');
    this.held = { ...file, base64 };
  }

  /** Checks the appliance's identity, as the phone may have joined a neighbour's access point. */
  async meetAppliance() {
    const held = this.heldFile();
    const service = WifiEnrollService.getInstance();
    // This access point may only tell how the update is getting on.
    const status$ = defer(() => this.readLocalOTAStatus()).pipe(map(objectIn));
    const greeting$ = service.greet(service.askForLog().pipe(catchError(() => status$)));
    const log = readLog(await firstValueFrom(greeting$.pipe(takeUntil(this.destroyed$))));
    if (!(await isMeantAppliance(held, log))) throw new Error('Another appliance has answered');
  }

  async handOver() {
    const held = this.heldFile();
    const query = `version=${encodeURIComponent(held.version)}&md5=${encodeURIComponent(held.md5)}`;
    const { data } = await askAppliance(`${LocalPath.firmware}?${query}`, held.base64);
    if (isRefused(data)) throw new Error('The appliance has refused the firmware file');
  }

  readLocalOTAStatus() {
    return askAppliance(LocalPath.updateStatus);
  }

  protected override onDestroy() {
    this.held = undefined;
  }

  private heldFile() {
    if (!this.held) throw new Error('No firmware file has been downloaded, or the update has been left');
    return this.held;
  }
}
