import { randomInt } from 'node:crypto';

export interface Mail {
  to: string;
  subject: string;
  code: string;
  sentAt: string;
}

/** The e-mails that the cloud would send. They hold one-time codes. */
export class Mailbox {
  readonly mails: Mail[] = [];
  private readonly onMail: (mail: Mail) => void;

  constructor(onMail: (mail: Mail) => void = () => {}) {
    this.onMail = onMail;
  }

  /** Sends a new code and returns it. */
  sendCode(to: string, subject: string) {
    const mail = { to, subject, code: String(randomInt(100_000, 1_000_000)), sentAt: new Date().toISOString() };
    this.mails.push(mail);
    this.onMail(mail);
    return mail.code;
  }
}
