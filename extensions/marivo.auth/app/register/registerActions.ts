import { login, loginWithConfig, register } from '../login/login';
import { fetchAcceptTos, fetchUserProfile } from '../services/loads';
import { logout, setAskedAfterLoginData, updateProfile } from '../services/profile';
import { customUserFieldsUpdated, userRegistered } from '../state/actions';

/** What the forms send, and tell the store. */
export const registerActions = {
  fetchAcceptTos,
  login,
  loginWithConfig,
  register,
  setAskedAfterLoginData,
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
