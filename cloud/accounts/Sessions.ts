import { createHash, randomUUID } from 'node:crypto';
import type { SessionTokens } from '@/services/model/ciamEndpoints';
import { createTokens } from './createTokens';
import type { Person } from './Person';

const TOKEN_LIFETIME_MS = 60 * 60_000;

export interface Session {
  id: string;
  person: Person;
  /** The code that was sent and isn't confirmed yet. */
  awaitedCode?: string;
  /** The PKCE challenge (SHA-256 of the verifier). The tokens can be requested with the verifier, once. */
  challenge?: string;
}

const challengeOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

/** Who is signed in, and which tokens hold. */
export class Sessions {
  private readonly byId = new Map<string, Session>();
  /** The key contains the token's kind, so that one kind can't be used for another. */
  private readonly byToken = new Map<string, { session: Session; expiresAt: number }>();
  /** Set by tests, to simulate the end of a session. */
  refusesRefreshes = false;

  open(person: Person, rest: Partial<Session> = {}): Session {
    const session = { id: randomUUID(), person, ...rest };
    this.byId.set(session.id, session);
    return session;
  }

  /** Creates a session without a sign-in, and returns its tokens. */
  start(person: Person) {
    return this.issue(this.open(person));
  }

  find(id: unknown) {
    return this.byId.get(String(id));
  }

  /**
   * Returns the first tokens of a session, if the verifier is correct. The session gets another id, which refreshes them:
   * the first one may have been in the address of a redirect, where others can read it.
   */
  giveTokens(id: unknown, verifier: unknown): { session: Session; tokens: SessionTokens } | undefined {
    const session = this.find(id);
    if (!session?.challenge || session.awaitedCode || challengeOf(String(verifier)) !== session.challenge)
      return undefined;
    session.challenge = undefined;
    this.byId.delete(session.id);
    session.id = randomUUID();
    this.byId.set(session.id, session);
    return { session, tokens: this.issue(session) };
  }

  refresh(id: unknown): SessionTokens | undefined {
    const session = this.find(id);
    const isSignedIn = session && !session.awaitedCode && !session.challenge;
    return isSignedIn && !this.refusesRefreshes ? this.issue(session) : undefined;
  }

  /** The session of a token; undefined if the token is invalid or expired. */
  ofToken(kind: keyof SessionTokens, token: unknown): Session | undefined {
    const { session, expiresAt = 0 } = this.byToken.get(`${kind} ${String(token)}`) ?? {};
    return expiresAt > Date.now() ? session : undefined;
  }

  end(id: unknown) {
    const session = this.find(id);
    this.byId.delete(String(id));
    this.forgetTokens((owner) => owner === session);
  }

  /** Ends all sessions of a person, for example after a change of the password. */
  endAllOf(person: Person) {
    for (const session of this.byId.values()) if (session.person === person) this.end(session.id);
  }

  /** Lets all tokens expire; the sessions can still be refreshed. */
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
