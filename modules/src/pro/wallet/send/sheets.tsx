/*
 * Shows small bottom sheets that say one thing and have a single button, which closes them. They
 * share `tell`, which takes translation keys rather than finished texts.
 */
import { MaintenanceIcon } from 'modules/shared/maintenance/MaintenanceIcon';
import { SheetMessage } from 'packages/components/SheetMessage';
import i18n from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** Tells one thing, by the keys of its texts. */
const tell = (title: string, text: string, button: string, image?: ReactNode) =>
  void BottomSheetService.show({
    // The texts are looked up through the i18n instance when the sheet renders, so these functions
    // need no hook and can be called from any handler.
    renderContent: ({ close }) => (
      <SheetMessage image={image} title={i18n.t(title)} text={i18n.t(text)}>
        <Button onPress={close}>{i18n.t(button)}</Button>
      </SheetMessage>
    ),
  });

export const explainAvailable = () =>
  tell('pro.send.avail_send.title', 'pro.send.avail_send.desc', 'pro.tray.maintenance.cta');

/**
 * Takes no parameters, so it can be given to onPress as it is.
 */
export const explainMemo = () =>
  tell('pro.send.memo.label', 'pro.send.memo.bottom_sheet.desc', 'pro.send.memo.bottom_sheet.cta');

export const tellSendsRest = () =>
  tell(
    'pro.send_receive.maintenance.notif.title',
    'pro.send_receive.maintenance.notif.desc',
    'pro.tray.maintenance.cta',
    <MaintenanceIcon width={120} height={120} />,
  );
