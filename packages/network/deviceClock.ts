import { useEffect } from 'react';
import { create } from 'zustand';
import { worldTimeAddress } from './outsideAddresses';
import { instance } from './outsideClient';

const MINUTE_MS = 60_000;
const TOLERANCE_MINUTES = 10;
const TIMEOUT_MS = 5_000;
/**
 * One check serves every screen for this long. The device's own clock measures it: a customer who sets a wrong clock
 * right moves it further than this, and so calls for a new check at once.
 */
const HOLDS_MS = 5 * MINUTE_MS;

type DeviceClock = {
  isTimeDifferent: boolean;
  worldTime: Date;
  /** How far the world's time ran ahead of the device's, in milliseconds; undefined until it is known. */
  difference?: number;
};

const useClock = create<DeviceClock>(() => ({ isTimeDifferent: false, worldTime: new Date() }));
let checkedAt = Number.NEGATIVE_INFINITY;
let running: Promise<void> | undefined;

async function askWorldTime(): Promise<void> {
  const baseURL = worldTimeAddress();
  if (baseURL === undefined) return;
  const { data } = await instance.get<{ datetime: string }>('/api/ip', {
    baseURL,
    timeout: TIMEOUT_MS,
    headers: { 'Cache-Control': 'no-cache', Expires: '0', Pragma: 'no-cache' },
  });
  const worldTime = new Date(data.datetime);
  const difference = worldTime.getTime() - Date.now();
  if (Number.isNaN(difference)) return;
  const minutes = Math.trunc(difference / MINUTE_MS);
  checkedAt = Date.now();
  useClock.setState({ isTimeDifferent: Math.abs(minutes) > TOLERANCE_MINUTES, worldTime, difference });
}

/** How far the device's clock can be trusted. Without an answer, what was known before stands. */
export async function checkDeviceClock(): Promise<DeviceClock> {
  if (Math.abs(Date.now() - checkedAt) > HOLDS_MS) {
    running ??= askWorldTime()
      .catch(() => {})
      .finally(() => {
        running = undefined;
      });
    await running;
  }
  return useClock.getState();
}

/** The last check, kept up to date while the component is on screen. */
export function useTimeDifferenceChecker(): DeviceClock {
  useEffect(() => void checkDeviceClock(), []);
  return useClock();
}
