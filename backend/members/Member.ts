import type { Relationship, User } from '~/backend/members/records';

/** All that the server keeps of one member. */
export interface Member {
  key: string;
  password: string;
  isManager: boolean;
  user: User;
  relationship: Relationship;
}
