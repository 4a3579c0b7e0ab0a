/*
 * Draws icons for kinds of records from path data on the shared `Icon`. What stands before
 * `{...props}` is a default that callers can replace, and the paths after it are fixed.
 */
import { Icon, type IconProps } from 'packages/icons/Icon';

export const AdjustmentIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M3 14.5a6.5 6.5 0 0 0 13 0 6.5 6.5 0 0 0-13 0zm6.5-2.6 2.6 2.6-2.6 2.6-2.6-2.6zM9.3 4.9a6.5 6.5 0 1 1 9.3 9"
  />
);

/**
 * A caller's width and height replace these, but the `viewBox` stays unless it is passed too, so
 * the drawing scales.
 */
const frozen = { width: 21, height: 22, viewBox: '0 0 21 22' };
/**
 * This and `warning` are joined with each arrow into one path. That works because each piece
 * starts with an absolute `M`, wherever the last one ended.
 */
const box = 'M1.5 13.5v4A2.5 2.5 0 0 0 4 20h10a2.5 2.5 0 0 0 2.5-2.5v-4';
const warning = 'M12 5.5a4 4 0 0 0 8 0 4 4 0 0 0-8 0zm4-1.9v2m0 1.8v.05';

export const ReceiveFrozenIcon = (props: IconProps) => (
  <Icon {...frozen} {...props} line={`${box}M9 4.5v10M5.25 11 9 14.75 12.75 11${warning}`} />
);

export const SendFrozenIcon = (props: IconProps) => (
  <Icon {...frozen} {...props} line={`${box}M9 15V5M5.25 8.5 9 4.75 10.75 6.5${warning}`} />
);

export const StakeInterestIcon = (props: IconProps) => (
  <Icon
    token="productPrimary"
    {...props}
    solid="M12 2.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19zM9.62 15.62l6-6a.88.88 0 0 0-1.24-1.24l-6 6a.87.87 0 0 0 1.24 1.24zM7.95 9.25a1.3 1.3 0 0 0 2.6 0 1.3 1.3 0 0 0-2.6 0zm5.5 5.5a1.3 1.3 0 0 0 2.6 0 1.3 1.3 0 0 0-2.6 0z"
  />
);

export const TradingIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M4.5 9.5a8 8 0 0 1 13.7-2.6L20 8.75M20 4.5v4.25h-4.25M19.5 14.5a8 8 0 0 1-13.7 2.6L4 15.25M4 19.5v-4.25h4.25"
  />
);
