/*
 * Types `useDispatch` so that thunks and requests keep their results.
 */
import { useDispatch } from 'react-redux';
import type { AppDispatch } from './AppDispatch';

export const useAppDispatch = () => useDispatch() as AppDispatch;
