/*
 * Checks an entry's requirements in order against the names in the member's status.
 */
import type { UserStatusItem } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { readPath } from '~/platform/http';
import type { CmsDetailsRequirement, CmsModelInstance } from '../state/types';

/** The first condition that keeps this member from the entry's details. */
export const findFailedRequirement = (
  instance: CmsModelInstance,
  requirements: CmsDetailsRequirement[] = [],
  userStatus: UserStatusItem[] = [],
) =>
  requirements.find(({ source, key }) => {
    // A requirement with another source or without a key never blocks.
    if (source !== 'user_status' || !key) return false;
    // Numbers are compared as text, so 3 matches the name '3'.
    const name = String(readPath(instance, key) ?? '');
    return !userStatus.some((status) => status.name === name);
  });
