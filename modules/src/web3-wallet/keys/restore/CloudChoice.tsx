/*
 * Lists the two clouds as radio options and joins each with the account its last backup went to,
 * taken from the queried records. It holds no choice itself: the parent passes the chosen one in
 * and hears of a press through onChange.
 */
import { CloudService, getLatestCloudStorage } from 'modules/web3-wallet/core/public';
import { useQueryCloudStorageLocation } from '../cloud/useQueryCloudStorageLocation';
import { CloudStorageOption } from './CloudStorageOption';

const clouds = [
  { service: CloudService.iCloud, title: 'iCloud' },
  { service: CloudService.gDrive, title: 'Google Drive' },
];

type Props = { chosen: CloudService; onChange: (service: CloudService) => void };

/** On an iPhone the backup may lie in two clouds. */
export function CloudChoice({ chosen, onChange }: Props) {
  const { data: records } = useQueryCloudStorageLocation();
  return clouds.map(({ service, title }) => (
    <CloudStorageOption
      key={service}
      cloudService={service}
      isSelected={service === chosen}
      lastSavedEmail={getLatestCloudStorage(service, records)}
      title={title}
      onPress={onChange}
    />
  ));
}
