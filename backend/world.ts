import { createMembers } from '~/backend/data/members';
import { fill } from '~/backend/fill';
import type { Member } from '~/backend/members/Member';
import { type Settings, settingsOf } from '~/backend/settings/profiles';

/** All that one server knows. A reset replaces it by a new one. */
export class World {
  settings: Settings;
  members: Member[];
  /** Member keys by access token. */
  private tokens = new Map<string, string>();

  constructor(readonly url: string) {
    this.settings = this.fill(settingsOf('demo')!);
    this.members = this.fill(createMembers());
    for (const { key } of this.members) this.tokens.set(`demo-${key}`, key);
  }

  fill<T>(data: T): T {
    return fill(data, this.url);
  }

  memberByToken(token: string) {
    const key = this.tokens.get(token);
    return this.members.find((member) => member.key === key);
  }

  memberByEmail(email: unknown) {
    const address = String(email ?? '')
      .trim()
      .toLowerCase();
    return this.members.find(({ user }) => address && user.email.toLowerCase() === address);
  }

  /** Logs the member in and returns the access token. */
  login(member: Member) {
    const token = `demo-${member.key}`;
    this.tokens.set(token, member.key);
    return token;
  }

  logout(member: Member) {
    this.tokens.delete(`demo-${member.key}`);
  }
}
