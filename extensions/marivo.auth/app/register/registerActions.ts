import { fetchAcceptTos, fetchUserProfile } from '../services/loads';
import { logout, setAskedAfterLoginData, updateProfile } from '../services/profile';
import { customUserFieldsUpdated, userRegistered } from '../state/actions';
import { redeemFriendCode } from './redeemFriendCode';
import { signUp } from './signUp';

/** What the forms send, and tell the store. */
export const registerActions = {
  fetchAcceptTos,
  redeemFriendCode,
  setAskedAfterLoginData,
  signUp,
  updateProfile,
  userRegistered,
  customUserFieldsUpdated,
  fetchUserProfile,
  logout,
};

type Creators = typeof registerActions;

/** Bound to the store, which answers a request with a promise. */
export type RegisterActions = {
  [Name in keyof Creators]: (...given: Parameters<Creators[Name]>) => unknown;
};
