/*
 * Holds the header's height, test labels, a storage key and the Pro web link for the home headers.
 */
import { K_LINK_PRO_WEB } from 'packages/config/constants';

/**
 * Without the safe area, which the header adds on top.
 */
export const K_PRO_HOME_HEADER_HEIGHT = 58;

/**
 * The web3 tab has no label here, and the switcher passes undefined for it.
 */
export const BTN_SWITCH_TEST_LABEL = { RETAIL: 'btn-switch-retail', PRO: 'btn-switch-pro' } as const;
export const HOME_HEADER_TEST_LABEL = { BTN_PROFILE: 'btn-profile' } as const;
/**
 * $updown is plain text in an ordinary string, not interpolation; whoever uses the label has to
 * replace it.
 */
export const ASSET_VALUE_HEADER_TEST_LABEL = {
  BTN_HIDE_UNHIDE: 'btn-hide-unhide',
  BTN_TRANSFER: 'btn-transfer',
  IMG_CHART_ASSET: 'img-chart-asset-$updown',
  LBL_PNL_PERCENTAGE: 'lbl-pnl-percentage',
  LBL_PNL_VALUE: 'lbl-pnl-value',
  LBL_TOTAL_ASSET_VALUE: 'lbl-total-asset-value',
} as const;
export const BANNER_TEST_LABEL = 'banner-$index';

/** Whether the Pro home still explains direct deposits; absent means that it does. */
export const K_STORAGE_FIAT_DEPOSIT_INTRO_VISIBLE_KEY = 'K_STORAGE_FIAT_DEPOSIT_INTRO_VISIBLE_KEY';

export const DOVRA_PRO_WEB_LINK = K_LINK_PRO_WEB;
