import { Service } from './Service';
import { withoutSecrets } from './withoutSecrets';

export type LogLevel = 'log' | 'warn' | 'error' | 'marker';

/** Writes the log's text into a file of the document directory; false when it can't. */
export type LogFileWriter = (fileName: string, text: string) => Promise<boolean>;

const KEPT_ENTRIES = 2000;

/** Keeps the newest entries of the log, from which the file is made that a user may send. */
export class LoggerService extends Service {
  static override readonly outlivesSession = true;
  /** Set by the file system service; without it no log file can be made. */
  static writeFile: LogFileWriter | undefined;
  /** Prints entries as they come, for developers. */
  static print = process.env.NODE_ENV !== 'production' && process.env.NODE_ENV !== 'test';

  private entries: string[] = [];
  private fileName = '';

  log(...values: unknown[]) {
    this.record('log', values);
  }

  warn(...values: unknown[]) {
    this.record('warn', values);
  }

  error(...values: unknown[]) {
    this.record('error', values);
  }

  logMarker(marker: unknown) {
    this.record('marker', [marker]);
  }

  getFileName() {
    return this.fileName;
  }

  getCustomLoggerEnabled() {
    return LoggerService.writeFile !== undefined;
  }

  /** Writes what is kept into a new file, named after the account and the time. */
  async createFile(accountId: string): Promise<boolean> {
    if (!LoggerService.writeFile || this.entries.length === 0) return false;
    this.fileName = `kuv-${accountId.replace(/\W/g, '')}-${new Date().toISOString().replace(/\W/g, '')}.log`;
    return LoggerService.writeFile(this.fileName, this.entries.join('\n')).catch(() => false);
  }

  getEntries(): readonly string[] {
    return this.entries;
  }

  private record(level: LogLevel, values: unknown[]) {
    try {
      const safe = values.map((value) => withoutSecrets(value));
      if (LoggerService.print) console[level === 'marker' ? 'log' : level](...safe);
      const texts = safe.map((value) => (typeof value === 'string' ? value : JSON.stringify(value)));
      this.entries.push(`${new Date().toISOString()} ${level.toUpperCase()} ${texts.join(' ')}`);
      if (this.entries.length > KEPT_ENTRIES * 2) this.entries = this.entries.slice(-KEPT_ENTRIES);
    } catch {
      // A value that can't be written must not break the code that logs it.
    }
  }
}
