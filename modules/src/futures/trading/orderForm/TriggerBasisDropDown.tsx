/*
 * A drop-down for choosing between the mark price and the last price as the one that a trigger
 * watches. The closed field is given the long names, while the options are short unless isAlone is
 * set. That flag is taken out of the props; the others go on to PerpsDropDown unchanged.
 */
import { K_PERPS_EXEC_INST_LAST, K_PERPS_EXEC_INST_MARK } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { memo } from 'react';
import { PerpsDropDown } from '../controls/PerpsDropDown';
import type { TriggerBasis } from './entry';

type Props = {
  value: TriggerBasis;
  onChange: (basis: TriggerBasis) => void;
  containerWidth?: number;
  /** Where it stands alone there is room for its whole name. */
  isAlone?: boolean;
  testID?: string;
};

/** Which price a trigger watches. */
export const TriggerBasisDropDown = memo(function TriggerBasisDropDown({ isAlone = false, ...props }: Props) {
  const { t } = useTranslation();
  // Takes the end of a translation key and not a basis: mark and mark_price are two texts for the
  // same choice.
  const name = (basis: string) => t(`pro.futures.tpsl.advanced.dropdown.${basis}`);
  return (
    <PerpsDropDown
      {...props}
      label={t('pro.futures.trigger_basis.label')}
      customLabels={{ MARK: name('mark_price'), LAST: name('last_price') }}
      options={[
        { value: K_PERPS_EXEC_INST_MARK, label: name(isAlone ? 'mark_price' : 'mark'), testID: 'dd-tpsl-type-mark' },
        { value: K_PERPS_EXEC_INST_LAST, label: name(isAlone ? 'last_price' : 'last'), testID: 'dd-tpsl-type-last' },
      ]}
    />
  );
});
