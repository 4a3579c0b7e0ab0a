import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    AddUserBankConfirmationScreen: object | undefined;
    AddUserBankScreen: object | undefined;
    UserBankScreen: object | undefined;
  }
}

export const routes = {
  AddUserBankConfirmationScreen: { in: 'MainStack' },
  AddUserBankScreen: { in: 'MainStack' },
  UserBankScreen: { in: 'MainStack' },
} satisfies Routes;
