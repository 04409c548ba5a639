import { createMembers } from '~/backend/data/members';
import { createPlaces } from '~/backend/data/places';
import { createRewards } from '~/backend/data/rewards';
import { createSweepstakes } from '~/backend/data/sweepstakes';
import { fill } from '~/backend/fill';
import { Refusal } from '~/backend/http/refusal';
import type { Member } from '~/backend/members/Member';
import type { Place } from '~/backend/places/Place';
import type { Reward } from '~/backend/rewards/Reward';
import { type Settings, settingsOf } from '~/backend/settings/profiles';

/** All that one server knows. A reset replaces it by a new one. */
export class World {
  settings: Settings;
  members: Member[];
  rewards: Reward[];
  places: Place[];
  /** Member keys by access token. */
  private tokens = new Map<string, string>();

  constructor(readonly url: string) {
    this.settings = this.fill(settingsOf('demo')!);
    this.members = this.fill(createMembers());
    this.rewards = this.fill([...createRewards(), ...createSweepstakes()]);
    this.places = this.fill(createPlaces());
    for (const { key } of this.members) this.tokens.set(`demo-${key}`, key);
  }

  fill<T>(data: T): T {
    return fill(data, this.url);
  }

  reward(id: string) {
    const reward = this.rewards.find((each) => each.id === id);
    if (!reward) throw new Refusal(404, 'UNKNOWN_BOUNTY');
    return reward;
  }

  /** A place as the points history names it. */
  shop(id: string) {
    const place = this.places.find((each) => each.id === id);
    if (!place) throw new Refusal(404, 'UNKNOWN_SHOP');
    return { shop: { title: place.name, value: Number(id) }, logo: place.logo };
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
