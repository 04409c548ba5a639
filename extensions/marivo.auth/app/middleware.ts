/*
 * Gathers the profile, loyalty header and logout middleware into one exported array, with
 * updateAnonymousUserProfile last, after logoutMiddleware.
 */
import { loyaltyHeaderMiddleware } from './services/headers';
import { logoutMiddleware } from './services/logoutMiddleware';
import {
  updateAnonymousUserProfile,
  userProfileUpdateMiddleware,
} from './services/profileMiddleware';

export const middleware = [
  userProfileUpdateMiddleware,
  loyaltyHeaderMiddleware,
  logoutMiddleware,
  updateAnonymousUserProfile,
];
