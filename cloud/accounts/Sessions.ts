import { createHash, randomUUID } from 'node:crypto';
import type { SessionTokens } from '@/services/model/ciamEndpoints';
import { createTokens } from './createTokens';
import type { Person } from './Person';

const TOKEN_LIFETIME_MS = 60 * 60_000;

export interface Session {
  id: string;
  person: Person;
  /** A code that was sent and hasn't come back yet. */
  awaitedCode?: string;
  /** SHA-256 of the verifier for which the tokens are given out, once. */
  challenge?: string;
}

const challengeOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

/** Who is signed in, and which tokens hold. */
export class Sessions {
  private readonly byId = new Map<string, Session>();
  /** By what a token is for and the token itself: none can stand in for another. */
  private readonly byToken = new Map<string, { session: Session; expiresAt: number }>();
  /** Switched by whoever tries how the app takes the end of a session. */
  refusesRefreshes = false;

  open(person: Person, rest: Partial<Session> = {}): Session {
    const session = { id: randomUUID(), person, ...rest };
    this.byId.set(session.id, session);
    return session;
  }

  /** The tokens of a new session, for whoever needn't sign in. */
  start(person: Person) {
    return this.issue(this.open(person));
  }

  find(id: unknown) {
    return this.byId.get(String(id));
  }

  /** The first tokens of a session, for the holder of the verifier. */
  giveTokens(id: unknown, verifier: unknown): { session: Session; tokens: SessionTokens } | undefined {
    const session = this.find(id);
    if (!session?.challenge || session.awaitedCode || challengeOf(String(verifier)) !== session.challenge)
      return undefined;
    session.challenge = undefined;
    return { session, tokens: this.issue(session) };
  }

  refresh(id: unknown): SessionTokens | undefined {
    const session = this.find(id);
    const isSignedIn = session && !session.awaitedCode && !session.challenge;
    return isSignedIn && !this.refusesRefreshes ? this.issue(session) : undefined;
  }

  /** The session that a token belongs to, while it holds. */
  ofToken(kind: keyof SessionTokens, token: unknown): Session | undefined {
    const { session, expiresAt = 0 } = this.byToken.get(`${kind} ${String(token)}`) ?? {};
    return expiresAt > Date.now() ? session : undefined;
  }

  end(id: unknown) {
    const session = this.find(id);
    this.byId.delete(String(id));
    this.forgetTokens((owner) => owner === session);
  }

  /** Ends every session of a person, as a new password does. */
  endAllOf(person: Person) {
    for (const session of this.byId.values()) if (session.person === person) this.end(session.id);
  }

  /** From now on every token counts as expired; the sessions can still be refreshed. */
  expireTokens() {
    this.forgetTokens(() => true);
  }

  private issue(session: Session) {
    const expiresAt = Date.now() + TOKEN_LIFETIME_MS;
    const tokens = createTokens(session.person, expiresAt);
    for (const [kind, token] of Object.entries(tokens)) this.byToken.set(`${kind} ${token}`, { session, expiresAt });
    return tokens;
  }

  private forgetTokens(isMeant: (session: Session) => boolean) {
    for (const [token, { session }] of this.byToken) if (isMeant(session)) this.byToken.delete(token);
  }
}
