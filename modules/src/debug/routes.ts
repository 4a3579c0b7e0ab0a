/*
 * Registers the debug screens with the navigation twice: once for the type checker, by adding
 * their names to RouteParams, and once at run time, in the routes table. The names in both places
 * are the same, and a new screen needs both. Each screen sits behind a function that imports it,
 * so loading this table does not load the screens.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * Merges these names into the interface of the navigation package, so that they are known there as
 * routes. It exists for types only and leaves nothing at run time. The value undefined means that
 * a route takes no parameters.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    DebugAmplitudeExperiment: undefined;
    DebugBiometricAuth: undefined;
    DebugConfig: undefined;
    DebugDCASchedulePicker: undefined;
    DebugFAQScreen: undefined;
    DebugFCMScreen: undefined;
    DebugJWTScreen: undefined;
    DebugNetworkLogger: undefined;
    DebugPinScreenRedesign: undefined;
    DebugScreen: undefined;
    DebugScreenshotScreen: undefined;
    DebugSharedFormScreen: undefined;
    KYCInstructionDebugScreen: undefined;
    QRCodeScannerDebugScreen: undefined;
    StorageManagerScreen: undefined;
  }
}

/**
 * With satisfies, the table is checked against Routes but keeps its own exact keys for those who
 * import it. The screens for tokens, PIN entry, stored data and logged requests carry the secret
 * privacy mark. The PIN screen is a named export, so its import is wrapped into an object with a
 * default, the shape that the other imports already have.
 */
export const routes = {
  DebugAmplitudeExperiment: { in: 'MainStack', screen: lazy(() => import('./settings/DebugAmplitudeExperiment')) },
  DebugBiometricAuth: { in: 'MainStack', screen: lazy(() => import('./tools/DebugBiometricAuth')) },
  DebugConfig: { in: 'MainStack', screen: lazy(() => import('./settings/DebugConfig')) },
  DebugDCASchedulePicker: { in: 'MainStack', screen: lazy(() => import('./tools/DebugDCASchedulePicker')) },
  DebugFAQScreen: { in: 'MainStack', screen: lazy(() => import('./tools/DebugFAQScreen')) },
  DebugFCMScreen: { in: 'MainStack', privacy: 'secret', screen: lazy(() => import('./tools/DebugFCMScreen')) },
  DebugJWTScreen: { in: 'MainStack', privacy: 'secret', screen: lazy(() => import('./tools/DebugJWTScreen')) },
  DebugNetworkLogger: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./network/DebugNetworkLogger')) },
  DebugPinScreenRedesign: {
    in: 'MainStack',
    privacy: 'secret',
    screen: lazy(async () => ({
      default: (await import('modules/security/pin/CreatePinScreen')).OnScreenKeyboardCreatePinForm,
    })),
    options: { headerShown: false },
  },
  DebugScreen: { in: 'MainStack', screen: lazy(() => import('./menu/DebugScreen')) },
  DebugScreenshotScreen: { in: 'MainStack', screen: lazy(() => import('./tools/DebugScreenshotScreen')) },
  DebugSharedFormScreen: { in: 'MainStack', screen: lazy(() => import('./tools/DebugSharedFormScreen')) },
  KYCInstructionDebugScreen: { in: 'MainStack', screen: lazy(() => import('./tools/KYCInstructionDebugScreen')) },
  QRCodeScannerDebugScreen: { in: 'MainStack', screen: lazy(() => import('./tools/QRCodeScannerDebugScreen')) },
  StorageManagerScreen: {
    in: 'MainStack',
    privacy: 'secret',
    screen: lazy(() => import('./settings/StorageManagerScreen')),
  },
} satisfies Routes;

/** Paths that only testers know. */
export const links = { DebugNetworkLogger: 'qzwmr47' };
