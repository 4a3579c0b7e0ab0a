import { useNavigation } from '@react-navigation/native';
import { useWeb3Fetch, web3Request } from 'modules/web3-wallet/core/public';
import { flag } from 'packages/network/form';
import { BottomSheetService } from 'packages/tessel-ui';
import { useCallback, useEffect, useRef, useState } from 'react';
import { appendPrefixHttps, getUrlHost } from '../addresses';
import { SiteNotSafe } from './SiteNotSafe';

const postVerify = (link: string) =>
  web3Request({
    url: '/v3/web3wallet/sites/verify',
    method: 'post',
    data: { payload: { domain: getUrlHost(appendPrefixHttps(link)) ?? '', link } },
    // Whatever isn't called safe counts as not safe.
    answer: { data: { is_safe: flag } },
  });

/** Warns of a site. It opens only for those who say that they have understood. */
export const showNotSafe = (url: string, open: () => void): Promise<void> =>
  BottomSheetService.show({
    renderContent: ({ close }) => (
      <SiteNotSafe
        url={url}
        close={close}
        openLink={() => {
          close();
          open();
        }}
      />
    ),
  });

/**
 * Asks the exchange about a site that the customer wants to see. `check` tells whether it is safe; undefined when there is
 * nothing more to do: nobody knows and the customer has been told, or they have gone on to something else meanwhile.
 */
export function useCheckSite() {
  const navigation = useNavigation();
  const verify = useWeb3Fetch(postVerify);
  const [checking, setChecking] = useState<string>();
  const latest = useRef<object>(undefined);
  const callOff = useCallback(() => {
    latest.current = undefined;
    setChecking(undefined);
  }, []);
  useEffect(() => {
    const stop = navigation.addListener('blur', callOff);
    return () => {
      stop();
      latest.current = undefined;
    };
  }, [navigation, callOff]);

  const check = async (link: string): Promise<boolean | undefined> => {
    const own = {};
    latest.current = own;
    setChecking(link);
    const answer = await verify(link).catch(() => undefined);
    if (latest.current !== own) return undefined;
    callOff();
    return answer?.data.data.is_safe;
  };
  return { check, checking, callOff };
}
