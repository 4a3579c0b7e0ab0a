/*
 * Turns each fee text of the record into a row that can be pressed, which opens a sheet about that
 * fee. A record without such fees gives an empty list and draws nothing.
 */
import { ReceiveIDRTFeeBottomSheet } from 'modules/pro/shared/public';
import { getIDRTFeeTexts, replaceDotWithComma } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { BottomSheetService, TouchableOpacity } from 'packages/tessel-ui';
import type { BodyProps } from '../BodyProps';
import { HelpLabel } from './HelpLabel';

/** What it cost to change rupiah into their token or back; a press explains it. */
export const IDRTFeeRows = ({ transaction, wallet }: BodyProps) =>
  getIDRTFeeTexts(transaction).map(({ id, name, percentage, amount }) => {
    // Written with a decimal comma, so 0.5 reads 0,5, both in the label and in the sheet.
    const rate = replaceDotWithComma(percentage);
    const explain = () =>
      void BottomSheetService.show({
        // What the sheet calls amount is the rate, not the sum shown in the row.
        renderContent: ({ close }) => <ReceiveIDRTFeeBottomSheet amount={rate} close={close} />,
      });
    return (
      <TouchableOpacity key={id} onPress={explain}>
        <LabelValue
          label={<HelpLabel text={`${name} (${rate}%)`} />}
          value={`${wallet?.currencySymbol ?? 'Rp'} ${amount}`}
        />
      </TouchableOpacity>
    );
  });
