import { defineSlot } from './points';
import { Service } from './Service';
import { withoutSecrets } from './withoutSecrets';

export type LogLevel = 'log' | 'warn' | 'error' | 'marker';

/** Writes the log's text into a file of the document directory; false when it can't. */
export type LogFileWriter = (fileName: string, text: string) => Promise<boolean>;

/** Without a writer no log file can be made. */
export const logFile = defineSlot<{ write?: LogFileWriter }>({});

const KEPT_ENTRIES = 2000;
/**
 * Entries are serialised in batches after this delay: logging doesn't block, and secrets don't stay in memory for long.
 */
const WAIT_MS = 500;

/** Keeps the newest entries of the log, from which the file is made that a user may send. */
export class LoggerService extends Service {
  static override readonly outlivesSession = true;
  /** Prints entries as they come, for developers; in a production build only if `KUV_PRINTS_LOG` is set at its start. */
  static print =
    'KUV_PRINTS_LOG' in globalThis || (process.env.NODE_ENV !== 'production' && process.env.NODE_ENV !== 'test');

  private entries: string[] = [];
  private readonly waiting: { at: Date; level: LogLevel; values: unknown[] }[] = [];
  private timer?: ReturnType<typeof setTimeout>;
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
    return logFile.write !== undefined;
  }

  /** Writes what is kept into a new file, named after the account and the time. */
  async createFile(accountId: string): Promise<boolean> {
    if (!logFile.write || this.getEntries().length === 0) return false;
    this.fileName = `kuv-${accountId.replace(/\W/g, '')}-${new Date().toISOString().replace(/\W/g, '')}.log`;
    return logFile.write(this.fileName, this.entries.join('\n')).catch(() => false);
  }

  getEntries(): readonly string[] {
    this.write();
    return this.entries;
  }

  /** The next person's log begins empty. */
  empty() {
    this.entries = [];
    this.waiting.length = 0;
    this.fileName = '';
  }

  private record(level: LogLevel, values: unknown[]) {
    if (LoggerService.print)
      console[level === 'marker' ? 'log' : level](...values.map((value) => withoutSecrets(value)));
    this.waiting.push({ at: new Date(), level, values });
    this.timer ??= setTimeout(() => this.write(), WAIT_MS);
  }

  /** Serialises the queued entries, with secrets masked. */
  private write() {
    clearTimeout(this.timer);
    this.timer = undefined;
    for (const { at, level, values } of this.waiting.splice(0)) {
      try {
        const texts = values
          .map((value) => withoutSecrets(value))
          .map((value) => (typeof value === 'string' ? value : JSON.stringify(value)));
        this.entries.push(`${at.toISOString()} ${level.toUpperCase()} ${texts.join(' ')}`);
      } catch {
        // An entry that can't be serialised is dropped; the others still get into the log.
      }
    }
    if (this.entries.length > KEPT_ENTRIES * 2) this.entries = this.entries.slice(-KEPT_ENTRIES);
  }

  protected override onDestroy() {
    clearTimeout(this.timer);
  }
}
