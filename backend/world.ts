import type { CmsInstance } from '~/backend/data/CmsModel';
import { createCmsInstances } from '~/backend/data/cms';
import type { ContentItem } from '~/backend/data/content/ContentItem';
import { createContent } from '~/backend/data/content/createContent';
import { type CustomField, customFields } from '~/backend/data/customFields';
import { createMembers } from '~/backend/data/members';
import { createPlaces } from '~/backend/data/places';
import { createPolls, createVotes, type Poll } from '~/backend/data/polls';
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
  customFields: CustomField[];
  polls: Poll[];
  /** By poll and answer. */
  votes: Record<string, Record<string, number>>;
  cmsInstances: CmsInstance[];
  /** By schema. */
  content: Record<string, ContentItem[]>;
  /** Pictures and files that members have sent, as data addresses by name. */
  readonly uploads = new Map<string, string>();
  /** Member keys by access token. */
  private readonly tokens = new Map<string, string>();
  /** Member keys by the token of a link in a mail; each works once. */
  private readonly magicTokens = new Map<string, string>();

  constructor(readonly url: string) {
    this.settings = this.fill(settingsOf('demo')!);
    this.members = this.fill(createMembers());
    this.rewards = this.fill([...createRewards(), ...createSweepstakes()]);
    this.places = this.fill(createPlaces());
    this.customFields = this.fill(customFields);
    this.polls = this.fill(createPolls());
    this.votes = createVotes();
    this.cmsInstances = this.fill(createCmsInstances());
    this.content = this.fill(createContent());
    for (const { key } of this.members) {
      this.tokens.set(`demo-${key}`, key);
      this.magicTokens.set(`magic-${key}`, key);
    }
  }

  /** A copy of demo data with this server's addresses. */
  fill<T>(data: T): T {
    return fill(data, this.url);
  }

  get currentTosVersion() {
    return Number(this.settings.extensions.auth?.current_tos_version ?? 0);
  }

  member(key: string) {
    return found(
      this.members.find((each) => each.key === key),
      'UNKNOWN_MEMBER',
    );
  }

  memberByToken(token: string) {
    const key = this.tokens.get(token);
    return this.members.find((member) => member.key === key);
  }

  memberByEmail(email: unknown) {
    const address = String(email ?? '').toLowerCase();
    return this.members.find(({ user }) => address && user.email.toLowerCase() === address);
  }

  reward(id: string) {
    return found(
      this.rewards.find((each) => each.id === id),
      'UNKNOWN_BOUNTY',
    );
  }

  place(id: string) {
    return found(
      this.places.find((each) => each.id === id),
      'UNKNOWN_SHOP',
    );
  }

  /** Logs the member in and returns the access token. */
  login({ key }: Member) {
    const token = `demo-${key}`;
    this.tokens.set(token, key);
    return token;
  }

  logout({ key }: Member) {
    this.tokens.delete(`demo-${key}`);
  }

  remove(member: Member) {
    this.logout(member);
    this.members = this.members.filter((each) => each !== member);
  }

  takeMagicToken(token: string) {
    const key = this.magicTokens.get(token);
    this.magicTokens.delete(token);
    return this.members.find((member) => member.key === key);
  }

  /** Keeps what a member sent as a data address and returns its web address. */
  saveUpload(dataAddress: string) {
    const name = `upload-${this.uploads.size + 1}`;
    this.uploads.set(name, dataAddress);
    return `${this.url}/files/uploads/${name}`;
  }
}

function found<T>(record: T | undefined, code: string): T {
  if (!record) throw new Refusal(404, code);
  return record;
}
