import { sign } from './createTokens';
import type { Person } from './Person';

const MAX_FAILURES = 10;
const PAUSE_MS = 30_000;

const keyOf = (email: unknown) => String(email).trim().toLowerCase();

/** Everybody who has an account, and who may sign in. */
export class People {
  private readonly byEmail = new Map<string, Person>();
  private readonly failures = new Map<string, { count: number; lastAt: number }>();
  /** Hashed, since somebody may register with a password that they use elsewhere. */
  private readonly passwords = new WeakMap<Person, string>();

  add(person: Person, password: string) {
    this.byEmail.set(keyOf(person.email), person);
    this.setPassword(person, password);
  }

  setPassword(person: Person, password: string) {
    this.passwords.set(person, sign(password));
  }

  find(email: unknown) {
    return this.byEmail.get(keyOf(email));
  }

  all() {
    return [...this.byEmail.values()];
  }

  /** An address is blocked for a while after too many wrong passwords. */
  isBlocked(email: string) {
    const { count = 0, lastAt = 0 } = this.failures.get(keyOf(email)) ?? {};
    return count >= MAX_FAILURES && Date.now() - lastAt < PAUSE_MS;
  }

  /** The person whom these credentials belong to, if any. */
  authenticate(email: string, password: unknown): Person | undefined {
    const person = this.find(email);
    if (person?.isConfirmed && this.passwords.get(person) === sign(String(password))) {
      this.failures.delete(keyOf(email));
      return person;
    }
    const { count = 0 } = this.failures.get(keyOf(email)) ?? {};
    this.failures.set(keyOf(email), { count: count + 1, lastAt: Date.now() });
    return undefined;
  }
}
