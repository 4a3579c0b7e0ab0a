export { forgetW3W, useLogoutW3W } from './useLogoutW3W';
export { useW3WStore } from './useW3WStore';
