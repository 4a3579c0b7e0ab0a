/*
 * Fills the shared market menu with four buttons: fees and contract, learning about futures,
 * preferences and the intro video. All are built by one helper, which shuts the menu before it
 * opens what was asked for. The targets differ: a bottom sheet, a web view and two screens.
 */
import { PERPS_FAQ_LINK } from 'modules/pro/core/public';
import { MarketMenu, MenuContent, menuButton } from 'modules/pro/trade/page/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { openWebViewScreen } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Document } from 'packages/icons/Document';
import { Settings } from 'packages/icons/Settings';
import { Video } from 'packages/icons/Video';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, TouchableOpacity } from 'packages/tessel-ui';
import { useIntroVideoId } from '../introVideo';
import { PerpsFeesAndContract } from './preferences/PerpsFeesAndContract';

type Props = { isOpen: boolean; close: () => void; symbol: string };

/** What else there is to a futures market. */
export const PerpsMenu = (props: Props) => (
  <MarketMenu isOpen={props.isOpen} close={props.close}>
    <Buttons {...props} />
  </MarketMenu>
);

function Buttons({ close, symbol }: Props) {
  const { t, i18n } = useTranslation();
  // May be missing. The area around the last button is then disabled, and the non-null assertion
  // in its press handler relies on that.
  const videoId = useIntroVideoId();
  // Returns props to spread on a touchable. With flex 1 the buttons share the row evenly, and the
  // value given here wins over one in menuButton, because it comes later.
  const button = (open: () => void) => ({
    ...menuButton,
    flex: 1,
    px: 'xxxs' as const,
    // Closing comes first, so the menu isn't left open behind the sheet or screen, nor found open
    // on the way back.
    onPress: () => {
      close();
      open();
    },
  });
  // The sheet is drawn through BottomSheetService and not within this menu, so closing the menu
  // doesn't take it away. It keeps the symbol that was current at the press.
  const showFees = () =>
    void BottomSheetService.show({ renderContent: () => <PerpsFeesAndContract symbol={symbol} /> });
  return (
    <>
      <TouchableOpacity {...button(showFees)}>
        <MenuContent Icon={Document} label={t('pro.futures.drawer.contract_fees.label')} />
      </TouchableOpacity>
      <TouchableOpacity {...button(() => void openWebViewScreen(PERPS_FAQ_LINK[i18n.language]))}>
        <MenuContent Icon={Document} label={t('pro.futures.drawer.learn_futures.label')} />
      </TouchableOpacity>
      <TouchableOpacity {...button(() => void navigationService.navigate('PerpsTradePreferencesScreen'))}>
        <MenuContent Icon={Settings} label={t('pro.futures.drawer.preferences.label')} />
      </TouchableOpacity>
      {/* Without a video there is nothing to play. */}
      <DisabledArea flex={1} disabled={!videoId}>
        <TouchableOpacity
          {...button(() => void navigationService.navigate('YoutubePlayerScreen', { videoId: videoId! }))}
        >
          <MenuContent Icon={Video} label={t('pro.futures.drawer.intro_walkthrough.label')} />
        </TouchableOpacity>
      </DisabledArea>
    </>
  );
}
