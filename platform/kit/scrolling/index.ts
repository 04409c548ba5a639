import { notYet, passThrough } from '../passThrough';

export const ScrollDriverProvider = passThrough();
export const ScrollView = passThrough();
export const RefreshControl = passThrough();
export const PlainList = passThrough();
export const ListView = passThrough();
export const useScrollDriver = notYet;
