import { InAppAnnouncementList } from 'modules/announcements/public';
import { Header } from 'modules/shared/header/Header';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = { title: string; subtitle?: string; placement: string; network?: string; children: ReactNode };

/** A page with one address of the wallet, under what the exchange has to say of its network. */
export const AddressPage = ({ title, subtitle, placement, network, children }: Props) => (
  <ScreenContainer safeAreaTop={false}>
    <Header title={title} subtitle={subtitle} />
    <StyledScrollView bounces={false}>
      <InAppAnnouncementList screen={placement} additionalInfo={network} />
      <Box p="m">{children}</Box>
    </StyledScrollView>
  </ScreenContainer>
);
