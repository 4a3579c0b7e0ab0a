import { replaceEqualDeep } from '@tanstack/react-query';
import type { SliceCreator } from 'packages/utils/createSlicedStore';
import type { UserDetail } from './types';

export type AuthSlice = {
  user?: UserDetail;
  isLoggedIn: boolean;
  hasRegisterPhoneNumber: boolean;
  /** True from the end of a sign-up until the customer's profile has reached the messaging service. */
  justFinishRegister: boolean;
  setUser: (user?: UserDetail) => void;
  setJustFinishRegister: (flag: boolean) => void;
};

export const createAuthSlice: SliceCreator<AuthSlice> = (set, get) => ({
  user: undefined,
  isLoggedIn: false,
  hasRegisterPhoneNumber: false,
  justFinishRegister: false,
  setUser(next) {
    const current = get().user;
    // The record is loaded again and again; screens are redrawn only when it says something new.
    const user = replaceEqualDeep(current, next);
    if (user === current) return;
    set({
      user,
      isLoggedIn: user !== undefined && Object.keys(user).length > 0,
      hasRegisterPhoneNumber: Boolean(user?.phone_number),
    });
  },
  setJustFinishRegister: (justFinishRegister) => set({ justFinishRegister }),
});
