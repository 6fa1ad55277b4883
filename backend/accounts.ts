/*
 * Keeps the accounts in a table by uid, and finds them by address or by outside service with a
 * search through all entries. Addresses are normalised on the way in and when searched for, so
 * both sides compare alike. Passwords are stored as they are handed over, so callers hash them
 * first. Later changes go through one private method that replaces the stored account with a
 * changed copy.
 */
import { randomBytes } from 'node:crypto';
import type { Table } from './data';
import { isPassword } from './passwords';

export type Provider = 'google.com' | 'apple.com';

export interface Account {
  /** Letters and digits only: paths of stored photos are read on that assumption. */
  uid: string;
  /** Lower case; null for an anonymous member. */
  email: string | null;
  createdAt: string;
  /** Hashed. */
  password?: string;
  /** The person's id at each outside service. */
  providers: Partial<Record<Provider, string>>;
  /** Counted up to end all sessions that are open. */
  era: number;
}

const normal = (email: string) => email.trim().toLowerCase();

/** Who can sign in. */
export class Accounts {
  constructor(
    private readonly table: Table<Account>,
    private readonly now: () => number,
    private readonly created: (account: Account) => void,
  ) {}

  get(uid: string): Account | undefined {
    return this.table.get(uid);
  }

  byEmail(email: string): Account | undefined {
    return this.find((account) => account.email === normal(email));
  }

  byProvider(provider: Provider, person: string): Account | undefined {
    return this.find((account) => account.providers[provider] === person);
  }

  /** Without an address: an anonymous member. */
  create(email?: string, password?: string): Account {
    // Fourteen random bytes make 28 hexadecimal digits, which keeps to the rule for a uid. An
    // empty address becomes null, like a missing one.
    const account: Account = {
      uid: randomBytes(14).toString('hex'),
      email: email ? normal(email) : null,
      createdAt: new Date(this.now()).toISOString(),
      password,
      providers: {},
      era: 0,
    };
    this.table.set(account.uid, account);
    // Called once the account is stored, so the callback can look it up.
    this.created(account);
    return account;
  }

  setEmail(uid: string, email: string): void {
    this.change(uid, { email: normal(email) });
  }

  setPassword(uid: string, password: string): void {
    this.change(uid, { password });
  }

  link(uid: string, provider: Provider, person: string): void {
    // A change replaces the whole field, so links to other services must be copied along.
    this.change(uid, { providers: { ...this.get(uid)?.providers, [provider]: person } });
  }

  endSessions(uid: string): void {
    this.change(uid, { era: (this.get(uid)?.era ?? 0) + 1 });
  }

  async checkPassword({ password }: Account, typed: string): Promise<boolean> {
    // Without a password, as after signing in through a provider only, nothing typed matches.
    return password !== undefined && isPassword(typed, password);
  }

  delete(uid: string): void {
    this.table.delete(uid);
  }

  private find(test: (account: Account) => boolean): Account | undefined {
    return this.table
      .entries()
      .map(([, account]) => account)
      .find(test);
  }

  private change(uid: string, fields: Partial<Account>): void {
    // An unknown uid is passed over silently; no account comes into being here.
    const account = this.get(uid);
    if (account) this.table.set(uid, { ...account, ...fields });
  }
}
